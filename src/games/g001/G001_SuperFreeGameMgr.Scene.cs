/*
 * Prepares a template for each mix of five or six reels with three or four rows, all of them
 * sharing one signs node. The feature's own node is placed directly after the main reels among the
 * screen's children.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_SuperFreeGameMgr
{
    /// <summary>The grown reels stand where the others do; their signs lie over what stands before them.</summary>
    public G001_SuperFreeGameMgr(SlotStage stage, G001_GameManager hub)
        : base(new Node(stage.Screen, "super-free") { SiblingIndex = stage.View.Node.SiblingIndex + 1 }.Fill())
    {
        (g001GameMgr, _mainReels) = (hub, stage.View.Node);
        _signs = new Node(stage.Screen, "super-free-signs").Fill();
        // Reels takes the reel count first, while the field and node names put the rows first:
        // Reels(5, 3) is "reels-3x5".
        goSuperFreePrefab3x5 = Reels(5, 3);
        goSuperFreePrefab3x6 = Reels(6, 3);
        goSuperFreePrefab4x5 = Reels(5, 4);
        goSuperFreePrefab4x6 = Reels(6, 4);

        Template<G001_SuperFreeGame> Reels(int reels, int rows) =>
            new(node => new G001_SuperFreeGame(node, _signs, stage.Theme, hub, reels, rows), FormattableString.Invariant($"reels-{rows}x{reels}"));
    }
}
