using System.Numerics;

namespace Kavora.Client;

/// <summary>The screen in two halves that meet over the middle of a gate. Each is cut to its own room and takes that along.</summary>
internal static class ScreenHalves
{
    private const float Beyond = ScreenForm.MostBeyond;

    private static readonly string[] Sides = ["left", "right"];

    /// <param name="middle">Where they meet, upright or wide.</param>
    /// <param name="fill">Is given the whole screen, of which one half will be seen.</param>
    /// <returns>The right one.</returns>
    public static Node Add(Node on, string name, Func<bool, float> middle, Action<Node> fill)
    {
        var half = on;
        for (int side = 0; side < 2; side++)
        {
            half = new Node(on, $"{Sides[side]}-{name}");
            _ = new RectMask(half);
            var whole = new Node(half, "whole");
            Stand(half, whole, side);
            fill(whole);
        }

        var rims = new Node(on, name + "-rims");
        rims.OnForm(isUpright => rims.Put(new Place(middle(isUpright), -Above(isUpright), 0, SizeOf(isUpright).Y + Above(isUpright) + Beyond)));
        _ = new HalfRims(rims, half);
        return half;

        void Stand(Node half, Node whole, int side) => half.OnForm(isUpright =>
        {
            var (room, size) = (Room(middle(isUpright), side, isUpright), SizeOf(isUpright));
            half.Put(room);
            whole.Put(new Place(-room.X, -room.Y, size.X, size.Y));
        });
    }

    /// <summary>Moves both halves against each other, as the points say it of the right one.</summary>
    public static IEnumerable<Track> Part(string name, params KeyPoint[] points) =>
    [
        new($"left-{name}", Moves.X, [.. points.Select(point => point with { Value = -point.Value })]),
        new($"right-{name}", Moves.X, points),
    ];

    /// <summary>How far both halves have to go in this window until nothing is seen of them.</summary>
    public static float Away(ScreenForm screen, float middle) => Math.Max(middle, screen.Size.X - middle) + screen.Beyond.X;

    private static Vector2 SizeOf(bool isUpright) => isUpright ? new Vector2(720, 1280) : new Vector2(1280, 720);

    /// <summary>The room that a half is cut to, which reaches as far as any window shows.</summary>
    private static Place Room(float middle, int side, bool isUpright)
    {
        var size = SizeOf(isUpright);
        float width = side == 0 ? middle : size.X - middle;
        return new Place(side == 0 ? -Beyond : middle, -Above(isUpright), width + Beyond, size.Y + Above(isUpright) + Beyond);
    }

    /// <summary>
    /// How far the halves reach above the form. Upright the machine stands at the window's foot, so a tall one shows all that is more above
    /// it.
    /// </summary>
    private static float Above(bool isUpright) => isUpright ? 2 * Beyond : Beyond;
}
