using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games run on the main reels: the way into them, through them and out again.</summary>
public abstract class FreeMainGame(Node node) : FeatureMainGame(node)
{
    protected override FreeHub Hub => (FreeHub)slotGameManager;

    /// <summary>Shows the free spins that were won on the way, before they count.</summary>
    protected abstract IEnumerator<Wait> AddFreeSpins();

    /// <summary>Shows what has won the free game and leads to its start.</summary>
    protected abstract IEnumerator<Wait> StartFree();

    public override void WaitSpinCB()
    {
        PlayMusic();
        base.WaitSpinCB();
    }

    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    public override void WaitFreeStartCB()
    {
        PlayMusic();
        base.WaitFreeStartCB();
    }

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = true;
        bPassShowWin = true;
    }

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(Data.nextGameType switch
        {
            Gs.EnumGameType.GameBase => GoOnBase(),
            Gs.EnumGameType.GameFree => GoOnFree(),
            var feature => Leave(feature),
        });
    }

    /// <summary>A free game is collected, any other round is settled.</summary>
    protected virtual IEnumerator<Wait> GoOnBase()
    {
        if (Hub.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
            yield break;
        }

        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    /// <summary>Settles a round that leads to something unknown, so that the player can go on.</summary>
    protected IEnumerator<Wait> GoOnAnyway(Gs.EnumGameType unknown)
    {
        World.Log.Error($"the machine knows no game {unknown}; the round is settled", this);
        return GoOnBase();
    }

    /// <summary>The music of what is played now goes on, or begins.</summary>
    protected virtual void PlayMusic() => Hub.Sounds.Keep(Music!);

    /// <summary>A free spin begins and is counted on the screen.</summary>
    protected virtual void CountFreeSpin() => Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bPassWaitFreeStart = false;
        if (Hub.bInFreeGame)
        {
            CountFreeSpin();
        }
    }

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
            yield return Wait.For(StartFree());
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        GoOnToFreeSpin();
    }
}
