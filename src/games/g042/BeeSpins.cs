using Music = Kavora.Games.G042.G042_SoundSystem.Music;

namespace Kavora.Games.G042;

/// <summary>What free games and super free games share: spins whose reels wait for the wild bees.</summary>
public abstract class BeeSpins(Node node, G042_GameManager hub) : SpinCycle(node)
{
    protected readonly G042_GameManager g042gm = hub;

    private bool bIsCheckWildFly;
    private bool _wasStoppedInFlight;

    protected G042_PanelManager Panels => g042gm.panelManager;

    protected G042_SoundSystem Sounds => g042gm.soundSystem;

    protected abstract WildBees Bees { get; }

    protected abstract override Text_ReelMgr Reels { get; }

    protected abstract Music Tune { get; }

    private bool IsSuper => Kind == Gs.EnumGameType.GameSuperfree;

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        if (bStopClicked && Bees.HasFgWildFly)
        {
            _wasStoppedInFlight = true;
            Bees.StopWildFly();
        }
    }

    protected override void Restore()
    {
        PutUp();
        if (g042gm.Rounds.CurrRound > 0)
        {
            Reels.SetFaces(Data.currentScreenTable);
            Bees.ChangeWildFlyPosSymbolID(Reels);
        }
    }

    /// <summary>Screen, reels and bar belong to the feature.</summary>
    protected virtual void PutUp()
    {
        Panels.ChangeView(IsSuper ? G042_PanelManager.View.SuperFree : G042_PanelManager.View.Free);
        Panels.SetFGComment_Round(IsSuper, g042gm.Rounds.CurrRound);
        Bar.SetFreePanelOpen(g042gm.Rounds.CurrRound, g042gm.Rounds.MaxRound, g042gm.RoundBet);
        TakeReels();
    }

    /// <summary>The total is collected, and the base game is put up behind the passage.</summary>
    protected IEnumerator<Wait> Collect(AskingBoard board)
    {
        Sounds.StepBack(Tune);
        yield return board.Answer();
        yield return Wait.For(board.Collect());
        yield return Wait.For(Panels.ShowFreeTrans());
        g042gm.winSymbolSystemBase.WinSymbolInit();
        g042gm.bInFreeGame = g042gm.bInSuperFreeGame = false;
        Bar.SetFreePanelClose();
        Panels.ChangeView(G042_PanelManager.View.Base);
        Bees.HideAllWildFly();
        g042gm.mainGame.TakeReelsBack();
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Wait.For(base.Play());
        yield return 1;
    }

    protected override void SpinOffered() => Sounds.Keep(Tune);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bIsCheckWildFly = _wasStoppedInFlight = false;
        Bees.Hover();
        Bar.SetFreeGameTimes(g042gm.Rounds.CurrRound + 1, g042gm.Rounds.MaxRound);
        Panels.SetFGComment_Round(IsSuper, g042gm.Rounds.CurrRound + 1);
    }

    protected override bool HoldsReels()
    {
        if (!bIsCheckWildFly)
        {
            bIsCheckWildFly = true;
            Bees.CheckShowWildFly();
        }

        return Bees.HasFgWildFly;
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        if (_wasStoppedInFlight)
        {
            yield return .5f;
        }

        Bees.ChangeWildFlyPosSymbolID(Reels);
        ShowWinSymbols();
    }
}
