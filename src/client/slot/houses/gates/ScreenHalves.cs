using System.Numerics;

namespace Kavora.Client;

/// <summary>The screen in two halves that meet over the middle of a gate. Each is cut to its own room and takes that along.</summary>
internal static class ScreenHalves
{
    private static readonly string[] Sides = ["left", "right"];

    /// <param name="fill">Is given the whole screen, of which one half will be seen.</param>
    /// <returns>The right one.</returns>
    public static Node Add(Node on, string name, House house, Action<Node> fill)
    {
        var half = on;
        for (int side = 0; side < 2; side++)
        {
            var (wide, upright) = (Room(house, side, isUpright: false), Room(house, side, isUpright: true));
            half = new Node(on, $"{Sides[side]}-{name}").Stands(wide, upright);
            _ = new RectMask(half);
            fill(new Node(half, "whole").Stands(new Place(-wide.X, -wide.Y, 1280, 720), new Place(-upright.X, -upright.Y, 720, 1280)));
        }

        const float Beyond = ScreenForm.MostBeyond;
        var (middle, middleUpright) = (house.Doorway(isUpright: false).CenterX, house.Doorway(isUpright: true).CenterX);
        var rims = new Node(on, name + "-rims").Stands(new Place(middle, -Beyond, 0, 720 + 2 * Beyond), new Place(middleUpright, -Beyond, 0, 1280 + 2 * Beyond));
        _ = new HalfRims(rims, half);
        return half;
    }

    /// <summary>Both move against each other, as the points say it of the right one.</summary>
    public static IEnumerable<Track> Part(string name, params KeyPoint[] points) =>
    [
        new($"left-{name}", Moves.X, [.. points.Select(point => point with { Value = -point.Value })]),
        new($"right-{name}", Moves.X, points),
    ];

    /// <summary>How far both have to go in this window until nothing is seen of them.</summary>
    public static float Away(House house)
    {
        var screen = house.World.Screen;
        float middle = house.Doorway(screen.Upright).CenterX;
        return Math.Max(middle, screen.Size.X - middle) + screen.Beyond.X;
    }

    /// <summary>It reaches as far as any window shows.</summary>
    private static Place Room(House house, int side, bool isUpright)
    {
        const float Beyond = ScreenForm.MostBeyond;
        var size = isUpright ? new Vector2(720, 1280) : new Vector2(1280, 720);
        float middle = house.Doorway(isUpright).CenterX;
        float width = side == 0 ? middle : size.X - middle;
        return new Place(side == 0 ? -Beyond : middle, -Beyond, width + Beyond, size.Y + 2 * Beyond);
    }
}
