/*
 * Draws each set of reels as a small grid of stones, scaled and placed by VillageSets.Pairs within
 * the node; Show clears the node first, so it can be called again for each new layout.
 */
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>A small picture of the reels that the free games will have.</summary>
public sealed class G011_MapReelPanel : Component
{
    private const float Cell = 40;
    private const float Border = 12;

    private readonly SlotTheme _theme;

    internal G011_MapReelPanel(Node node, SlotTheme theme)
        : base(node) => _theme = theme;

    internal void Show(FreeLayout layout)
    {
        Node.DestroyChildren();
        // Unscaled size of one set: 3 rows give 3 * 40 + 2 * 12 = 144 in height.
        var size = new Vector2(CellColumns.Columns, layout.Rows) * Cell + new Vector2(2 * Border);
        var grid = VillageSets.Pairs(new Place(0, 0, Node.SizeDelta.X, Node.SizeDelta.Y), size, layout.Sets);
        for (int i = 0; i < layout.Sets; i++)
        {
            // Goes from the middle to the corner: height 144 at scale .5 and middle 100 gives 100
            // - 36 = 64.
            var corner = grid.MiddleOf(i) - size * grid.Scale / 2;
            AddSet(BarKit.Field(Node, 0, 0, size.X, size.Y).Put(new Place(corner.X, corner.Y, size.X, size.Y, grid.Scale)), layout);
        }
    }

    private void AddSet(Node set, FreeLayout layout)
    {
        for (int reel = 0; reel < CellColumns.Columns; reel++)
        {
            float x = Border + reel * Cell;
            // One picture spans all rows, so the stones are skipped.
            if (layout.WildReels.Contains(reel))
            {
                set.Picture(_theme.Own("wild-reel"), x - 1, Border, Cell + 2, layout.Rows * Cell);
                continue;
            }

            for (int row = 0; row < layout.Rows; row++)
            {
                set.Picture(_theme.Own("stone"), x + 1, Border + row * Cell + 1, Cell - 2, Cell - 2);
            }
        }
    }
}
