namespace Kavora.Games.G023;

/// <summary>How the imp opens and closes each of his shows.</summary>
internal static class ImpMoves
{
    public const string REEL_WILD_START = "ReelWildStart";
    public const string REEL_WILD_END = "ReelWildEnd";
    public const string TRANSFORM_WILD_START = "TransformWildStart";
    public const string TRANSFORM_WILD_END = "TransformWildEnd";
    public const string RANDOM_WILD_START = "RandomWildStart";
    public const string RANDOM_WILD_END = "RandomWildEnd";

    public static Clip[] All { get; } =
    [
        // He whirls like his flames, and staggers afterwards.
        new(REEL_WILD_START, 1.8f, false,
            new Track("", Moves.ScaleX, (.2f, 1), (.5f, -1), (.75f, 1), (.95f, -1), (1.1f, 1), (1.25f, -1), (1.5f, 1)),
            new Track("", Moves.ScaleY, (0, 1), (.2f, .8f), (.6f, 1.15f), (1.5f, 1.15f), (1.8f, 1)),
            new Track("", Moves.Y, (.2f, 0), (1.3f, 60), (1.8f, 0, Ease.In))),
        new(REEL_WILD_END, 1.2f, false,
            new Track("", Moves.Angle, (0, 0), (.25f, 14), (.55f, -12), (.85f, 7), (1.2f, 0)),
            new Track("head", Moves.Angle, (0, 0), (.3f, -16), (.6f, 14), (.9f, -8), (1.2f, 0))),

        // He stretches up to call the lightning and trembles under it, then nods at his work.
        new(TRANSFORM_WILD_START, 1.5f, false,
            new Track("", Moves.ScaleY, (0, 1), (.2f, .85f), (.5f, 1.28f, Ease.Out), (1.1f, 1.24f), (1.5f, 1, Ease.OutBack)),
            new Track("", Moves.X, (.5f, 0), (.56f, 7), (.64f, -7), (.72f, 7), (.8f, -7), (.88f, 7), (1, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.5f, 35), (1.1f, 35), (1.5f, 0))),
        new(TRANSFORM_WILD_END, 1, false,
            new Track("head", Moves.Y, (0, 0), (.2f, -12), (.4f, 2), (.6f, -12), (1, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.2f, .92f), (.4f, 1), (.6f, .92f), (1, 1))),

        // He hops back and winds up; when all are thrown he shakes with laughter.
        new(RANDOM_WILD_START, .8f, false,
            new Track("", Moves.Y, (0, 0), (.15f, 30, Ease.Out), (.3f, 0, Ease.In)),
            new Track("", Moves.Angle, (.2f, 0), (.65f, 24), (.8f, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.2f, 30), (.4f, -30), (.6f, 30), (.8f, 0))),
        new(RANDOM_WILD_END, 1.1f, false,
            new Track("head", Moves.Angle, (0, 0), (.15f, 18), (.9f, 18), (1.1f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.15f, .9f), (.3f, 1.06f), (.45f, .9f), (.6f, 1.06f), (.75f, .9f), (1.1f, 1))),
    ];
}
