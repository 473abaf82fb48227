/*
 * Puts together a whole slot screen from the kits and fills it with fixed values. The constructor
 * makes scenery, reels, the stage pieces, jackpots and both bars in turn, and Show puts the
 * symbols from the SlotFacts on the reels. Nothing spins or counts.
 */
namespace Kavora.Client;

/// <summary>A machine standing still, to be held beside the look's own picture.</summary>
public sealed class SlotSample : Component
{
    /// <summary>
    /// Extra faces on each reel, one before the visible rows and one after: 3 rows make 5 faces, of
    /// which 1 to 3 are seen.
    /// </summary>
    private const int Hidden = 2;

    private readonly SlotTheme _theme;

    public SlotSample(Node node, SlotFacts facts)
        : base(node)
    {
        node.Fill();
        int rows = facts.Rows;
        _theme = new SlotTheme(World, facts.Game);
        SceneryKit.Scenery(node, _theme, rows);
        var reels = ReelKit.Reels(node, _theme, facts.Symbols.Length, rows, rows + Hidden, facts.JackpotReel);
        Show(reels, facts);

        var meter = StageKit.Meter(node, _theme, facts.Goal, rows);
        meter.Fill.Part = .618f;
        StageKit.Map(node, _theme, rows).Count.Text = "7 / 18";
        StageKit.Mascot(node, _theme, facts.Mascot, rows);
        StageKit.Chest(node, _theme, rows);
        var jackpots = JackpotKit.Jackpots(node);
        decimal[] amounts = [128_450_000, 9_875_200, 1_240_000, 310_500];
        // Jackpots must give at least as many displays as there are amounts, in the same order,
        // from the largest.
        for (int i = 0; i < amounts.Length; i++)
        {
            jackpots[i].Set(amounts[i]);
        }

        var top = TopBarKit.TopBar(node, _theme, facts.Title);
        top.Coins.Set(12_345_678m);
        top.Level.Text = "48";
        top.Experience.Part = .64f;
        // The bar's text doesn't follow Part, so keep it in step with the .64 above.
        top.Experience.Text.Text = "64%";
        var bottom = BottomBarKit.BottomBar(node, _theme);
        bottom.Bet.Set(150_000m);
        bottom.Win.Set(375_000m);
    }

    private static void Show(ReelsView reels, SlotFacts facts)
    {
        for (int reel = 0; reel < facts.Symbols.Length; reel++)
        {
            for (int row = 0; row < facts.Rows; row++)
            {
                int symbol = facts.Symbols[reel][row];
                // Row 0 of the facts goes to face 1, past the hidden one. Only a symbol whose
                // plate has a width gets the value text; others get an empty one.
                reels.Faces[reel][row + 1].Show(symbol, reels.Symbols.Plates[symbol].W > 0 ? facts.Value : "");
            }
        }

        for (int row = 0; row < reels.JackpotFaces.Length; row++)
        {
            reels.JackpotFaces[row].ShowToken(row == 2 ? 3 : 0);
        }
    }
}
