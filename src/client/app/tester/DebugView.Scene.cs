/*
 * Builds the testers' window in code, in an upright and a wide layout. The constructor dims the
 * background, lays out the panel from the top buttons down to the speed row, and fills the button,
 * label and content fields that OnCreated and SetDebugText use. The log text sits in a content
 * node that scrolls inside a masked window.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class DebugView
{
    private const float ButtonWidth = 250;

    public DebugView(Node node, bool upright)
        : base(node)
    {
        // Centred across a width of 720 or 1280: the upright panel starts at x 20, the wide one at
        // 90.
        var size = upright ? new Vector2(680, 1000) : new Vector2(1100, 560);
        PanelKit.Dim(Node);
        var panel = Node.Box("panel", (upright ? 720 - size.X : 1280 - size.X) / 2, 90, size.X, size.Y);
        panel.Bar("kit/row-dark", 0, 0, size.X, size.Y);
        checkMaskDebugLogButton = Choice(panel, "POPUPS", 0, upright);
        checkLocalizedObjectPrefabButton = Choice(panel, "TEXTS", 1, upright);
        uploadLogButton = Choice(panel, "UPLOAD LOG", 2, upright);
        closeButton = PanelKit.Close(panel);
        Speed(panel.Box("speed", 24, size.Y - 80, size.X - 48, 56));
        _ = new DebugVersion(panel.Text(World.Device.AppVersion, size.X - 24, size.Y - 100, Looks.Small, Align.Right).Node);
        // The window ends 14 above the speed row: upright it runs from 110 to 906 and the row
        // starts at 920.
        var window = panel.Box("window", 24, 110, size.X - 48, size.Y - 204);
        _ = new RectMask(window);
        contentRectTransform = window.Box("content", 0, 0, size.X - 48, size.Y - 204);
        debugLogText = contentRectTransform.Paragraph("", 8, 8, size.X - 64, size.Y, Looks.Small);
        debugLogText.FitWidth = 0;
        _ = new ScrollArea(window, contentRectTransform, horizontal: false, vertical: true);
    }

    private static void Speed(Node row)
    {
        var player = new MiniPlayer(row);
        (string Word, Action Press)[] buttons =
            [("SLOWER", player.PressSpeedDown), ("FASTER", player.PressSpeedUp), ("HOLD", player.PressSpeedPause), ("NORMAL", player.PressSpeedReset)];
        for (int i = 0; i < buttons.Length; i++)
        {
            // Four buttons at steps of 160 end at 630, which just fits the upright row of 632, so
            // a fifth or a wider one needs a new layout.
            ButtonKit.Long(row, Tone.Gold, buttons[i].Word, 160 * i, 0, 150, 56, buttons[i].Press);
        }
    }

    private static Button Choice(Node panel, string text, int place, bool upright)
    {
        // Three buttons must fit side by side: upright they are 180 wide and the last ends at 592
        // of 680.
        float width = upright ? ButtonWidth * .72f : ButtonWidth;
        return ButtonKit.Long(panel, Tone.Purple, text, 24 + place * (width + 14), 24, width, 66, size: 24);
    }
}
