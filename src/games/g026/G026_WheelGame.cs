/*
 * Runs the wheel bonus on top of LightWheelGame, whose phases are overridden here as coroutines
 * that mostly wrap the base's own. The sails follow the phases: they sway when the wheel is shown,
 * pull back and race in WindUp, and cheer once Cheers turns true. Jackpots stay frozen from
 * ShowWheel until ShowBaseGame.
 */
using Music = Kavora.Games.G026.G026_SoundSystem.Music;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The windmill's wheel and super wheel.</summary>
public sealed class G026_WheelGame(Node node, G026_GameManager hub)
    : LightWheelGame(
        node,
        hub.Stage,
        hub.panelManager,
        "g026_super_notice",
        BoardStyle.Start("pig-mason", "slot_wheel", "slot_wheel_spin_won") with { Sound = hub.soundSystem.Entry(Sound.G026_LSE_WheelBonus_Intro) },
        BoardStyle.Jackpot("windmill") with { Sound = hub.soundSystem.Entry(Sound.G026_SE_WheelWin_JP) })
{
    private const float Pause = .5f;
    // Serves as both the length of the Press clip and the wait in WindUp, so Race takes over just
    // as Press reaches its final scale of 1.06. Race holds that scale and Win starts from it, so
    // the sails do not jump.
    private const float PressTime = 1.3f;
    private const string Loop = "loop";
    private const string Press = "press";
    private const string Race = "race";
    private const string Win = "win";

    /// <summary>The sails behind the wheel, which turn with it.</summary>
    private static readonly ClipSet Turning = new(
        "sails",
        new Clip(Loop, 6, true, new Track("", Moves.Angle, (0, 0), (1.5f, 2), (4.5f, -2), (6, 0))),
        new Clip(Press, PressTime, false,
            new Track("", Moves.Angle, (0, 0), (.3f, 14), (PressTime, 0, Ease.In)),
            new Track("", Moves.Scale, (0, 1), (.3f, .94f), (PressTime, 1.06f))),
        new Clip(Race, 1, true, new Track("", Moves.Scale, (0, 1.06f))),
        new Clip(Win, 1.2f, true,
            new Track("", Moves.Angle, (0, 0), (.3f, -12), (.9f, 12), (1.2f, 0)),
            new Track("", Moves.Scale, (0, 1.06f), (.3f, 1.2f, Ease.Out), (.6f, 1.08f), (.9f, 1.2f), (1.2f, 1.06f))));

    // Made on first use, because it needs the wheel's transform and its "sails" child.
    private Animator animWheelEffect => field ??= new Animator(Wheel.wheelTransform.Child("sails")!, Turning);

    protected override AudioSourceCtrl WheelMusic => hub.soundSystem.Entry(Music.G026_BGM_WheelBonus);

    protected override AudioSourceCtrl TurnSound => hub.soundSystem.Entry(Sound.G026_G001_SE_WheelTurn);

    protected override AudioSourceCtrl WinSound => hub.soundSystem.Entry(Sound.G026_SE_WheelWinnings);

    protected override float ResultStays => 3;

    // Without a jackpot the name is empty; when the lookup gives 0, the base's amount counts
    // instead.
    protected override decimal JackpotWin => GetJpCoin(Prizes.SumPrize.Jackpot()?.JP ?? "") is > 0 and var prize ? prize : base.JackpotWin;

    /// <summary>What a jackpot pays in this round; nothing for a name that there is not.</summary>
    public decimal GetJpCoin(string rStrJpKind) =>
        hub.gameData.extraInfo.JpRandEachPrize.ElementAtOrDefault(JackpotNames.IndexOf(rStrJpKind)) is { } prize ? ServerNumber.Decimal(prize) : 0;

    /// <summary>Shows the wheel to a player who comes back after its turn.</summary>
    public void ShowCollectRecover() => Restore();

    /// <summary>The reply brings the wheel, and tells already where it will rest.</summary>
    protected override IEnumerator<Wait> LeadIn()
    {
        yield return Send();
    }

    protected override IEnumerator<Wait> WindUp()
    {
        hub.soundSystem.Play(Sound.G026_G020_SE_WheelWinLine);
        animWheelEffect.Play(Press, 0);
        yield return PressTime;
        animWheelEffect.Play(Race, 0);
        // Started alongside and not awaited: waiting here would keep WindUp from ending until
        // Cheers is true.
        Run(CheerWhenItRests());
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Pause;
        yield return Wait.For(base.Intro());
        yield return Pause;
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(base.Play());
        // The fade needs FadeTime to finish; stopping the music sooner would cut it off.
        hub.soundSystem.FadeOut(WheelMusic);
        yield return MachineSounds.FadeTime;
        WheelMusic.Stop();
    }

    /// <summary>The reels stand a moment before the total counts.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        yield return Pause;
        yield return Wait.For(base.Collect());
        // Only a return to the base game gets this extra second; any other next game follows at
        // once.
        if (Data.nextGameType == Gs.EnumGameType.GameBase)
        {
            yield return 1;
        }
    }

    protected override void Restore()
    {
        base.Restore();
        // No spin is awaited on this path, so the cheer starts directly and not through
        // CheerWhenItRests.
        animWheelEffect.Play(Win, 0);
    }

    protected override void ShowWheel()
    {
        base.ShowWheel();
        animWheelEffect.Play(Loop, 0);
        // ShowBaseGame must undo this, or the jackpots stay frozen after the wheel.
        hub.KeepJackpotsFrozen(true);
    }

    protected override void ShowBaseGame()
    {
        base.ShowBaseGame();
        hub.reelFaceTransfrom.ShowLayout(hub.gameData.bgScreenTable, Gs.EnumGameType.GameBase);
        hub.KeepJackpotsFrozen(false);
    }

    private IEnumerator<Wait> CheerWhenItRests()
    {
        yield return Wait.Until(() => Cheers);
        animWheelEffect.Play(Win, 0);
    }
}
