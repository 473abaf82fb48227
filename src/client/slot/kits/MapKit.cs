/*
 * Builds the panel of a map and hands its pictures, marker and close button to a MapView, which
 * later swaps the pictures and moves the marker. Points and the dots between them take their
 * middles from the same function, once for each form of the screen, so the way stays joined to the
 * points in both.
 */
using System.Numerics;

namespace Kavora.Client;

public static class MapKit
{
    private const float PointSize = 74;
    private const float SpecialSize = 122;

    /// <summary>
    /// A way of points to and fro over a panel. Special points have pictures of their own, before and after they are reached.
    /// </summary>
    public static MapView Map(Node screen, SlotTheme theme, string title, int points, string marker, IReadOnlyDictionary<int, (string Before, string After)> specials)
    {
        var panel = PanelKit.Framed(screen, title, 1120, 610, new(696, 1042), owl: false);
        var art = theme.World.Art;
        for (int i = 1; i < points; i++)
        {
            AddWay(panel, i, points);
        }

        var images = new Image[points];
        var before = new Picture[points];
        var after = new Picture[points];
        for (int i = 0; i < points; i++)
        {
            // Keys of specials count from 0, while the nodes' names count from 1.
            bool special = specials.TryGetValue(i, out var names);
            float size = special ? SpecialSize : PointSize;
            before[i] = special ? art[theme.Own(names.Before)] : art["slot-kit/map-point"];
            after[i] = special ? art[theme.Own(names.After)] : art["slot-kit/map-point-reached"];
            var node = panel.Box("point" + (i + 1), 0, 0, size, size);
            images[i] = new FittedImage(node, before[i]);
            node.Stands(Around(PlaceOf(i, points, false), size, special), Around(PlaceOf(i, points, true), size, special));
        }

        // Its place of 0, 0 is provisional: MapView puts it on a point, or hides it while none is
        // reached.
        var figure = new FittedImage(panel.Box("marker", 0, 0, 88, 88), art[theme.Own(marker)]).Node;
        return new MapView(panel, images, before, after, figure, PanelKit.Close(panel));
    }

    /// <summary>To and fro from the upper left, with a little rise and fall.</summary>
    private static Vector2 PlaceOf(int point, int points, bool upright)
    {
        int inRow = upright ? 4 : 7;
        float width = upright ? 480 : 880;
        float height = upright ? 760 : 350;
        int rows = (points + inRow - 1) / inRow;
        int row = point / inRow;
        // Odd rows run backwards, so the last point of a row stands above the first of the next.
        // With 20 points in rows of 7, point 8 is in row 1 at column 5, thus at x 853 and y 148 +
        // 175 + 16 = 339.
        int column = row % 2 == 0 ? point % inRow : inRow - 1 - point % inRow;
        float x = (upright ? 108 : 120) + column * width / (inRow - 1);
        // A single row would divide zero by zero here, hence the case of its own.
        float y = 148 + (rows == 1 ? 0 : row * height / (rows - 1)) + (column % 2 == 0 ? 0 : 16);
        return new Vector2(x, y);
    }

    /// <summary>
    /// Turns a middle into an upper left corner; a special picture stands 20 higher.
    /// </summary>
    private static Place Around(Vector2 middle, float size, bool special) =>
        new(middle.X - size / 2, middle.Y - size / 2 - (special ? 20 : 0), size, size);

    private static void AddWay(Node panel, int to, int points)
    {
        const int Dots = 4;
        const float Size = 18;
        for (int i = 1; i <= Dots; i++)
        {
            // Gives .2, .4, .6 and .8, so no dot falls on a point's middle; the float keeps the
            // division from truncating to 0.
            float part = i / (Dots + 1f);
            var dot = panel.Picture("slot-kit/reel-light", 0, 0, Size);
            dot.Color = Color.Hex(0xFFC93C);
            dot.Node.OnForm(upright =>
            {
                var middle = Vector2.Lerp(PlaceOf(to - 1, points, upright), PlaceOf(to, points, upright), part);
                dot.Node.At(middle.X - Size / 2, middle.Y - Size / 2, Size, Size);
            });
        }
    }
}
