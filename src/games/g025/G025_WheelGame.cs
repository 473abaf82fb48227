/*
 * Plays the wheel game on top of the common light wheel, adding the miner, the pointing glove, the
 * burning rim and the music. LeadIn sends the miner off and ShowWheel sets the wheel to its state
 * before the turn. WindUp sends the step to the server and lights the rim until the cheers begin.
 * Collect then either gives way to free games or keeps the music under the count, and ShowBaseGame
 * tidies up on the way back. Restore sets the same pieces after an interruption.
 */
using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G025.G025_SoundSystem.Music;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The wheel and the super wheel of the mine.</summary>
public sealed class G025_WheelGame(Node node, G025_GameManager hub, FeatureBoards boards)
    : LightWheelGame(
        node,
        hub.Stage,
        boards,
        "g025_super_notice",
        BoardStyle.Start("mule-figure", "slot_wheel", "slot_wheel_spin_won") with
        {
            Sound = hub.soundSystem.Entry(Sound.G025_LSE_WheelGameStart),
            LockedFor = 1,
        },
        BoardStyle.Jackpot("mule-figure") with { Sound = hub.soundSystem.Entry(Sound.G025_G018_LSE_WheelBonusJP), ClosesFor = .5f })
{
    private const float MinerLeaves = .6f;

    /// <summary>Seconds from the mule's leap until the wheel stands there.</summary>
    private const float WheelComes = 2.85f;

    private const float MusicReturnsAfter = 5;
    private const float MusicFades = .5f;

    /// <summary>Seconds on each new stage before anything happens there.</summary>
    private const float Arrives = 1;

    private static readonly ClipSet Motions = new(
        "wheel",
        new Clip("tap", .8f, true, new Track("", Moves.X, (0, 0), (.4f, 20), (.8f, 0)), new Track("", Moves.Y, (0, 0), (.4f, -20), (.8f, 0))),
        new Clip("race", 1, true, new Track("", Moves.Angle, (0, 0), (1, 360, Ease.Linear))));

    private readonly G025_SoundSystem _sounds = hub.soundSystem;
    private bool _wasSuper;

    // Built on the first read and then kept, because Middle makes a new node at each call. Wheel
    // must exist by that first read.
    private Node WheelRimEffect => field ??= AddRim();

    private Node Palm => field ??= new Animator(Middle().Picture(Stage.Theme.Own("glove"), 22, 22, 120).Node, Motions, "tap").Node;

    protected override G025_GameManager Hub => (G025_GameManager)base.Hub;

    protected override AudioSourceCtrl WheelMusic => _sounds.Entry(Music.G025_BGM_WheelGame);

    protected override AudioSourceCtrl TurnSound => _sounds.Entry(Sound.G025_G001_SE_WheelTurn);

    protected override AudioSourceCtrl WinSound => _sounds.Entry(Sound.G025_G004_SE_BigWheelWin);

    protected override float ResultStays => 1.5f;

    /// <summary>A wheel that leads to no games has won one, whatever the reply names for collecting: that may be an earlier one.</summary>
    protected override bool HasJackpot => EndsWithTotal;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartBoard.LeaveAtTop();
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(base.Intro());
        yield return Arrives;
    }

    protected override IEnumerator<Wait> LeadIn()
    {
        // The miner's .6 seconds come first, so the passage gets the rest: 2.85 - .6 = 2.25
        // seconds.
        Stage.PassageTo(SlotStage.Wheel).Lasts = new WayTime(WheelComes - MinerLeaves);
        _sounds.Play(Sound.G025_SE_CutScence_OhHoo);
        Hub.MinerAni.Play(G025_Miner.Leaves);
        yield return MinerLeaves;
    }

    protected override IEnumerator<Wait> WindUp()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Link.SendStep();
        // Runs beside the turn and is not waited for, so WindUp ends at once; ShowTurn itself
        // waits for the cheers.
        Run(ShowTurn());
        yield break;
    }

    protected override void Restore()
    {
        base.Restore();
        _sounds.KeepPlaying(WheelMusic);
        // A next game of GameBase is taken to mean that the wheel has turned. The glove then stays
        // away and the notice board is lit; otherwise it is the other way round.
        bool hasTurned = Data.nextGameType == Gs.EnumGameType.GameBase;
        (Palm.Active, Hub.panelManager.SuperNoticeBoardFx) = (!hasTurned, hasTurned);
    }

    /// <summary>The music goes on, low at first, until the reels are back. Free games bring their own.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        if (!EndsWithTotal)
        {
            WheelMusic.Stop();
            yield break;
        }

        _sounds.FadeTo(WheelMusic, .2f, MusicFades);
        // The timer runs beside the count and is stopped with it. If collecting takes 3 seconds,
        // the music never comes up again and stays at .2 until ShowBaseGame stops it; if it takes
        // longer than 5, the music rises to full.
        var music = Run(ResetBGMvolume());
        yield return Wait.For(base.Collect());
        music.Stop();
        yield return Arrives;
    }

    protected override void ShowBaseGame()
    {
        base.ShowBaseGame();
        WheelMusic.Stop();
        Hub.MinerAni.Play(G025_Miner.Returns);
        // Only the super wheel puts the lamps out on the way back; after the other wheel they are
        // left as they are.
        if (_wasSuper)
        {
            Hub.collectManager.SetLightMap(0);
        }
    }

    protected override void ShowWheel()
    {
        // The kind of wheel is noted now, for ShowBaseGame to use when the wheel is over. Reading
        // WheelRimEffect also builds the rim the first time, so that it is ready, though dark,
        // before the turn.
        base.ShowWheel();
        (_wasSuper, Palm.Active, WheelRimEffect.Active, Hub.panelManager.SuperNoticeBoardFx) = (bIsSuper, true, false, false);
    }

    private Node Middle() => new(Wheel.Node, "middle");

    /// <summary>Three flames race round the rim.</summary>
    private Node AddRim()
    {
        const float Radius = 226;
        const int Flames = 3;
        var rim = Middle();
        rim.Picture(Stage.Theme.Own("rim-fire"), -270, -270, 540);
        for (int flame = 0; flame < Flames; flame++)
        {
            // The flames stand a third of a circle apart, at about (0, 226), (196, -113) and
            // (-196, -113). Tau is a float, so the division keeps its fraction.
            var (sin, cos) = MathF.SinCos(MathF.Tau * flame / Flames);
            EffectKit.Sparks(new Node(rim, "sparks") { Position = Radius * new Vector2(sin, cos) }, 40, new Vector2(20, 54), new Vector2(40, 180));
        }

        // The flames are children of the rim, so turning the rim carries them along. The clip is
        // linear from 0 to 360 degrees in one second, which lets it repeat without a jerk.
        _ = new Animator(rim, Motions, "race");
        return rim;
    }

    private IEnumerator<Wait> ShowTurn()
    {
        (Palm.Active, WheelRimEffect.Active) = (false, true);
        // The rim burns until the base game reports the cheers, and only then does the notice
        // board light up.
        yield return Wait.Until(() => Cheers);
        (WheelRimEffect.Active, Hub.panelManager.SuperNoticeBoardFx) = (false, true);
    }

    /// <summary>The music comes up again under a jackpot's board that stands for long.</summary>
    private IEnumerator<Wait> ResetBGMvolume()
    {
        yield return MusicReturnsAfter;
        _sounds.FadeTo(WheelMusic, 1, MusicFades);
    }
}
