/*
 * Hands the screen of a reply to the reels of the game it names, and picks the reel to focus on. A
 * game without a case here gets nothing set.
 */
namespace Kavora.Games.G014;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G014_Network(Node node, G014_GameManager hub) : FeatureNetwork(node)
{
    protected override G014_GameManager Hub => hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameBase:
                hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
            case Gs.EnumGameType.GameFree:
                hub.freeGame.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameClassic:
                hub.classicSlotsManager.SetResponseResult(response);
                break;
            // The respin and the super game share one board, so both take the same path.
            case Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSuper:
                hub.voltarisWinSymbolGroup.SetResults(G014_VoltarisWinSymbolGroup.Of(response.CurrReelScreenTable));
                break;
        }
    }

    /// <summary>
    /// Without a current screen the answer is -1; otherwise the scatters are looked for in the
    /// screen passed in.
    /// </summary>
    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        Hub.Data.currentScreenTable is { Screens.Count: > 0 } ? screen.FocusInMiddle(G014_GameManager.Scatter, G014_GameManager.Rows) : -1;
}
