/*
 * Defines the mule's clips, which G025_SlotMainGame teaches to the mascot. Each constant is the
 * name under which its clip is found. Tracks move a named part of the figure, or the whole of it
 * where the name is empty.
 */
namespace Kavora.Games.G025;

/// <summary>The moves that the mule has of his own.</summary>
internal static class G025_Miner
{
    public const string Blast = "TNT";
    public const string Laughs = "laughs";
    public const string Leaves = "Transitions_01";
    public const string Returns = "Transitions_02";

    /// <summary>
    /// Tied to the fuse of the sticks, so the mule is thrown up just as the first one blows. The
    /// Blast clip runs one second longer, to 2.5, and his jump peaks at 1.7.
    /// </summary>
    private const float Bang = G025_BoomReelAni.FuseTime;
    /// <summary>
    /// Where Leaves ends and Returns begins, so he does not jump between the two. He is there at .8
    /// seconds of Leaves; the other 2.2 seconds hold no moves and keep him away.
    /// </summary>
    private const float Away = -520;

    public static readonly Clip[] Clips =
    [
        // His lamp swings.
        new(Laughs, 2, false,
            new Track("head", Moves.Y, (.2f, 0), (.4f, 8), (.6f, 0), (.8f, 8), (1, 0), (1.2f, 8), (1.4f, 0)),
            new Track("lamp", Moves.Angle, (.2f, 0), (.5f, 14), (.9f, -14), (1.3f, 10), (1.7f, -6), (2, 0)),
            new Track("", Moves.ScaleY, (.2f, 1), (.4f, 1.1f), (.6f, .95f), (.8f, 1.1f), (1, .95f), (1.2f, 1.1f), (1.5f, 1)),
            new Track("", Moves.Angle, (0, 0), (.3f, -10), (1.6f, -10), (2, 0))),

        // He ducks his head and shields himself until the bang throws him up.
        new(Blast, Bang + 1, false,
            new Track("head", Moves.Y, (.1f, 0), (.4f, -14, Ease.OutBack), (Bang, -14), (Bang + .1f, 10), (Bang + 1, 0)),
            new Track("arm-b", Moves.Angle, (.1f, 0), (.4f, 38, Ease.OutBack), (Bang, 38), (Bang + .2f, -20), (Bang + 1, 0)),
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
