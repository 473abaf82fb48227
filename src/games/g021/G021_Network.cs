namespace Kavora.Games.G021;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G021_Network(Node node, G021_GameManager hub) : FeatureNetwork(node)
{
    /// <summary>What the visible symbols of a free game pay, on the three reels of the lower set.</summary>
    public List<Gs.ReelScreen> repFaceReelScreenBot { get; private set; } = [];

    public List<Gs.ReelScreen> repFaceReelScreenTop { get; private set; } = [];

    protected override G021_GameManager Hub => hub;

    /// <summary>The win of a free game is that of both sets.</summary>
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response is { CurrGame: Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree, CurrReelScreenTable.Screens.Count: > 0 })
        {
            var upper = response.ScreenChildList.List[0];
            repFaceReelScreenBot = ReelScreensToFaceReelScreens(response.CurrReelScreenScoreTable.Screens);
            repFaceReelScreenTop = ReelScreensToFaceReelScreens(upper.CurrReelScreenScoreTable.Screens);
            hub.Data.decWinNum += ServerNumber.Decimal(upper.CurrentWin);
        }
    }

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

    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        screen.FocusInMiddle(G021_GameManager.Scatter, G021_GameManager.Rows, G021_WinSymbolSystem.FirstVisibleFace);

    /// <summary>Of five columns the middle of the fourth stands for the large symbol.</summary>
    private static List<Gs.ReelScreen> ReelScreensToFaceReelScreens(IReadOnlyList<Gs.ReelScreen> screens) =>
        screens is [var first, _, _, var large, var last] ? [first, new() { Symbols = { large.Symbols[large.Symbols.Count / 2] } }, last] : [.. screens];
}
