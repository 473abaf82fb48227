using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The states 7 to 11: the way into free games on the main reels, through them and out again.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>The next free spin may be offered.</summary>
    public bool bPassWaitFreeStart => OnStage?.PassWaitSpecialStartCB() == true;

    /// <summary>The free games that were begun last, or whose stage was put up.</summary>
    public FreeGame? OnStage { get; internal set; }

    /// <summary>The free games that are played, or that come next; none where they are a feature like any other.</summary>
    protected virtual FreeGame? Free { get; init; }

    protected internal override AudioSourceCtrl? Music => Hub.bInFreeGame && OnStage is { } games ? games.Music : Cues.Music;

    /// <summary>The next spin is one of <see cref="Free"/>.</summary>
    protected internal virtual bool IsFreeNext => IsFree(Data.nextGameType);

    /// <summary>The free games that are played, or that come next, are super free games.</summary>
    protected bool IsFreeSuper => (IsFreeNext ? Data.nextGameType : Rounds.CurrGame) == Gs.EnumGameType.GameSuperfree;

    /// <summary>The way back to their start board, for a machine that does not begin with the first spin.</summary>
    protected ResumeRow NewFreeGames => new(null, null, null, BeginFree, () => IsFreeNext && Rounds.CurrRound == 0);

    /// <summary>The way back to their next spin, whatever the count says: it may still be that of earlier ones.</summary>
    protected ResumeRow FreeGamesUnderWay => new(null, null, null, ResumeFree, () => IsFreeNext);

    /// <summary>The way back to their total, which waits as long as there is a count.</summary>
    protected ResumeRow FreeTotal => new(Gs.EnumGameType.GameBase, null, null, ResumeFree, () => Rounds.CurrRound > 0);

    /// <summary>The same for a machine where a count that stands after a paid spin is an old one.</summary>
    protected ResumeRow FreeTotalAfterFeature => FreeTotal with { When = () => Rounds.CurrRound > 0 && Data.currentGameType != Gs.EnumGameType.GameBase };

    /// <summary>The interrupted round has come to free games. A count that stands after a paid spin is an old one.</summary>
    protected bool HasSpunFree => Hub.bIsRecover && Rounds.CurrRound > 0 && Data.currentGameType != Gs.EnumGameType.GameBase;

    /// <summary>Free games that were won on the way count from now on.</summary>
    public void FoldExtraRounds() => (Rounds.MaxRound, Rounds.ExtraRound) = (Rounds.MaxRound + Rounds.ExtraRound, 0);

    public override void WaitShowFreeStartCB() => OnStage!.WaitShowSpecialStartCB();

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        if (Cues.FreeMusicIsPrompt)
        {
            PlayMusic();
        }
        else
        {
            BringMusicBack();
        }

        SetButton(SpinBtnState.OnlySpin);
        After(OnStage!.SpinsItselfAfter, () =>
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
        if (!waits || OnStage!.TakesPress)
        {
            base.BtnCB_Spin();
        }
    }

    public override void WaitFreePlayingCB()
    {
        PlayMusic();
        if (OnStage!.IsSpinHeard)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }

        bSpinClicked = false;
    }

    public override void WaitFreeFinishCB() => OnStage!.WaitSpecialFinishCB();

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = bPassShowWin = true;
    }

    /// <summary>A feature needs the bar no more: it shows the bet again, or counts the free games in which the feature was won.</summary>
    public void ReleaseBar()
    {
        if (Hub.bInFreeGame && OnStage is { } games)
        {
            games.CountOn();
        }
        else
        {
            Playing = null;
            Bar.SetFreePanelClose();
        }
    }

    /// <summary>A feature has left its place: the free games in which it was won have theirs again, or the base game.</summary>
    public void ReturnStage()
    {
        Hub.Stage.GoHome();
        if (Hub.bInFreeGame && OnStage is { } games)
        {
            games.FreeRecoverUiSet();
        }
    }

    /// <summary>Shows what has won free games, or more of them.</summary>
    protected internal virtual IEnumerator<Wait> ShowTrigger(bool isMore) => GameWait.Nothing();

    /// <summary>
    /// The way back to the total of super free games that are a feature of their own. It comes before free games that are next; when it is collected,
    /// the count is that of the free games in which they were won.
    /// </summary>
    protected ResumeRow SuperFreeTotal(Action go) => new(null, null, Gs.EnumGameType.GameSuperfree, go, () =>
        Rounds is { CurrRound: > 0, CurrGame: not Gs.EnumGameType.GameFree } && (!IsFreeNext || Rounds.CurrRound == Rounds.MaxRound));

    /// <summary>A game of <see cref="Free"/>.</summary>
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
        if (comesFromOutside && (Rounds.CurrRound == 0 || !Hub.bInFreeGame))
        {
            yield return Wait.For(ShowTrigger(isMore: false));
            BeginFree();
            yield break;
        }

        if (!Hub.bInFreeGame)
        {
            // They go on, though nothing has put their stage up yet.
            Free!.FreeRecoverUiSet();
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(OnStage!.AddGames());
        }

        GoOnToFreeSpin();
    }

    /// <summary>Goes on at the start board.</summary>
    protected void BeginFree() => Free!.Begin();

    /// <summary>Goes on with the next game; the stage stands.</summary>
    protected void GoOnToFreeSpin() => HandOver(OnStage!, Phase.Play);

    /// <summary>Goes on at the board with the total; the stage stands.</summary>
    protected void GoOnToFreeTotal() => HandOver(OnStage!, Phase.Collect);

    /// <summary>Puts the stage up, and goes on with the next game or, when none is next, at the board with the total.</summary>
    protected void ResumeFree()
    {
        FoldExtraRounds();
        Free!.Begin(IsFreeNext ? Phase.Play : Phase.Collect);
    }

    /// <summary>For a row whose feature can be won in free games: their stage lies below it.</summary>
    protected Action WithinFree(Action go) => () =>
    {
        if (HasSpunFree)
        {
            Free!.FreeRecoverUiSet();
        }

        go();
    };

    private IEnumerator<Wait> EndFreeGames()
    {
        SetButton(SpinBtnState.Disable);
        yield return OnStage!.BeforeTotal;
        GoOnToFreeTotal();
    }
}
