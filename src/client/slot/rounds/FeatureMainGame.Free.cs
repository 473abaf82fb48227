using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The states 7 to 11: the way into free games on the main reels, through them and out again.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>What shows the wins on the main reels, once free games have had others.</summary>
    private IWinSymbolSystemBase? _mainWins;

    /// <summary>The free games that are played, or that come next; none where they are a feature like any other.</summary>
    protected virtual FreeGame? FreeGames { get; init; }

    /// <summary>The free games that were begun last. They may be on the way to their stage, or have left it.</summary>
    protected internal FreeGame? FreeGamesBegun { get; internal set; }

    /// <summary>The free games whose stage stands; none in the base game.</summary>
    public FreeGame? FreeGamesOnStage => Hub.bInFreeGame ? FreeGamesBegun : null;

    protected internal override AudioSourceCtrl? Music => FreeGamesOnStage is { } games ? games.Music : Cues.Music;

    /// <summary>The next spin is one of <see cref="FreeGames"/>.</summary>
    protected internal virtual bool IsFreeNext => IsFree(Data.nextGameType);

    /// <summary>The free games that are played, or that come next, are super free games.</summary>
    protected bool IsFreeSuper => (IsFreeNext ? Data.nextGameType : FreeCount.CurrGame) == Gs.EnumGameType.GameSuperfree;

    /// <summary>Free games that were won on the way count from now on.</summary>
    public void FoldExtraRounds() => (FreeCount.MaxRound, FreeCount.ExtraRound) = (FreeCount.MaxRound + FreeCount.ExtraRound, 0);

    public override void WaitShowFreeStartCB() => FreeGamesBegun!.WaitShowSpecialStartCB();

    public override bool PassWaitFreeStartCB() => FreeGamesBegun!.PassWaitSpecialStartCB();

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        if (Cues.MusicReturns == MusicReturn.BeforeFreeSpin)
        {
            PlayMusic();
        }
        else
        {
            BringMusicBack();
        }

        SetButton(SpinBtnState.OnlySpin);
        After(FreeGamesOnStage!.SpinsItselfAfter, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    public override void BtnCB_Spin()
    {
        bool waits = slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && !efWaitTime.bFinish;
        if (!waits || FreeGamesOnStage!.TakesPress)
        {
            base.BtnCB_Spin();
        }
    }

    public override void WaitFreePlayingCB()
    {
        PlayMusic();
        if (FreeGamesOnStage!.IsSpinPressHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        bSpinClicked = false;
    }

    public override void WaitFreeFinishCB() => FreeGamesBegun!.WaitSpecialFinishCB();

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = bPassShowWin = true;
    }

    /// <summary>A feature needs the bar no more: it shows the bet again, or counts the free games in which the feature was won.</summary>
    public void ReleaseBar()
    {
        if (FreeGamesOnStage is { } games)
        {
            games.CountOn();
        }
        else
        {
            Playing = null;
            Bar.SetFreePanelClose();
        }
    }

    /// <summary>A feature leaves its house: the free games in which it was won have theirs again, or the base game.</summary>
    public void LeaveHouse()
    {
        Hub.Stage.GoHome();
        FreeGamesOnStage?.ReturnToStage();
    }

    /// <summary>Lets these wins be shown from now on, or again those on the main reels.</summary>
    internal void ShowWinsWith(SlotWinSymbols? own)
    {
        if (own is not null)
        {
            _mainWins ??= Hub.winSymbolSystemBase;
        }

        Hub.winSymbolSystemBase = own ?? _mainWins ?? Hub.winSymbolSystemBase;
    }

    /// <summary>Shows what has won free games, or more of them.</summary>
    protected internal virtual IEnumerator<Wait> ShowTrigger(bool isMore) => GameWait.Nothing();

    /// <summary>A game of <see cref="FreeGames"/>.</summary>
    protected virtual bool IsFree(Gs.EnumGameType game) => game is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree;

    /// <summary>Leads to the start of the free games that come next, or to their next spin.</summary>
    protected IEnumerator<Wait> GoOnFree()
    {
        bool comesFromOutside = Data.currentGameType != Data.nextGameType;
        if (comesFromOutside)
        {
            TakeNextTapes();
        }

        // Without a stage they are new, whatever an old count says.
        if (comesFromOutside && (FreeCount.CurrRound == 0 || !Hub.bInFreeGame))
        {
            yield return Wait.For(ShowTrigger(isMore: false));
            BeginFree();
            yield break;
        }

        if (!Hub.bInFreeGame)
        {
            // They go on, though nothing has put their stage up yet.
            FreeGames!.ReturnToStage();
        }

        if (FreeCount.ExtraRound != 0)
        {
            yield return Wait.For(FreeGamesOnStage!.AddGames());
        }

        GoOnToFreeSpin();
    }

    /// <summary>Goes on at the start board.</summary>
    protected void BeginFree() => FreeGames!.Begin();

    /// <summary>Goes on with the next game; the stage stands.</summary>
    protected void GoOnToFreeSpin() => HandOver(FreeGamesOnStage!, Phase.Play);

    /// <summary>Goes on at the board with the total; the stage stands.</summary>
    protected void GoOnToFreeTotal() => HandOver(FreeGamesOnStage!, Phase.Collect);

    private IEnumerator<Wait> EndFreeGames()
    {
        SetButton(SpinBtnState.Disable);
        yield return FreeGamesOnStage!.TotalComesAfter;
        GoOnToFreeTotal();
    }
}
