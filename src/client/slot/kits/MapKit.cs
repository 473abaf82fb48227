using Kavora.Host;

namespace Kavora.Client;

public static class MapKit
{
    private const int InRow = 7;
    private const float PointSize = 74;
    private const float SpecialSize = 122;

    /// <summary>
    /// A way of points to and fro over a panel. Special points have pictures of their own, before and after they are reached.
    /// </summary>
    public static MapView Map(Node screen, SlotTheme theme, string title, int points, string marker, IReadOnlyDictionary<int, (string Before, string After)> specials)
    {
        var panel = PanelKit.Framed(screen, title, 1120, 610, owl: false);
        var art = theme.World.Art;
        int rows = (points + InRow - 1) / InRow;
        float step = 880f / (InRow - 1);
        float rise = rows == 1 ? 0 : 350f / (rows - 1);
        (float X, float Y) At(int index)
        {
            int row = index / InRow;
            int column = row % 2 == 0 ? index % InRow : InRow - 1 - index % InRow;
            return (120 + column * step, 148 + row * rise + (column % 2 == 0 ? 0 : 16));
        }

        for (int i = 1; i < points; i++)
        {
            Way(panel, At(i - 1), At(i));
        }

        var images = new Image[points];
        var before = new Picture[points];
        var after = new Picture[points];
        for (int i = 0; i < points; i++)
        {
            var (x, y) = At(i);
            bool special = specials.TryGetValue(i, out var names);
            float size = special ? SpecialSize : PointSize;
            before[i] = special ? art[theme.Own(names.Before)] : art["slot-kit/map-point"];
            after[i] = special ? art[theme.Own(names.After)] : art["slot-kit/map-point-reached"];
            images[i] = new FittedImage(panel.Box("point" + (i + 1), x - size / 2, y - size / 2 - (special ? 20 : 0), size, size), before[i]);
        }

        var figure = new FittedImage(panel.Box("marker", 0, 0, 88, 88), art[theme.Own(marker)]).Node;
        var view = new MapView(panel, images, before, after, figure, PanelKit.Close(panel));
        view.Reach(0);
        return view;
    }

    private static void Way(Node panel, (float X, float Y) from, (float X, float Y) to)
    {
        const int Dots = 4;
        for (int i = 1; i <= Dots; i++)
        {
            float part = i / (Dots + 1f);
            var dot = panel.Picture("slot-kit/reel-light", from.X + (to.X - from.X) * part - 9, from.Y + (to.Y - from.Y) * part - 9, 18);
            dot.Color = Color.Hex(0xFFC93C);
        }
    }
}
