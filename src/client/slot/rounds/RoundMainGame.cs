using Kavora.Host;

namespace Kavora.Client;

/// <summary>The main game of a machine with free games, a meter and a map: what all of these do in the same way.</summary>
public abstract class RoundMainGame(Node node) : FreeMainGame(node)
{
    protected override RoundHub Hub => (RoundHub)slotGameManager;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        CheckCoinHintShowForCurrentBet();
        Hub.Meter.btnCoinIntro.Interactable = Hub.FeatureBets.Count > 0;
        Hub.Map.btnMapIntro.Interactable = true;
    }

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

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.Meter.btnCoinIntro.Interactable = false;
        Hub.Map.PutAway();
    }

    public override void SetRecover()
    {
        base.SetRecover();
        Hub.Map.btnMapIntro.Interactable = false;
        FollowRecovered(Hub.RoundBet);
    }

    protected virtual void FollowRecovered(decimal bet) => CheckCoinHintShow(bet, true);
}
