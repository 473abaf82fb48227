namespace Kavora.Games.G011;

/// <summary>Knows the machine's own record and which reels each game is played on, and sends the purchase of a house.</summary>
public sealed partial class G011_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Takes the bet level, the page and the house; the last two count from 1.</summary>
    public static Action<int, int, int> SendSpinRequestForBuyHouseTs { get; set; } = SendWithSpin;

    protected override G011_GameManager Hub => (G011_GameManager)base.Hub;

    public void SendSpinRequestForBuyHouse(int iBetLevel, int iPageNum, int iItemNum) => SendSpinRequestForBuyHouseTs(iBetLevel, iPageNum, iItemNum);

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree:
                Hub.freeGame.SetFreeResponseResult(response);
                break;
            case Gs.EnumGameType.GameVoltaris:
                Hub.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameBase:
                ((G011_SlotMainGame)FeatureMainGame.Of(Node)).SetBaseResponseResult(response);
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        base.TakeRecord(response);
        Hub.housePanel.SetFootMarkQueue(Hub.gameData.Houses.PlayerOwnPoints);
    }

    /// <summary>A purchase is a spin that names the house.</summary>
    private static void SendWithSpin(int betLevel, int page, int house)
    {
        SlotTransport.NextInput = request => request.G011Input = new Gs.G011HouseGameInputInfo { TargetPage = page, OpenHouse = house };
        G011_GameManager.Instance.gameNetwork.SendSpinRequest(betLevel);
    }
}
