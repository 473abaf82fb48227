/*
 * Passes each spin reply's screens to the reel manager and picks the reel where suspense begins.
 */
using static Kavora.Games.G018.G018_GameData;

namespace Kavora.Games.G018;

/// <summary>Takes the replies apart. Where symbols change, the reels stop on the screen as it is before that.</summary>
public sealed class G018_Network(Node node) : FeatureNetwork(node)
{
    protected override G018_GameManager Hub => (G018_GameManager)base.Hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        // A missing extra info or action list gives null, which `== true` turns into false, so
        // such a reply counts as unchanged.
        bool changes = response.G018ExtraInfo?.ReelActionList?.List.Any(action => action.ReelActionBase?.Phase is 2 or 3) == true;
        Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        Hub.reelMgr.SetResults(changes ? response.CurrReelScreenInitTable : null);
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => true;

    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        // Base spins look for wagon wheels with a count of 2, other game types for campfires with
        // a count of 1.
        var (scatter, needed) = Hub.Data.currentGameType == Gs.EnumGameType.GameBase ? (WagonWheel, 2) : (Campfire, 1);
        return screen.FocusAfter(scatter, needed, G018_SlotMainGame.VisibleRows);
    }
}
