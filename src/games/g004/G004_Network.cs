namespace Kavora.Games.G004;

/// <summary>Takes the replies apart, and sends the bank that the player has chosen.</summary>
public sealed class G004_Network(Node node) : SlotGameNetworkBase(node)
{
    private const int ShakesInFive = 2;

    /// <summary>Sends a page of the map and a bank on it.</summary>
    public static Action<int, int> SendSpinRequest_MoneyBankTs { get; set; } = (step, place) =>
    {
        SlotTransport.NextInput = request => request.TessivarInput = new Gs.TessivarInput { MapStep = step, Pos = place };
        Hub.gameNetwork.SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);
    };

    private static G004_GameManager Hub => G004_GameManager.Instance;

    public void SendSpinRequest_MoneyBank(int step, int pos) => SendSpinRequest_MoneyBankTs(step, pos);

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        Hub.gameData.TakeFeatureBets(response.PlayerUpdate);
        SetSpinResponseGameData(response);
        Hub.gameData.Take(response.TessivarExtraInfo);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            SetSpinResponse(response);
        }
        else if (response.CurrGame == Gs.EnumGameType.GamePick)
        {
            Hub.pickGame.enableToSendSpin = true;
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.TessivarExtraInfo);

    private void SetSpinResponse(Gs.APISpinResponse response)
    {
        var reels = Hub.reelMgr;
        reels.SetResults(response.CurrReelScreenTable);
        reels.InitReelCoinData();
        foreach (var coin in response.ProgressWinTable?.Points ?? [])
        {
            reels.m_vecReel[coin.X].coinOpenArray![coin.Y] = true;
        }

        // The third acorn wheel can only come on the last reel.
        int last = reels.Count - 1;
        reels.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(G004_SlotMainGame.Scatter, 2, G004_SlotMainGame.Rows) < 0 ? -1 : last;
        Hub.bBigWinShake = response.BigWinType != Gs.EnumBigWinType.BigwinNone && World.Random.Range(0, 5) < ShakesInFive;
    }
}
