namespace Kavora.Client;

/// <summary>The main game of a machine with a <see cref="Trail"/>: meter and map follow the bet and are pressed between rounds only.</summary>
public abstract class TrailMainGame(Node node) : StagedMainGame(node)
{
    protected override TrailHub Hub => (TrailHub)slotGameManager;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        Hub.mapManager.SetNowMapInfomation();
        Hub.Meter.btnCoinIntro.Interactable = Hub.Map.btnMapIntro.Interactable = true;
    }

    protected override void FollowBet()
    {
        base.FollowBet();
        Hub.Meter.Follow(Bar.GetCurrentBet(), false);
    }

    protected override void Open()
    {
        Hub.collectBar.ShowCount();
        Hub.mapManager.SetNowMapInfomation();
        base.Open();
        Hub.Meter.Follow(Hub.RoundBet, true);
        Hub.Meter.btnCoinIntro.Interactable = Hub.Map.btnMapIntro.Interactable = !Hub.bIsRecover;
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.Meter.btnCoinIntro.Interactable = false;
        Hub.Map.PutAway();
    }
}
