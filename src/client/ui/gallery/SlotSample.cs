/*
 * Builds a fixed picture of a slot machine entirely in its constructor: scenery, reels with set
 * symbols, side pieces, jackpots and the two bars. The kits create the parts under the given node
 * and return handles, through which the constructor then writes sample values. No method here
 * changes them afterwards.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>A machine standing still, to be held beside the look's own picture.</summary>
public sealed class SlotSample : Component
{
    /// <summary>
    /// The outer index is the reel, the inner one the row. Each reel lists five symbols to match
    /// the Rows + 2 faces asked of ReelKit, and the five reels match its reel count.
    /// </summary>
    private static readonly int[][] Symbols = [[8, 6, 1, 0, 4], [2, 2, 8, 4, 4], [3, 5, 3, 9, 1], [5, 0, 2, 6, 7], [3, 7, 1, 10, 9]];

    public SlotSample(Node node)
        : base(node)
    {
        const int Rows = 3;
        node.Fill();
        var theme = new SlotTheme(World, "g001");
        SceneryKit.Scenery(node, theme, Rows);
        var reels = ReelKit.Reels(node, theme, 5, Rows, Rows + 2, true);
        for (int reel = 0; reel < Symbols.Length; reel++)
        {
            for (int row = 0; row < Symbols[reel].Length; row++)
            {
                // Only symbol 0 carries a caption: "450K" at reel 0, row 3, and "1.2M" at reel 3,
                // row 1.
                reels.Faces[reel][row].Show(Symbols[reel][row], Symbols[reel][row] == 0 ? reel == 0 ? "450K" : "1.2M" : "");
            }
        }

        int[] tokens = [0, 0, 3, 0, 0];
        for (int row = 0; row < tokens.Length; row++)
        {
            reels.JackpotFaces[row].ShowToken(tokens[row]);
        }

        var meter = StageKit.Meter(node, theme, "building-2", Rows);
        meter.Fill.Part = .618f;
        StageKit.Map(node, theme, Rows).Count.Text = "7 / 18";
        StageKit.Mascot(node, theme, "pig", Rows);
        StageKit.Chest(node, theme, Rows);
        var jackpots = JackpotKit.Jackpots(node);
        decimal[] amounts = [128_450_000, 9_875_200, 1_240_000, 310_500];
        for (int i = 0; i < amounts.Length; i++)
        {
            jackpots[i].Set(amounts[i]);
        }

        var top = TopBarKit.TopBar(node, theme, "PELLORAN VAULT");
        top.Coins.Set(12_345_678m);
        top.Level.Text = "48";
        top.Experience.Part = .64f;
        top.Experience.Text.Text = "64%";
        var bottom = BottomBarKit.BottomBar(node, theme);
        bottom.Bet.Set(150_000m);
        bottom.Win.Set(375_000m);
    }
}
