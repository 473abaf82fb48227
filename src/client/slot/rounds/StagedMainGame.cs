using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games and super free games are each a <see cref="StagedFreeGame"/>.</summary>
public abstract class StagedMainGame(Node node) : FreeMainGame(node)
{
    private bool _areReelsHeld;

    /// <summary>The free games whose stage was put up last.</summary>
    public StagedFreeGame? OnStage { get; set; }

    /// <summary>The free games that are played, or that come next.</summary>
    protected abstract StagedFreeGame FreeGame { get; }

    protected override AudioSourceCtrl? Music => Hub.bInFreeGame ? OnStage!.Music : Cues.Music;

    protected override bool MayLand => base.MayLand && !_areReelsHeld;

    protected virtual bool IsFreeNext => Data.nextGameType is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree;

    public override void WaitShowFreeStartCB()
    {
        Music!.Stop();
        bPassWaitFreeStart = false;
        FreeGame.ShowFreeStart();
    }

    public override void WaitFreeFinishCB() => FreeGame.ShowFreeWin(Data.decTotalWinNum);

    /// <summary>Free games that others had interrupted still have their own collect before them.</summary>
    public override void WaitFreeCollectClickedCB()
    {
        base.WaitFreeCollectClickedCB();
        Hub.bFreeCollectedCanShowWin = false;
    }

    public override void CollectedMoneyCB()
    {
        PlayMusic();
        base.CollectedMoneyCB();
    }

    /// <summary>A meter has chosen another bet.</summary>
    public void BetChanged() => TellJackpots();

    public override void SetBaseReelCB()
    {
        base.SetBaseReelCB();
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_actStopOver = ReelStopOverCB);
    }

    protected virtual void ReelStopOverCB(int reel)
    {
    }

    /// <summary>The reels that are heard when this one lands. Those that the player has stopped sound as one, with the last.</summary>
    protected (int First, int Last) HeardWith(int reel) =>
        (!bStopClicked || reel < Reels.iStopFinishReel ? reel : reel == Reels.Count - 1 ? Reels.iStopFinishReel : Reels.Count, reel);

    /// <summary>The reels turn on while something is foretold.</summary>
    protected void HoldReels(float seconds, Action? then = null)
    {
        _areReelsHeld = true;
        After(seconds, () =>
        {
            _areReelsHeld = false;
            then?.Invoke();
        });
    }

    /// <summary>Shows what has won free games, or more of them.</summary>
    protected abstract IEnumerator<Wait> ShowTrigger(bool isMore);

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => IsFreeNext ? GoOnFree() : GoOnAnyway(feature);

    protected override IEnumerator<Wait> StartFree()
    {
        yield return Wait.For(ShowTrigger(false));
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowTrigger(true));
        yield return Wait.For(FreeGame.ShowFreeExtra());
        Hub.winSymbolSystemBase.WinSymbolInit();
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
        Hub.Sounds.FadeIn(FreeGame.Music);
    }

    /// <summary>Opens the machine where the player left it.</summary>
    protected override void Open()
    {
        bool hasSpun = Rounds.CurrRound > 0;
        Reels.SetFaces(hasSpun ? Rounds.ReelScreenTable : Data.bgScreenTable);
        if (ResumesFeature())
        {
            return;
        }

        if (!hasSpun && !IsFreeNext)
        {
            OpenWithoutFreeGames();
            return;
        }

        Recover();
        if (!hasSpun)
        {
            slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
        }
        else if (IsFreeNext)
        {
            FoldExtraRounds();
            FreeGame.FreeRecover();
        }
        else
        {
            FreeGame.FreeCollectRecover();
        }
    }

    /// <summary>Takes up a feature other than free games, if one was interrupted.</summary>
    protected virtual bool ResumesFeature() => false;

    /// <summary>No free games were interrupted, but a feature that never comes within them may have been.</summary>
    protected virtual void OpenWithoutFreeGames() => StartFresh();

    protected void Recover()
    {
        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
    }
}
