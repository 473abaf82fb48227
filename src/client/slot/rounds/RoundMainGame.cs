using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine with free games, a meter and a map: what all of these do in the same way.</summary>
public abstract class RoundMainGame(Node node) : FeatureMainGame(node)
{
    protected override RoundHub Hub => (RoundHub)slotGameManager;

    /// <summary>Shows the free spins that were won on the way, before they count.</summary>
    protected abstract IEnumerator<Wait> AddFreeSpins();

    /// <summary>Shows what has won the free game and leads to its start.</summary>
    protected abstract IEnumerator<Wait> StartFree();

    /// <summary>Leads to a feature that has spins of its own.</summary>
    protected abstract IEnumerator<Wait> Leave(Gs.EnumGameType feature);

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        CheckCoinHintShowForCurrentBet();
        Hub.Meter.btnCoinIntro.Interactable = Hub.FeatureBets.Count > 0;
        Hub.Map.btnMapIntro.Interactable = true;
    }

    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    public override void WaitFreeCollectClickedCB()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Hub.bShowTotalWin = true;
        bPassShowWin = true;
    }

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    public override void BtnCB_MaxBet()
    {
        base.BtnCB_MaxBet();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Positive()
    {
        base.BtnCB_Positive();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Negative()
    {
        base.BtnCB_Negative();
        CheckCoinHintShowForCurrentBet();
    }

    public void CheckCoinHintShowForCurrentBet() => CheckCoinHintShow(Bar.GetCurrentBet(), false);

    /// <summary>Tells on the meter whether it fills with this bet.</summary>
    public void CheckCoinHintShow(decimal bet, bool bFirst) => Hub.Meter.Follow(bet, bFirst);

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        Hub.Data.FeatureBets = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        base.AnalysisAPIEntryResponse(entry);
        if (!TakeRecord(entry.ReconnectInfo ?? new Gs.ReConnectInfo()))
        {
            World.Log.Error("the entry reply holds no record of the machine; it starts fresh", this);
        }
    }

    /// <summary>Keeps the machine's own record of the saved round; false when there is none.</summary>
    protected abstract bool TakeRecord(Gs.ReConnectInfo round);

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

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = false;
        Hub.Meter.btnCoinIntro.Interactable = false;
        Hub.Map.PutAway();
    }

    private IEnumerator<Wait> GoOnFree()
    {
        bool comesFromOutside = Data.currentGameType != Gs.EnumGameType.GameFree;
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

    public override void SetRecover()
    {
        base.SetRecover();
        Hub.Map.btnMapIntro.Interactable = false;
        FollowRecovered(Hub.RoundBet);
    }

    protected virtual void FollowRecovered(decimal bet) => CheckCoinHintShow(bet, true);
}
