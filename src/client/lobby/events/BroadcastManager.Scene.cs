using System.Numerics;

namespace Kavora.Client;

public partial class BroadcastManager
{
    private const int Order = 440;
    private const float Width = 520;

    public BroadcastManager(Node canvas)
        : base(canvas)
    {
        canvas.Order = Order;
        canvas.Touchable = false;
        var window = RowKit.Plate(canvas, 0, 0, Width, 112);
        window.AnchorMin = window.AnchorMax = Vector2.One;
        window.OnForm(upright => window.Y = upright ? -330 : -150);
        broadcastWindow = window;
        visiblePos = -Width / 2 + 16;
        invisiblePos = Width / 2 + 40;
        window.X = invisiblePos;
        presetHeadImg = World.Art["kit/owl"];
        headImage = RowKit.Avatar(window, "kit/owl", 14, 10, 88);
        playerName = window.Text("", 116, 30, Looks.Row with { Size = 25, Face = Face.Gold }, Align.Left, 230);
        prizeType = window.Text("", 116, 60, Looks.Small with { Size = 19 }, Align.Left, 230);
        gameName = window.Text("", 116, 86, Looks.Small with { Size = 19 }, Align.Left, 230);
        winValue = window.Text("", 414, 56, Looks.Amount with { Size = 32 }, fit: 156);
    }
}
