/*
 * Draws one list row, a plate with a name on the left and coins on the right, whose texts stay
 * empty until Show gives it an index.
 */
using System.Globalization;

namespace Kavora.Client;

public sealed class GalleryRow : Component
{
    private readonly Label _name;
    private readonly Label _coins;

    public GalleryRow(Node node)
        : base(node)
    {
        var row = RowKit.Plate(node, 0, 2, 370, 54);
        _name = row.Text("", 20, 25, Looks.Row with { Size = 23, Edge = 4 }, Align.Left);
        _coins = row.Text("", 350, 25, Looks.Amount with { Size = 23, Edge = 4 }, Align.Right);
    }

    /// <summary>
    /// The index counts from 0: 999 gives "Row 1,000" and 1,250,000 coins.
    /// </summary>
    public void Show(int index)
    {
        _name.Text = "Row " + (index + 1).ToString("N0", CultureInfo.InvariantCulture);
        _coins.Set((index + 1) * 1250m);
    }
}
