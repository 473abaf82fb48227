namespace Kavora.Games.G003;

/// <summary>How the mole rejoices: signs hang close over its helmet, so it drums where other figures jump.</summary>
internal static class DrumRoll
{
    private const string Head = "head";
    private const string Drum = "drum";
    private const string Left = "stick-left";
    private const string Right = "stick-right";

    public static Clip[] Clips { get; } =
    [
        new(Mascot.Cheer, .8f, true,
            new Track(Right, Moves.Angle, (0, 0), (.12f, 130, Ease.In), (.3f, 20), (.52f, 130, Ease.In), (.8f, 0)),
            new Track(Left, Moves.Angle, (0, 0), (.14f, 85), (.32f, 0, Ease.In), (.52f, 85), (.72f, 0, Ease.In), (.8f, 0)),
            new Track(Drum, Moves.ScaleY, (.1f, 1), (.14f, .95f), (.22f, 1), (.3f, 1), (.34f, .95f), (.42f, 1), (.5f, 1), (.54f, .95f), (.62f, 1)),
            new Track(Head, Moves.Angle, (0, 0), (.2f, 7), (.6f, -7), (.8f, 0))),
        new(Mascot.Triumph, 1.2f, false,
            new Track(Right, Moves.Angle, (0, 0), (.1f, 130), (.2f, 105), (.3f, 130), (.4f, 105), (.5f, 130), (.9f, 0), (1.05f, 130), (1.2f, 0)),
            new Track(Left, Moves.Angle, (0, 0), (.1f, 25), (.2f, 0), (.3f, 25), (.4f, 0), (.5f, 25), (.6f, 0), (.9f, 90), (1.05f, 0, Ease.In)),
            new Track(Drum, Moves.ScaleY, (1, 1), (1.06f, .86f), (1.2f, 1, Ease.OutBack)),
            new Track(Head, Moves.Angle, (0, 0), (.3f, 8), (.6f, -8), (.9f, 0))),
    ];
}
