namespace Kavora.Games.G025;

/// <summary>The moves that the mule has of his own.</summary>
internal static class G025_Miner
{
    public const string Blast = "TNT";
    public const string Leaves = "Transitions_01";
    public const string Returns = "Transitions_02";

    private const float Bang = G025_BoomReelAni.FuseTime;
    private const float Away = -520;

    public static readonly Clip[] Clips =
    [
        // He pricks up his ears and laughs, and his goggles hop.
        new(Mascot.Hint, 2, false,
            new Track("ears", Moves.ScaleY, (0, 1), (.2f, 1.3f, Ease.OutBack), (1.7f, 1.3f), (2, 1)),
            new Track("goggles", Moves.Y, (.2f, 0), (.4f, 16), (.6f, 0), (.8f, 16), (1, 0), (1.2f, 16), (1.4f, 0)),
            new Track("", Moves.ScaleY, (.2f, 1), (.4f, 1.1f), (.6f, .95f), (.8f, 1.1f), (1, .95f), (1.2f, 1.1f), (1.5f, 1)),
            new Track("", Moves.Angle, (0, 0), (.3f, -10), (1.6f, -10), (2, 0))),

        // He pulls his goggles down and ducks until the bang throws him up.
        new(Blast, Bang + 1, false,
            new Track("goggles", Moves.Y, (0, 0), (.3f, -38, Ease.OutBack), (Bang + .6f, -38), (Bang + 1, 0)),
            new Track("ears", Moves.ScaleY, (.2f, 1), (.5f, .5f), (Bang, .5f), (Bang + .1f, 1.4f), (Bang + 1, 1)),
            new Track("", Moves.ScaleY, (.2f, 1), (.5f, .8f), (Bang, .76f), (Bang + .1f, 1.2f), (Bang + .5f, .9f), (Bang + .8f, 1)),
            new Track("", Moves.Y, (Bang, 0), (Bang + .2f, 80, Ease.Out), (Bang + .5f, 0, Ease.In))),
        new(Leaves, 3, false,
            new Track("", Moves.ScaleY, (0, 1), (.15f, .8f), (.3f, 1.15f), (.7f, 1)),
            new Track("", Moves.X, (.15f, 0), (.8f, Away, Ease.In)),
            new Track("", Moves.Y, (.15f, 0), (.45f, 110, Ease.Out), (.8f, 0, Ease.In))),
        new(Returns, 1, false,
            new Track("", Moves.X, (0, Away), (.7f, 0, Ease.Out)),
            new Track("", Moves.Y, (0, 0), (.4f, 110, Ease.Out), (.7f, 0, Ease.In)),
            new Track("", Moves.ScaleY, (.65f, 1), (.78f, .8f), (1, 1, Ease.OutBack))),
    ];
}
