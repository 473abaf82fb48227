namespace Kavora.Games.G011;

/// <summary>Knows the machine's own record and which reels each game is played on, and sends the purchase of a house.</summary>
public sealed class G011_Network(Node node) : FeatureNetwork(node)
{
    private const int DiceForSuspense = 2;

    /// <summary>Takes the bet level, the page and the house; the last two count from 1.</summary>
    public static Action<int, int, int> SendSpinRequestForBuyHouseTs { get; set; } = SendWithSpin;

    public G011_GameManager g011gm => G011_GameManager.Instance;

    protected override GameHub Hub => g011gm;

    public void SendSpinRequestForBuyHouse(int iBetLevel, int iPageNum, int iItemNum) => SendSpinRequestForBuyHouseTs(iBetLevel, iPageNum, iItemNum);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            g011gm.gameData.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            g011gm.MainReels.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(G011_SlotMainGame.Scatter, DiceForSuspense, CellColumns.Rows);
            G011_SlotMainGame.Instance.CheckVoltarisObjTriggerShow();
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => g011gm.gameData.Take(response.G011ExtraInfo);

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree:
                g011gm.freeGame.SetFreeResponseResult(response);
                break;
            case Gs.EnumGameType.GameVoltaris:
                g011gm.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameBase:
                G011_SlotMainGame.Instance.SetBaseResponseResult(response);
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        g011gm.gameData.Take(response.G011ExtraInfo);
        g011gm.housePanel.SetFootMarkQueue(g011gm.gameData.Houses.PlayerOwnPoints);
    }

    /// <summary>A purchase is a spin that names the house.</summary>
    private static void SendWithSpin(int betLevel, int page, int house)
    {
        SlotTransport.NextInput = request => request.G011Input = new Gs.G011HouseGameInputInfo { TargetPage = page, OpenHouse = house };
        G011_GameManager.Instance.gameNetwork.SendSpinRequest(betLevel);
    }
}
