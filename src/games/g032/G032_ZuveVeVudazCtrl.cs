using System.Numerics;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The cat: one figure beside the reels, another beside the respin's board. Each move answers with a wait for its end.</summary>
public sealed class G032_ZuveVeVudazCtrl
{
    private const float Left = -460;
    private const float Right = 1400;
    private const float HopTime = .33f;
    private const float SlashAfter = 2.42f;
    private const float SlashTime = .4f;
    private const string Body = "mascot";
    private const string Sword = "mascot/cat/sword";

    private static readonly Clip RunOut = Run("tRunOut", 2.333f, 0, Right);
    private static readonly Clip RunOutCoin = Run("tRunOutCoin", 3.067f, Left, Right);
    private static readonly Clip RunIn = Run("tRunIn", 3, Left, 0);
    private static readonly Clip RunInCoin = Run("tRunInCoin", 1, Left, 0);
    private static readonly Clip RunOutCoinPre = Run("tRunOutCoinPre", .433f, 0, Left);

    /// <summary>Comes in, winds up, cuts, leaps for joy with a whirl of the sword, and runs off.</summary>
    private static readonly Clip Up = new(
        "tUp",
        5.667f,
        false,
        new Track("", Moves.X, (0, Left), (1.2f, 0, Ease.Linear), (5.25f, 0), (5.667f, Left, Ease.In)),
        new Track("", Moves.Y, [.. Hops(0, 1.2f), (3.2f, 0, Ease.InOut), (3.65f, 110, Ease.Out), (4.1f, 0, Ease.In), (5.25f, 0, Ease.InOut)]),
        new Track(Body, Moves.Angle, (0, -9), (1.2f, -9), (1.5f, 0), (2.1f, 16), (2.3f, 19), (SlashAfter, -24, Ease.In), (2.9f, -18), (3.2f, 0), (5.15f, 0), (5.3f, 9)),
        new Track(Sword, Moves.Angle, (1.4f, 0), (2.1f, 70), (2.3f, 78), (SlashAfter, -95, Ease.In), (2.9f, -88), (3.2f, 0), (4.1f, -720, Ease.Linear)));

    private readonly G032_SoundSystem _sounds;
    private readonly Animator animBaseZuveVeVudaz;
    private readonly Animator animCoinZuveVeVudaz;
    private readonly Node _stand;
    private readonly Node _slash;
    private readonly Node _board;
    private readonly ScreenShake _boardShake;
    private (Vector2 Position, Vector2 Scale)? _home;

    /// <param name="stage">The machine's screen.</param>
    /// <param name="hub">Has the respin's board, which the sword hits.</param>
    public G032_ZuveVeVudazCtrl(SlotStage stage, G032_GameManager hub)
    {
        var (screen, theme) = (stage.Screen, stage.Theme);
        _sounds = hub.soundSystem;
        _board = hub.winSymbolSystemCR.Target;
        animBaseZuveVeVudaz = new Animator(new Node(screen, "cat").Fill(), new ClipSet("cat", RunOut, RunOutCoin, RunIn, Up));
        _stand = StageKit.Mascot(animBaseZuveVeVudaz.Node, theme, "cat", rows: 3, () => hub.winSymbolSystem.Enabled).Place;
        animCoinZuveVeVudaz = new Animator(new Node(screen, "coin-cat").Fill(), new ClipSet("coin-cat", RunInCoin, RunOutCoinPre));
        var place = animCoinZuveVeVudaz.Node.Box(Body, 0, 0, 1, 1).Stands(new Place(14, 334, 220, 260), new Place(274, 290, 220, 260, .78f));
        var figure = place.Figure(theme.Own("cat"), 0, 0, 220);
        figure.TurnAbout(110, 260);
        _ = new Mascot(figure, screen.World.Art[theme.Own("cat")], () => hub.barBottomGame.m_unaTotalWin.Enabled);
        animCoinZuveVeVudaz.Node.Active = false;
        _slash = new Image(new Node(screen, "slash") { SizeDelta = new Vector2(130, 208), Active = false }, screen.World.Art[theme.Own("slash")]).Node;
        _boardShake = new ScreenShake(new Node(screen, "board-shake"), hub.winSymbolSystemCR.Node);
    }

    public Wait SetZuveVeVudazAnim_RunIn() => Play(animBaseZuveVeVudaz, RunIn, isFinishHide: false);

    public Wait SetZuveVeVudazAnim_RunOut() =>
        Play(animBaseZuveVeVudaz, RunOut, isFinishHide: true, (Sound.G032_LSE_CoinsRespin_CutScene, 0));

    public Wait SetZuveVeVudazAnim_Up()
    {
        MakeRoom(isRespin: true);
        var end = Play(animBaseZuveVeVudaz, Up, isFinishHide: true, (Sound.G032_SE_CoinsRespin_SwingSword, 2.35f), (Sound.G032_G020_SE_SantaRun, 5.25f));
        animBaseZuveVeVudaz.Delay(SlashAfter, Slash);
        return end;
    }

    public Wait SetZuveVeVudazAnim_RunOutCoin() =>
        Play(animBaseZuveVeVudaz, RunOutCoin, isFinishHide: true, (Sound.G032_G020_SE_SantaRun, 0), (Sound.G032_LSE_CoinsRespin_CutScene, .65f));

    public Wait SetCoinZuveVeVudazAnim_RunInCoin() => Play(animCoinZuveVeVudaz, RunInCoin, isFinishHide: false);

    public Wait SetCoinZuveVeVudazAnim_RunOutCoinPre() => Play(animCoinZuveVeVudaz, RunOutCoinPre, isFinishHide: true);

    public void SetCoinZuveVeVudazAnim_WaitCoin() => (animBaseZuveVeVudaz.Node.Active, animCoinZuveVeVudaz.Node.Active) = (false, true);

    /// <summary>Upright, the respin's signs leave less room over the board than there is over the reels.</summary>
    public void MakeRoom(bool isRespin)
    {
        if (isRespin && _home is null && _stand.World.Screen.Upright)
        {
            _home = (_stand.Position, _stand.Scale);
            _stand.Position += new Vector2(74, 0);
            _stand.Scale *= .66f;
        }
        else if (!isRespin && _home is { } home)
        {
            (_stand.Position, _stand.Scale, _home) = (home.Position, home.Scale, null);
        }
    }

    private static Clip Run(string name, float seconds, float from, float to) => new(
        name,
        seconds,
        false,
        new Track("", Moves.X, (0, from), (seconds, to)),
        new Track("", Moves.Y, [.. Hops(0, seconds)]),
        new Track(Body, Moves.Angle, (0, 0), (.15f, from < to ? -9 : 9), (seconds - .15f, from < to ? -9 : 9), (seconds, 0)),
        new Track(Sword, Moves.Angle, (0, 0), (.2f, 35), (seconds - .2f, 35), (seconds, 0)));

    private static IEnumerable<KeyPoint> Hops(float from, float seconds)
    {
        int halves = 2 * Math.Max(1, (int)(seconds / HopTime));
        return Enumerable.Range(0, halves + 1).Select(i => new KeyPoint(from + seconds * i / halves, i % 2 == 0 ? 0 : 36, i % 2 == 0 ? Ease.In : Ease.Out));
    }

    /// <summary>What the sword has cut off the air strikes the board.</summary>
    private void Slash()
    {
        var tweens = _slash.World.Tweens;
        var way = _board.WorldPosition - _stand.WorldPosition;
        (_slash.WorldPosition, _slash.Angle) = (_stand.WorldPosition, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        (_slash.Scale, _slash.Alpha, _slash.Active) = (new Vector2(.5f), 1, true);
        tweens.Scale(_slash, 1.5f, SlashTime);
        tweens.MoveWorld(_slash, _board.WorldPosition, SlashTime).Eased(Ease.In).OnComplete(() =>
        {
            _boardShake.Shake(.3f, 12);
            tweens.Fade(_slash, 0, .15f).OnComplete(() => _slash.Active = false);
        });
    }

    private Wait Play(Animator figure, Clip clip, bool isFinishHide, params (Sound Sound, float Delay)[] sounds)
    {
        figure.Node.Active = true;
        figure.Play(clip.Name, 0);
        Array.ForEach(sounds, cue => _sounds.PlayAudio(cue.Sound, cue.Delay));
        return Wait.For(End());

        IEnumerator<Wait> End()
        {
            yield return clip.Seconds;
            figure.Node.Active = !isFinishHide;
        }
    }
}
