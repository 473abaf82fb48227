namespace Kavora.Games.G035;

/// <summary>Knows the machine's own record and what each game is played on, and chooses between suspense and a forecast.</summary>
public sealed class G035_Network(Node node, G035_GameManager hub) : FeatureNetwork(node)
{
    private const int BIG_WIN_FORECAST = 30;

    protected override GameHub Hub => hub;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => hub.gameData.Take(response.G035ExtraInfo);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        bool isGreat = response.NextGame != Gs.EnumGameType.GameBase || response.BigWinType > Gs.EnumBigWinType.BigwinBig;
        if (response.CurrGame == Gs.EnumGameType.GameBase && isGreat && World.Random.Range(0, 100) <= BIG_WIN_FORECAST)
        {
            hub.slotMainGame.ShowForecast();
        }
        else if (response.CurrGame is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree)
        {
            hub.reelMgr.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(G035_GameManager.FEATURE_C1_ID, needed: 2, rows: 3);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameTitanex)
        {
            hub.slotSpecialGame.Board.SetResults(CoinGrid.Of(response.CurrReelScreenTable));
        }
        else
        {
            hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => hub.gameData.Take(response.G035ExtraInfo);
}
