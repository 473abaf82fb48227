/*
 * Lays out an event icon and its bubble: Build makes the picture, button, corner label and hint
 * and hands back the parts that the caller fills, and Line adds further centred text to the
 * bubble.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>An icon in the row of a machine's events, as high as the row, and the bubble that explains it.</summary>
internal static class EventIconKit
{
    public const float Size = 46;
    public const float Width = 340;

    /// <summary>The corner's label stands on the icon.</summary>
    public static (Node Box, Label Corner, CashBackInGameHint Hint) Build(Node icon, string picture, string about, float height, Action click)
    {
        icon.SizeDelta = new Vector2(Size);
        var face = icon.Picture(picture, 0, 0, Size);
        new RoundButton(icon, face).AddClick(click);
        icon.Name = about;
        var corner = icon.Text("", Size / 2, 38, Looks.Small, fit: Size + 6);
        float aside = icon.World.Screen.Upright ? -130 : 0;
        // On an upright screen the box moves 130 to the left, from -147 to -277. The turning point
        // moves back by as much, so it stays at 23, the middle of the icon.
        var box = new Node(icon, "hint") { Order = 20, Touchable = false }.At(Size / 2 - Width / 2 + aside, Size, Width, height + 16)
            .TurnAbout(Width / 2 - aside, 0);
        // The tip goes against the shift, so that it still points at the icon.
        TipKit.Bubble(box, "", Width / 2, 0, Width, height, true).Node.Parent!.Child("tip-point")!.X -= aside;
        Line(box, 42, 24).Says(about);
        var hint = new CashBackInGameHint(box)
        {
            easingScale = new EasingScale(box) { actType = GamePauseSystem.ActType.HighestLevel },
            easingTimer = new EasingTimer(box) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        return (box, corner, hint);
    }

    public static Label Line(Node box, float y, float size)
    {
        var line = box.Text("", Width / 2, y, new TextLook(size, Face.Plain, 0), fit: Width - 30);
        line.Color = Color.Hex(0x3B1560);
        return line;
    }
}
