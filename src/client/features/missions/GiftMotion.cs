namespace Kavora.Client;

/// <summary>How a gift opens: its lid flies off and coins rise out of it.</summary>
internal static class GiftMotion
{
    private static readonly string[] Top = ["lid", "bow", "knot"];

    /// <summary>A gift in its movable parts, with coins behind it.</summary>
    public static Node Gift(Node on, float x, float y, float width)
    {
        var gift = on.Box("gift", x, y, width, width);
        gift.Picture("kit/coin-pile", width * .1f, -width * .06f, width * .8f).Node.Name = "coins";
        gift.Figure("kit/gift", 0, 0, width);
        return gift;
    }

    public static IEnumerable<Track> Opening(float at) =>
    [
        new Track("coins", Moves.Y, (at, -60), (at + .4f, 0)),
        new Track("coins", Moves.Alpha, (at, 0), (at + .15f, 1)),
        .. Top.Select(part => new Track(part, Moves.Y, (at, 0), (at + .4f, 160))),
        .. Top.Select(part => new Track(part, Moves.Alpha, (at + .15f, 1), (at + .5f, 0))),
        new Track("lid", Moves.Angle, (at, 0), (at + .5f, -40)),
    ];

    public static IEnumerable<Track> Closed() => [new Track("coins", Moves.Alpha, (0, 0))];

    public static IEnumerable<Track> Opened() => Top.Select(static part => new Track(part, Moves.Alpha, (0, 0)));
}
