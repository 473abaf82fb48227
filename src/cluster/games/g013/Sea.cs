namespace Kavora.Cluster.G013;

/// <summary>The bubbles over the reels. They rise one row with each spin and burst once they have left the top row.</summary>
internal sealed class Sea
{
    public const int Columns = 5;
    public const int TopRow = 4;
    public const int Rows = 4;

    private const int LowestRow = TopRow + Rows - 1;
    private const int Tries = 2;

    public List<Bubble> Bubbles { get; set; } = [];

    public int LastNumber { get; set; }

    /// <summary>What a player finds at a bet that he has never played.</summary>
    public static Sea Untouched() => new()
    {
        Bubbles = [new(1, 0, TopRow + 1, 1, 2, .5m), new(2, 2, TopRow + 2, 2, 2, .3m), new(3, 4, TopRow + 1, 1, 3, 1)],
        LastNumber = 3,
    };

    /// <param name="draws">Chooses the new bubbles.</param>
    /// <param name="kinds">What can come.</param>
    /// <param name="game">Which of the kinds' weights count.</param>
    public void Rise(Draws draws, IReadOnlyList<BubbleRow> kinds, int game)
    {
        Bubbles = [.. Bubbles.Select(bubble => bubble with { Y = bubble.Y - 1 }).Where(bubble => bubble.Y + bubble.Size > TopRow)];
        for (int i = 0; i < Tries; i++)
        {
            Add(draws, kinds[draws.Weighted("bubble", [.. kinds.Select(kind => kind.Weights[game])])]);
        }
    }

    private void Add(Draws draws, BubbleRow kind)
    {
        int[] places = [.. Enumerable.Range(0, Columns - kind.Size + 1).Where(x => Enumerable.Range(x, kind.Size).All(IsFree))];
        if (kind.Size > 0 && places.Length > 0)
        {
            decimal odds = kind.Odds is { } all ? all[draws.Number("value", all.Count)] : 0;
            Bubbles.Add(new Bubble(++LastNumber, places[draws.Number("column", places.Length)], LowestRow, kind.Size, kind.Image, odds));
        }
    }

    private bool IsFree(int column) => !Bubbles.Exists(bubble => bubble.Covers(column, LowestRow));
}
