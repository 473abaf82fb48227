/*
 * Lays out samples of the kits on one framed panel: a long button for each tone, a picture, an
 * amount, a title in two scripts and a text field. The constructor builds it all and zooms it in;
 * the buttons share OnClick, which counts into the amount.
 */
using Kavora.Host;

namespace Kavora.Client;

/// <summary>Every piece of the kits on one screen, for those who draw and build them.</summary>
public sealed class Gallery : Component
{
    private readonly Label _count;
    private int _clicks;

    public Gallery(Node node)
        : base(node)
    {
        var panel = PanelKit.Framed(Node, "GALLERY", 980, 580);
        PanelKit.Close(panel);
        var tones = Enum.GetValues<Tone>();
        for (int i = 0; i < tones.Length; i++)
        {
            // Steps of 220 leave a gap of 20 between buttons 200 wide; the fourth ends at 920 of
            // the panel's 980.
            ButtonKit.Long(panel, tones[i], tones[i].ToString().ToUpperInvariant(), 60 + 220 * i, 80, 200, 72, OnClick);
        }

        panel.Picture("kit/coin", 60, 190, 96);
        _count = panel.Text("0", 180, 238, Looks.Amount, Align.Left);
        panel.Text("恭喜中獎 BIG WIN 1,234,567", 490, 330, Looks.PanelTitle, fit: 860);
        var field = panel.Bar("kit/row-nineslice", 60, 400, 860, 80);
        field.Hit = true;
        var line = field.Node.TextInside("", Looks.Row, 24);
        line.Align = Align.Left;
        _ = new TextField(field.Node, line) { Hint = "Type here" };
        PanelKit.Zoom(Node);
    }

    private void OnClick() => _count.Set((decimal)++_clicks);
}
