using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The states 7 to 11: the way into free games on the main reels, through them and out again.</summary>
public abstract partial class FeatureMainGame
{
    private const float BeforeTotal = 1;

    /// <summary>The next free spin may be offered.</summary>
    public bool bPassWaitFreeStart;

    private SpecialFreeSpins? _specialFree;

    /// <summary>The free games whose stage was put up last.</summary>
    public FreeGame? OnStage { get; internal set; }

    /// <summary>The free games that are played, or that come next; none where they are a <see cref="SlotFeature"/>.</summary>
    protected virtual FreeGame? Free { get; init; }

    protected override AudioSourceCtrl? Music => Hub.bInFreeGame && OnStage is { } games ? games.Music : Cues.Music;

    /// <summary>The next spin is one of <see cref="Free"/>.</summary>
    protected virtual bool IsFreeNext => Data.nextGameType is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree;

    /// <summary>Free games have been spun and not collected. A count that is left over from an earlier round does not make it so.</summary>
    protected bool HasSpunFree => Rounds.CurrRound > 0 && (Data.currentGameType != Gs.EnumGameType.GameBase || IsFreeNext);

    /// <summary>Seconds after which a free spin begins without a press.</summary>
    protected virtual float SpinsItselfAfter => 1;

    /// <summary>Free games that were won on the way count from now on.</summary>
    public void FoldExtraRounds() => (Rounds.MaxRound, Rounds.ExtraRound) = (Rounds.MaxRound + Rounds.ExtraRound, 0);

    public override void WaitShowFreeStartCB() => Run(EnterFreeGames());

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        PlayMusic();
        SetButton(SpinBtnState.OnlySpin);
        After(SpinsItselfAfter, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    public override void WaitFreeFinishCB() => Run(CollectFreeGames());

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = bPassShowWin = true;
    }

    /// <summary>Shows what has won free games, or more of them.</summary>
    protected virtual IEnumerator<Wait> ShowTrigger(bool isMore) => GameWait.Nothing();

    /// <summary>Leads to the start of the free games that come next, or to their next spin.</summary>
    protected IEnumerator<Wait> GoOnFree()
    {
        bool comesFromOutside = Data.currentGameType != Data.nextGameType;
        if (comesFromOutside)
        {
            TakeNextTapes();
        }

        if (comesFromOutside && Rounds.CurrRound == 0)
        {
            yield return Wait.For(ShowTrigger(isMore: false));
            BeginFree();
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        GoOnToFreeSpin();
    }

    /// <summary>Shows the games that were won on the way, and counts them from then on.</summary>
    protected virtual IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(ShowTrigger(isMore: true));
        yield return Wait.For(Free!.ShowFreeExtra());
        Hub.winSymbolSystemBase.WinSymbolInit();
        FoldExtraRounds();
        Free.Count(Rounds.CurrRound);
        Hub.Sounds.Keep(Free.Music);
    }

    /// <summary>A free spin begins and is counted on the screen.</summary>
    protected virtual void CountFreeSpin() => OnStage?.Count(Rounds.CurrRound + 1);

    /// <summary>Goes on at the start board.</summary>
    protected void BeginFree() => GoOnAt(Phase.Intro, SlotGameState.WaitShowFreeStart);

    /// <summary>Goes on with the next game; the stage stands.</summary>
    protected internal void GoOnToFreeSpin()
    {
        GoOnAt(Phase.Play, SlotGameState.WaitFreeStart);
        bPassWaitFreeStart = true;
    }

    /// <summary>Goes on at the board with the total.</summary>
    protected internal void GoOnToFreeTotal() => GoOnAt(Phase.Collect, SlotGameState.WaitFreeFinish);

    /// <summary>Puts the stage up, and goes on with the next game or, when all are played, at the board with the total.</summary>
    protected void ResumeFree()
    {
        FoldExtraRounds();
        if (IsFreeNext)
        {
            Free!.FreeRecover();
        }
        else
        {
            Free!.FreeCollectRecover();
        }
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

    /// <summary>The way back into free games, for a round that fits none of the machine's rows.</summary>
    private Action? FreeResume() => Free is null ? null : HasSpunFree ? ResumeFree : IsFreeNext ? BeginFree : null;

    private void GoOnAt(Phase phase, SlotGameState state)
    {
        if (Free is { IsSpecial: true })
        {
            HandOver(_specialFree ??= new SpecialFreeSpins(this), phase);
        }
        else
        {
            slotStateBase.m_slotState = state;
        }
    }

    private IEnumerator<Wait> EnterFreeGames()
    {
        bPassWaitFreeStart = false;
        if (Free!.StopsMusic)
        {
            Hub.Sounds.StepBack();
        }

        yield return Wait.For(Free.Intro());
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> EndFreeGames()
    {
        SetButton(SpinBtnState.Disable);
        yield return BeforeTotal;
        GoOnToFreeTotal();
    }

    private IEnumerator<Wait> CollectFreeGames()
    {
        Hub.bFreeCollectedCanShowWin = false;
        yield return Wait.For(Free!.Collect());
        Hub.bFreeCollectedCanShowWin = true;
    }
}
