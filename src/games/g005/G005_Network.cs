/*
 * Sorts each spin reply by the game it belongs to: classic and respin results go to their own
 * managers, the rest to the main reels. For the main reels it also works out which scatters count,
 * and leaves the marks in the hub's listScatterSound and iScatterSoundCount, which the main game
 * reads as reels stop.
 */
namespace Kavora.Games.G005;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G005_Network(Node node, G005_GameManager hub) : FeatureNetwork(node)
{
    public G005_GameManager g005gm = hub;

    protected override G005_GameManager Hub => g005gm;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameClassic:
                Hub.classicSlotsManager.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameVoltaris:
                Hub.voltaris.SetResponseResult(response);
                break;
            default:
                Hub.reelMgr.SetResults(response.CurrReelScreenTable);
                MarkScatters(response.CurrReelScreenTable);
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        base.TakeRecord(response);
        // Replies of other games leave the wild's multiplier as it was.
        if (response.CurrGame == Gs.EnumGameType.GameSuperfree)
        {
            Hub.superFreeGame.superFgWildCtrl.iMultiNum = Hub.gameData.extraInfo.SfgWildOdds;
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    /// <summary>A scatter on the last reel counts only after an earlier one.</summary>
    private void MarkScatters(Gs.ReelScreenTable screens)
    {
        Hub.iScatterSoundCount = 0;
        // The length of listScatterSound decides how many reels are checked, so the reply needs at
        // least that many screens.
        int last = Hub.listScatterSound.Count - 1;
        for (int reel = 0; reel <= last; reel++)
        {
            // Skipping 2 and taking 3 leaves symbols 2, 3 and 4 of the reel.
            var visible = screens.Screens[reel].Symbols.Skip(G005_SlotMainGame.FirstVisibleFace).Take(G005_SlotMainGame.VisibleRows);
            // A reel adds at most one, however many scatters it shows. Scatters on reels 0 and 4
            // of five give 2; one on reel 4 alone gives 0.
            bool counts = visible.Any(symbol => symbol.Id == G005_SlotMainGame.Scatter) && (reel < last || Hub.iScatterSoundCount > 0);
            Hub.listScatterSound[reel] = counts;
            Hub.iScatterSoundCount += counts ? 1 : 0;
        }
    }

    protected override decimal TriggerPay(Gs.APISpinResponse response) => PayOfScatters(response);
}
