namespace Kavora.Games.G004;

/// <summary>Takes the replies apart, and sends the bank that the player has chosen.</summary>
public sealed class G004_Network(Node node) : FeatureNetwork(node)
{
    private const int ShakesInFive = 2;

    /// <summary>A reply has told what the chosen bank holds.</summary>
    public Action? SpinSelectBankReceiveAction;

    /// <summary>Sends a page of the map and a bank on it.</summary>
    public static Action<int, int> SendSpinRequest_MoneyBankTs { get; set; } = (step, place) =>
        G004_GameManager.Instance.gameNetwork.SendStep(request => request.TessivarInput = new Gs.TessivarInput { MapStep = step, Pos = place });

    protected override G004_GameManager Hub => (G004_GameManager)slotGameManager;

    public void SendSpinRequest_MoneyBank(int step, int pos) => SendSpinRequest_MoneyBankTs(step, pos);

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.TakeCollected(response.TessivarExtraInfo);

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame != Gs.EnumGameType.GameBase)
        {
            return;
        }

        var reels = Hub.reelMgr;
        reels.SetResults(response.CurrReelScreenTable);
        reels.InitReelCoinData();
        foreach (var coin in response.ProgressWinTable?.Points ?? [])
        {
            reels.m_vecReel[coin.X].coinOpenArray![coin.Y] = true;
        }

        Hub.bBigWinShake = response.BigWinType != Gs.EnumBigWinType.BigwinNone && World.Random.Range(0, 5) < ShakesInFive;
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        base.TakeRecord(response);
        Hub.pickGame.enableToSendSpin |= response.CurrGame == Gs.EnumGameType.GamePick;
        if (response is { CurrGame: Gs.EnumGameType.GameSuperfree, TessivarExtraInfo: not null })
        {
            SpinSelectBankReceiveAction?.Invoke();
        }
    }

    /// <summary>Two acorn wheels on the first and the third reel hold the last one back.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        screen.Screens.Where((_, reel) => reel is 0 or 2).SelectMany(Hub.winSymbolAniSystem.Visible)
            .Count(symbol => symbol.Id == G004_SlotMainGame.Scatter) >= 2 ? Hub.reelMgr.Count - 1 : -1;
}
