namespace Kavora.Games.G026;

/// <summary>Turns the columns of a reply into results for reels of the full height, and announces a growth.</summary>
public sealed class G026_Network(Node node, G026_SlotMainGame game) : FeatureNetwork(node)
{
    protected override G026_GameManager Hub => game.g026_GameManager;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.G026ExtraInfo);

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G026_SlotMainGame.Scatter, 2, Hub.frame.ClosedRows, G026_Reel.Hidden);

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        var columns = response.CurrReelScreenTable.Screens;
        int grows = G026_Reel.RowsOf(columns[1]) - G026_Reel.RowsOf(columns[0]);
        foreach (var (reel, column) in columns.Index())
        {
            Hub.reelMgr.SetReelResultSymbol(reel, G026_Reel.Filled((reel == 0 && grows > 0 ? response.CurrReelScreenInitTable.Screens[0] : column).Symbols));
        }

        // Wins count their rows from the top of their column, the view from the top of the full height.
        foreach (var cell in response.WinTables.Append(response.AllWinTable).SelectMany(win => win?.Points ?? []))
        {
            cell.Y += G026_Reel.MostRows - G026_Reel.RowsOf(columns[cell.X]);
        }

        if (grows > 0)
        {
            Hub.reelFaceTransfrom.Announce(grows, ForecastProbability(G026_GameData.WIN_FORECAST_PERCENTAGE));
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.G026ExtraInfo);

    private bool ForecastProbability(int rPercentage) => World.Random.Range(1, 100) <= rPercentage;
}
