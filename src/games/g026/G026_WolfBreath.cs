/*
 * Counts down three seconds at a time and then draws at random what the wolf does: nothing
 * special, a sniff or a yawn. The clips are played by name, so the mascot must have been taught
 * Clips first, as G026_WolfControl does before it creates this component.
 */
namespace Kavora.Games.G026;

/// <summary>Chooses for each breath of the wolf whether he only breathes, or sniffs, or yawns.</summary>
public sealed class G026_WolfBreath(Node node, Mascot wolf) : Component(node)
{
    private const string Sniffs = "breath-1";
    private const string Yawns = "breath-2";
    /// <summary>
    /// Longer than both clips (1.6 and 2.4), so one has run out before the next draw.
    /// </summary>
    private const float Breath = 3;
    private const int INDEX_00 = 0;
    private const int INDEX_01 = 1;
    private const int INDEX_02 = 2;
    private const float PROBABILITY_00 = 7;
    private const float PROBABILITY_01 = 2.5f;
    private const float PROBABILITY_02 = .5f;

    private float _left = Breath;

    public static Clip[] Clips { get; } =
    [
        new(Sniffs, 1.6f, false,
            new Track("head", Moves.Angle, (0, 0), (.3f, -14), (.7f, -14), (1, 12), (1.4f, 12), (1.6f, 0)),
            new Track("head", Moves.ScaleY, (.3f, 1), (.4f, 1.05f), (.5f, 1), (.6f, 1.05f), (.7f, 1), (1, 1), (1.1f, 1.05f), (1.2f, 1))),
        new(Yawns, 2.4f, false,
            new Track("", Moves.ScaleY, (0, 1), (.8f, 1.1f), (1.5f, 1.1f), (1.9f, .94f), (2.4f, 1)),
            new Track("head", Moves.Angle, (0, 0), (.8f, -18), (1.5f, -18), (1.8f, 8), (2.4f, 0)),
            new Track("head", Moves.ScaleY, (.3f, 1), (.9f, 1.14f), (1.5f, 1.14f), (1.8f, 1))),
    ];

    /// <summary>One of three numbers; the last one takes what rounding leaves.</summary>
    public int RandomNumber(int a, float pa, int b, float pb, int c, float pc)
    {
        const int Whole = 100;
        int drawn = World.Random.Range(0, Whole);
        // Weights become shares of 100, rounded down. With 7, 2.5 and .5, draws below 70 give a,
        // 70 to 94 give b, and 95 up give c.
        int first = (int)(pa / (pa + pb + pc) * Whole);
        return drawn < first ? a : drawn < first + (int)(pb / (pa + pb + pc) * Whole) ? b : c;
    }

    protected override void OnFrame()
    {
        _left -= World.Delta;
        if (_left > 0)
        {
            return;
        }

        // Restarts whatever the draw brings, so a breath skipped below is not made up for.
        _left = Breath;
        int variant = RandomNumber(INDEX_00, PROBABILITY_00, INDEX_01, PROBABILITY_01, INDEX_02, PROBABILITY_02);
        // A wolf that is busy or hidden is left alone.
        if (variant != INDEX_00 && wolf is { IsCalm: true, Place.Visible: true })
        {
            wolf.Play(variant == INDEX_01 ? Sniffs : Yawns);
        }
    }
}
