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

    /// <summary>Puts a saved screen on the reels: that of the free games, or the base game's.</summary>
    public abstract void SetReelFace(bool bFree);

    protected override void StartFresh()
    {
        base.StartFresh();
        CheckCoinHintShow(Bar.GetCurrentBet(), true);
        SetReelFace(false);
        PlayMusic();
    }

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
