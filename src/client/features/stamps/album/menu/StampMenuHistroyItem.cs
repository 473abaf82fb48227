/*
 * Builds and fills one row of the history list. The constructor lays out a plate with a small
 * stamp and three empty labels; DataInit then writes name, source and date from a server record
 * and hands the stamp to its StampItem.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>One stamp that was found: which, where and when.</summary>
public sealed class StampMenuHistroyItem : Component
{
    public StampItem m_StampItem;
    public Label m_Text1;
    public Label m_Text2;
    public Label m_Text3;

    public StampMenuHistroyItem(Node node)
        : base(node)
    {
        node.SizeDelta = new Vector2(840, 146);
        node.Pivot = new Vector2(.6f, .5f);
        RowKit.Plate(node, 0, 0, 840, 146);
        // Laid out in full size around the point 84, 72 and then shrunk: 168 by 202 at .62 shows
        // as about 104 by 125.
        var cell = node.Box("stamp", 84 - StampItem.Width / 2, 72 - StampItem.Height / 2, StampItem.Width, StampItem.Height);
        cell.Scale = new Vector2(.62f);
        m_StampItem = new StampItem(cell) { IsHistroy = true };
        m_Text1 = node.Text("", 168, 54, Looks.Row with { Size = 32 }, Align.Left, 390);
        m_Text2 = node.Text("", 168, 96, Looks.Small with { Size = 23 }, Align.Left, 390);
        m_Text3 = node.Text("", 812, 73, Looks.Small with { Size = 24 }, Align.Right, 280);
    }

    public static string QualityName(Ts.StampQuality type) => type switch
    {
        Ts.StampQuality.Common => "Common",
        Ts.StampQuality.Rare => "Rare",
        Ts.StampQuality.Lucky => "Lucky",
        _ => "",
    };

    public void DataInit(Ts.StampRecord data)
    {
        // A source that has no entry in the language texts is shown just as it was sent.
        m_Text2.Text = LanguageManager.ContainKey(data.Source) ? LanguageManager.GetText(data.Source) : data.Source;
        m_Text3.Text = StampKit.Date(data.Timestamp);
        var stamp = GameManager.Instance!.GetStampSystem().GetStamp(data.StampId);
        // An unknown stamp id leaves the name empty, and the null goes on to the StampItem.
        m_Text1.Text = stamp is null ? "" : LanguageManager.GetText(stamp.Name);
        m_StampItem.DataInit(stamp, 0);
    }
}
