using System.Numerics;

namespace Kavora.Client;

public partial class BroadcastManager
{
    private const int Order = 440;

    public BroadcastManager(Node canvas)
        : base(canvas)
    {
        canvas.Order = Order;
        canvas.Touchable = false;
        (fix_X_Landscape, fix_Y_Landscape) = ((int)BarNotices.Wide.X, (int)BarNotices.Wide.Y);
        (fix_X_Portrait, fix_Y_Portrait) = ((int)BarNotices.Upright.X, (int)BarNotices.Upright.Y);
        fixRect = new Node(canvas, "place") { Window = WindowFit.Top };
        canvas.OnForm(upright => (upright ? SetPortrait : (Action)SetLandscape)());
        var window = BarNotices.Plate(fixRect);
        broadcastWindow = window;
        visiblePos = window.X;
        invisiblePos = window.X += 960;
        presetHeadImg = World.Art[Avatars.Plain];
        headImage = RowKit.Avatar(window, Avatars.Plain, 3, 1, 53);

        // A long name takes two lines before it becomes smaller.
        playerName = window.Paragraph("", 62, 2, 118, 50, new TextLook(23, Edge: 4.5f));
        (playerName.AlignY, playerName.LineSpacing) = (AlignY.Middle, -5);
        prizeType = BarNotices.Word(window, 184, 196);
        gameName = BarNotices.Value(window, 184, 196);
        gameName.Look = gameName.Look with { Size = 21 };
        winValue = window.Text("", 476, 27, new TextLook(32, Face.Gold, 6), fit: 172);
    }

    /// <summary>The lobby has its coins where a machine has its title, so there the banner stands below the bar.</summary>
    private void Lower(bool isLowered) => broadcastWindow.Shift = new Vector2(0, isLowered ? -76 : 0);
}
