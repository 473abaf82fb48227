using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games and super free games are each a <see cref="StagedFreeGame"/>.</summary>
public abstract class StagedMainGame(Node node) : FreeMainGame(node)
{
    /// <summary>The free games that are played, or that come next.</summary>
    protected abstract StagedFreeGame FreeGame { get; }

    protected abstract AudioSourceCtrl MainMusic { get; }

    protected override AudioSourceCtrl? Music => Hub.bInFreeGame ? FreeGame.Music : MainMusic;

    protected virtual bool IsFreeNext => Data.nextGameType is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree;

    public override void WaitShowFreeStartCB()
    {
        MainMusic.Stop();
        FreeGame.ShowFreeStart();
    }

    public override void WaitFreeFinishCB() => FreeGame.ShowFreeWin(Data.decTotalWinNum);

    public override void CollectedMoneyCB()
    {
        PlayMusic();
        base.CollectedMoneyCB();
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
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

    /// <summary>No free games were interrupted, but another feature may have been.</summary>
    protected virtual void OpenWithoutFreeGames() => StartFresh();

    protected void Recover()
    {
        SetRecover();
        Bar.SetBtnState(SpinBtnState.Disable);
        ShowTotal();
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        yield return Wait.While(() => Hub.levelup.bNeedShowLevelUp);
        yield return Wait.For(BeforeWins());
        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>What happens on the landed reels before their wins are shown.</summary>
    protected virtual IEnumerator<Wait> BeforeWins()
    {
        yield break;
    }
}
