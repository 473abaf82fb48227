/*
 * Runs the wheel bonus as a chain of phases. Intro requests the result and changes the scene, Play
 * turns the wheel to the hit sector, Collect pays a jackpot or plays out the music, and HandBack
 * goes on to free games or back to the base class. Record, the first entry of wheelGameList, is
 * what these phases share, so it must be filled before Play, Collect or Restore runs. PutUp
 * prepares the screen for both a fresh start and a return.
 */
using System.Numerics;
using Music = Kavora.Games.G033.G033_SoundSystem.Music;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The wheel of jackpots and free games. Its result is known before it turns; it stops beside a great prize and is brought onto it.</summary>
public sealed class G033_SlotWheelGame : SlotFeature
{
    private const float Size = 480;
    private const float AutoSpin = 5;

    /// <summary>
    /// Sectors at which Play first stops one place off and lets Rebound finish the way.
    /// </summary>
    private static readonly int[] BigPrizeIndexList = [0, 6];

    private readonly G033_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly HousePassage _passage;
    private readonly TurningWheel _wheel;
    private readonly OneShot _bigWin;

    internal G033_SlotWheelGame(SlotStage stage, G033_GameManager hub)
        : base(new Node(stage.Screen, "wheel-game").Fill())
    {
        (_hub, _theme) = (hub, stage.Theme);
        // Stays inactive until SetGameUI is called with GameWheel, which PutUp does.
        Stage = new Node(Node, "stage") { Active = false }.Fill();
        _passage = stage.PassageTo(SlotStage.Wheel);
        _wheel = new TurningWheel(stage);
        _wheel.AddButton();
        _bigWin = OneShotKit.Flash(_wheel.Node, Size / 2, Size * .14f, 620, 1.4f);
        hub.pixieCtrl = new G033_PixieCtrl(Stage, _theme, hub.soundSystem);
    }

    internal Node Stage { get; }

    private Gs.Wheel Record => _hub.gameData.wheelGameList![0];

    private G033_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>A player who comes back to a wheel that has not turned finds himself there, and is led in once more.</summary>
    internal void RecoverWheel()
    {
        // Shows the wheel before Begin, whose Intro has yet to send its request; the second PutUp
        // in the passage merely sets the same picture again.
        PutUp();
        Begin();
    }

    /// <summary>The wheel stands on its prize, which is still to be taken.</summary>
    protected override void Restore()
    {
        PutUp();
        _wheel.RestOn(Record.HitGridIndex, isLit: true);
    }

    protected override IEnumerator<Wait> Intro()
    {
        // Requested first, because Play reads Record as soon as the button has been answered.
        yield return Send();
        yield return Wait.For(_passage.Enter(PutUp));
        yield return Wait.For(_hub.pixieCtrl.ShowPixieStart());
    }

    protected override IEnumerator<Wait> Play()
    {
        Sounds.KeepPlaying(Music.G033_BGM_WheelGame);
        yield return Wait.For(_wheel.AskForSpin(AutoSpin));
        Sounds.Play(Sound.G033_G021_SE_WheelGamePress);
        int hit = Record.HitGridIndex;
        // 0 stops on the prize itself; -1 or 1 stops on the sector before or after it.
        int miss = !BigPrizeIndexList.Contains(hit) ? 0 : World.Random.Range(0, 2) == 0 ? -1 : 1;
        // Sectors is added before the remainder because % keeps a negative sign in C#: with 8
        // sectors, hit 0 and miss -1 give (0 - 1 + 8) % 8 = 7, not -1.
        yield return Wait.For(_wheel.Turn(Link, () => (hit + miss + _wheel.Sectors) % _wheel.Sectors, Sounds.Entry(Sound.G033_G021_LSE_WheelGameSpin)));
        if (miss != 0)
        {
            yield return Wait.For(Rebound(hit, miss));
        }

        Sounds.Play(Sound.G033_G021_SE_WheelBonusStop);
        if (Record.SumPrize[0].Jp is not null)
        {
            _bigWin.Play();
        }

        yield return 1;
    }

    /// <summary>Free games follow without a collect.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        // A prize without Jp is free games: no collect is sent and no passage is played, since
        // HandBack starts the next feature.
        if (Record.SumPrize[0].Jp is not { } jackpot)
        {
            Sounds.FadeOut(Music.G033_BGM_WheelGame, .8f);
            // As long as the fade, so that Stop does not cut it short.
            yield return .8f;
            Sounds.Stop(Music.G033_BGM_WheelGame);
            _hub.pixieCtrl.ShowPixieWinFG();
            yield return .6f;
            yield break;
        }

        Sounds.Stop(Music.G033_BGM_WheelGame);
        var (coins, level) = (ServerNumber.Decimal(jackpot.Coins), G033_GameManager.ReturnJackpotId(jackpot.JP));
        // Pay is an iterator, so handing it over sends nothing yet; its request goes out when the
        // panel runs it.
        yield return Wait.For(_hub.panelManager.ShowJackpotCollect(coins, level, Pay(coins)));
        // Levels are one higher than the index wanted here: level 1 becomes 0.
        _hub.gameJpManager!.SetJpNumByType(level - 1);
        yield return Wait.For(_hub.pixieCtrl.ShowPixieWinJP());
        yield return Wait.For(_passage.Play(_hub.uiManager.ShowBaseGame));
    }

    private IEnumerator<Wait> Pay(decimal coins)
    {
        yield return SendCollect();
        // Added to the bar's win, as coins holds just the jackpot and not the round's total.
        Bar.ShowWin(coins, bBig: false, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: false);
    }

    protected override void HandBack()
    {
        if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            _hub.slotFreeGame.Begin();
        }
        else
        {
            base.HandBack();
        }
    }

    private void PutUp()
    {
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameWheel);
        _wheel.Write(Enumerable.Range(0, _wheel.Sectors).Select(SectorOf));
        // Whole numbers are sectors, so .5 rests the wheel between sectors 0 and 1 and points at
        // no prize.
        _wheel.RestOn(.5f);
        _hub.pixieCtrl.InitPixie();
    }

    /// <summary>The sectors are the machine's own; a reply only tells which one was hit.</summary>
    private WheelSector SectorOf(int place)
    {
        var facts = World.Art.Facts(_theme.Game);
        // Exactly one number under the key, such as wheel.3.jackpot for place 3, makes a jackpot
        // sector; any other count makes it free games, which needs at least one number under
        // free.games.
        return facts.Numbers(FormattableString.Invariant($"wheel.{place}.jackpot")) is [var jackpot]
            ? WheelSector.Jackpot((int)jackpot)
            : WheelSector.Games(null, facts.Numbers("free.games")[0]);
    }

    /// <param name="miss">The side of the won sector on which the wheel has stopped.</param>
    private IEnumerator<Wait> Rebound(int hit, int miss)
    {
        // Left unwrapped on purpose of the tween: for hit 0 and miss -1 it runs from -1 to 0, one
        // sector, where a wrapped 7 of 8 would run back through seven.
        float sector = hit + miss;
        var rim = _wheel.Node.ToWorld(new Vector2(miss * .42f, .22f) * Size);
        _wheel.Light(false);
        if (miss < 0)
        {
            Sounds.PlayAudio(Sound.G033_SE_TouchWheel, .9f);
            yield return Wait.For(_hub.pixieCtrl.ShowPixieSpecial(rim));
        }
        else
        {
            Sounds.PlayAudio(Sound.G033_G017_SE_ReTrigger, .8f);
            yield return Wait.For(_hub.pixieCtrl.ShowPixieSpecialSpare(rim));
        }

        // The setter stores each value in sector, which the getter reads, so both follow the same
        // position.
        var turning = World.Tweens.To(() => sector, value => _wheel.RestOn(sector = value), hit, miss < 0 ? .6f : .4f, this).Eased(Ease.Linear);
        yield return Wait.While(() => turning.IsActive);
        _wheel.Light(true);
        // The pixie may take longer than the wheel, and Collect uses her again.
        yield return Wait.Until(() => _hub.pixieCtrl.bPlayFinish);
    }
}
