/*
 * Builds a framed panel with title, centred text and close button, and the pair of buttons for it,
 * of which only the right one is returned to the caller.
 */
namespace Kavora.Client;

/// <summary>The common look of the steps that lead to a deletion.</summary>
internal static class AccountDeletePanels
{
    public static Node Panel(Node node, string title, string text, Action close)
    {
        var panel = PanelKit.Framed(node, "", 860, 520);
        panel.Child("title")!.Get<Label>()!.Says(title);
        var words = panel.Paragraph("", 60, 92, 740, 200, Looks.Row with { Size = 28 }, Align.Middle).Says(text);
        words.AlignY = AlignY.Middle;
        PanelKit.Close(panel, close);
        return panel;
    }

    public static Button Buttons(Node panel, string stay, Action onStay, string go, Action onGo)
    {
        // The pair sits centred in the width of 860: 70 + 340 = 410, a gap of 40, then 450 + 340 =
        // 790, which leaves 70.
        ButtonKit.Long(panel, Tone.Green, "", 70, 388, 340, 92, onStay, 34).Says(stay);
        return ButtonKit.Long(panel, Tone.Red, "", 450, 388, 340, 92, onGo, 34).Says(go);
    }
}
