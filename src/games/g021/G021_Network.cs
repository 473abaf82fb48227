namespace Kavora.Games.G021;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G021_Network(Node node, G021_GameManager hub, G021_SlotMainGame game) : RoundNetwork(node)
{
    private const int FocusReel = 3;

    protected override RoundHub Hub => hub;

    protected override RoundMainGame Game => game;

    /// <summary>The win of a free game is that of both sets.</summary>
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree)
        {
            hub.Data.decWinNum += ServerNumber.Decimal(response.ScreenChildList.List[0].CurrentWin);
        }

        bool mayComplete = response.CurrGame == Gs.EnumGameType.GameBase && HasScatter(response, 1) && HasScatter(response, 2);
        hub.reelMgr.m_iFocusReel = mayComplete ? FocusReel : -1;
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

    private static bool HasScatter(Gs.APISpinResponse response, int reel) => response.CurrReelScreenTable.Screens[reel].Symbols
        .Skip(G021_WinSymbolSystem.FirstVisibleFace)
        .Take(G021_GameManager.Rows)
        .Any(symbol => symbol.Id == G021_GameManager.Scatter);
}
