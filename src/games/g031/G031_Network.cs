namespace Kavora.Games.G031;

/// <summary>Knows the machine's own record, which reels each game is played on, and what the coins of a paid spin add to its win.</summary>
public sealed class G031_Network(Node node) : FeatureNetwork(node)
{
    private const int SurgecoinsForFocus = 2;

    protected override G031_GameManager Hub => (G031_GameManager)slotGameManager;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.G031ExtraInfo);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame != Gs.EnumGameType.GameBase)
        {
            return;
        }

        Hub.mainGame.FocusReel = response.CurrReelScreenTable?.FocusAfter(StormSymbols.Surgecoin, SurgecoinsForFocus, G031_WinSymbolSystem.Rows) ?? -1;
        if (Hub.gameData.TriggerOf(Gs.EnumGameType.GameBase, response.NextGame) is { HitWinTable.Points.Count: > 0 } coins)
        {
            AddCoins(coins);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameVoltaris)
        {
            Hub.voltaris.SetResponseResult(response);
        }
        else
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.G031ExtraInfo);

    /// <summary>The coins are shown among all wins, and then as the first single one.</summary>
    private void AddCoins(Gs.WinSPGame coins)
    {
        var data = Hub.gameData;
        data.decWinNum += ServerNumber.Decimal(coins.HitWinCoins);
        data.vecWinFacePos.Insert(0, coins.HitWinTable);
        (data.winAllFacePos ??= new Gs.WinScreenTable()).Points.Add(coins.HitWinTable.Points);
    }
}
