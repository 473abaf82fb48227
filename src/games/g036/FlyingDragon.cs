namespace Kavora.Games.G036;

/// <summary>The dragon, beating its wings.</summary>
internal static class FlyingDragon
{
    private static readonly ClipSet Flight = new("dragon", new Clip(
        "fly",
        .5f,
        true,
        new Track("", Moves.Y, (0, 0), (.25f, 8), (.5f, 0)),
        new Track("wing-front", Moves.Angle, (0, 8), (.25f, -30), (.5f, 8)),
        new Track("wing-back", Moves.Angle, (0, -22), (.25f, 12), (.5f, -22)),
        new Track("tail", Moves.Angle, (0, -6), (.25f, 8), (.5f, -6))));

    /// <summary>Adds a flying dragon round the middle of an object.</summary>
    public static void Add(Node on, SlotTheme theme, float size) =>
        _ = new Animator(on.Figure(theme.Own("dragon-flying"), -size / 2, -size * .4f, size), Flight, "fly");
}
