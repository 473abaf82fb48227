/*
 * Runs the spins of a free game around the flight of the wild bees. SpinBegins clears both flags
 * and lets the bees hover. The stop timing then asks WildsFly, which starts the flight and holds
 * the reels turning until it is over, and ShowResult passes the reels to the bees before the wins
 * are shown. Subclasses supply bees and reels.
 */
namespace Kavora.Games.G042;

/// <summary>What free games and super free games share: spins whose reels wait for the wild bees.</summary>
public abstract class BeeSpins(Node node, G042_GameManager hub) : SeparateFreeGame(node)
{
    private bool _isCheckWildFly;
    private bool _wasStoppedInFlight;

    protected override G042_GameManager Hub { get; } = hub;

    protected G042_PanelManager Panels => Hub.panelManager;

    protected G042_SoundSystem Sounds => Hub.soundSystem;

    protected abstract WildBees Bees { get; }

    protected abstract Text_ReelMgr Reels { get; }

    /// <summary>The music of the base game has faded, and goes on unheard.</summary>
    public override bool StopsMusic => false;

    protected override float PauseAfterReturn => .7f;

    protected override void StopPressed()
    {
        // A press counts here only if the loop is already stopped and bees are still under way. It
        // ends the flight, and the flag makes ShowResult wait.
        if (Loop.IsStopped && Bees.HasFgWildFly)
        {
            _wasStoppedInFlight = true;
            Bees.StopWildFly();
        }
    }

    public override void Count(uint played)
    {
        base.Count(played);
        Panels.SetFGComment_Round(IsSuper, played);
    }

    /// <summary>The jackpots stand before the gate, and have no place behind.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (isIn)
        {
            Delay(HousePassage.Shut, Panels.HideJackpots);
        }

        return base.Pass(isIn, change);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return .7f;
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Panels.ChangeView(IsSuper ? G042_PanelManager.View.SuperFree : G042_PanelManager.View.Free);
        Panels.SetFGComment_Round(IsSuper, FreeCount.CurrRound);
        Loop.TakeReels(Reels);
        // With rounds already played, the stage is entered in the middle of the games, so the
        // reels take the current board and the bees are matched to it.
        if (FreeCount.CurrRound > 0)
        {
            Reels.SetFaces(Data.currentScreenTable);
            Bees.ChangeWildFlyPosSymbolID(Reels);
        }
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Panels.ChangeView(G042_PanelManager.View.Base);
        Bees.HideAllWildFly();
        Hub.mainGame.TakeReelsBack();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _isCheckWildFly = _wasStoppedInFlight = false;
        Bees.Hover();
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Reels, keepsTurning: WildsFly);

    private bool WildsFly()
    {
        // The timing can ask many times, but the flight is checked once a spin. The answer is read
        // after that check, so it takes in a flight that has just begun.
        if (!_isCheckWildFly)
        {
            _isCheckWildFly = true;
            Bees.CheckShowWildFly();
        }

        return Bees.HasFgWildFly;
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        // Gives the eye half a second after a flight that was cut short; other spins go straight
        // on.
        if (_wasStoppedInFlight)
        {
            yield return .5f;
        }

        Bees.ChangeWildFlyPosSymbolID(Reels);
        ShowWinSymbols();
    }
}
