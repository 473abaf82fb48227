namespace Kavora.Games.G021;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G021_Network(Node node, G021_GameManager hub) : FeatureNetwork(node)
{
    protected override G021_GameManager Hub => hub;

    /// <summary>The win of a free game is that of both sets.</summary>
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree)
        {
            hub.Data.decWinNum += ServerNumber.Decimal(response.ScreenChildList.List[0].CurrentWin);
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => hub.gameData.Take(response.G021ExtraInfo);

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameBase:
                hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
            case Gs.EnumGameType.GameUltimate:
                hub.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree:
                hub.winSymbolAniSystemFree.Lower.SetResults(response.CurrReelScreenTable);
                hub.winSymbolAniSystemFree.Upper.SetResults(response.ScreenChildList.List[0].CurrReelScreenTable);
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => hub.gameData.Take(response.G021ExtraInfo);

    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        screen.FocusInMiddle(G021_GameManager.Scatter, G021_GameManager.Rows, G021_WinSymbolSystem.FirstVisibleFace);
}
