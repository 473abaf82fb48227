namespace Kavora.Cluster;

/// <summary>Two outer reels, and between them one whose single symbol covers the three middle columns.</summary>
internal sealed class JoinedStrips
{
    private const int Nothing = -1;

    private readonly Strips _outer;
    private readonly Strips _joined;

    /// <param name="outer">Weights by symbol id.</param>
    /// <param name="joined">Weights for the middle reel, by symbol id.</param>
    public JoinedStrips(IEnumerable<int> outer, IEnumerable<int> joined, int rows, int hidden = 2)
    {
        _outer = new Strips([.. Enumerable.Repeat(outer.Select((weight, id) => (id, weight)).ToArray(), 2)], rows, hidden: hidden);
        _joined = new Strips([.. joined.Select((weight, id) => (id, weight))], 1, 1);
        Tapes.Tapes.Add([_outer.Tapes.Tapes[0], _joined.Tapes.Tapes[0], _outer.Tapes.Tapes[1]]);
    }

    public Gs.ReelTapeTable Tapes { get; } = new();

    /// <summary>The three reels from the left.</summary>
    public static Gs.ReelScreenTable Picture(Window outer, Window joined, bool withHidden = true)
    {
        var sides = outer.ToMessage(withHidden).Screens;
        return new Gs.ReelScreenTable { Screens = { sides[0], joined.ToMessage(withHidden).Screens[0], sides[1] } };
    }

    /// <summary>Five reels for finding wins: the large symbol counts once on each reel that it covers.</summary>
    public static Window Spread(Window outer, Window joined)
    {
        return new Window([Column(0), Middle(), Middle(), Middle(), Column(1)], 0, outer.Rows);

        int[] Middle() => [.. Enumerable.Range(0, outer.Rows).Select(row => row == 1 ? joined[0, 0] : Nothing)];

        int[] Column(int reel) => [.. Enumerable.Range(0, outer.Rows).Select(row => outer[reel, row])];
    }

    /// <summary>The draw "large" chooses the large symbol.</summary>
    public (Window Outer, Window Joined) Stop(Draws draws)
    {
        var (outer, joined) = (_outer.Stop(draws), _joined.Stop(draws));
        joined[0, 0] = draws.Forced("large") ?? joined[0, 0];
        return (outer, joined);
    }
}
