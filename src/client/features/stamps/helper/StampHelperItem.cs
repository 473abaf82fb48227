/*
 * Stacks a slightly shrunken stamp over a line with its date; the constructor builds both once,
 * and DataInit fills them from one record.
 */
namespace Kavora.Client;

/// <summary>A stamp with the time at which it was found.</summary>
public sealed class StampHelperItem : Component
{
    private const float Scale = .9f;

    public StampItem m_StampItem;
    public Label m_Text;

    public StampHelperItem(Node node)
        : base(node)
    {
        // The cell keeps its full layout size and is only scaled, so the stamp's inner positions
        // need no change for this tile.
        node.Sized(StampItem.Width, 216);
        var cell = node.Box("stamp", 0, 0, StampItem.Width, StampItem.Height);
        cell.Scale = new System.Numerics.Vector2(Scale);
        m_StampItem = new StampItem(cell);
        m_Text = node.Text("", StampItem.Width / 2, 205, Looks.Small with { Size = 18 }, fit: StampItem.Width);
    }

    public void DataInit(Ts.StampRecord record)
    {
        m_StampItem.ShowRecord(record);
        m_Text.Text = StampKit.Date(record.Timestamp);
    }
}
