namespace Kavora.Cluster.G020;

/// <summary>Free games of one grade with the gifts that come before them.</summary>
internal sealed class FreeRun
{
    public Gs.EnumGameType Grade { get; set; }

    /// <summary>The free games were won with a bet that lights the meter.</summary>
    public bool Counts { get; set; }

    public FreeRounds Rounds { get; set; } = new();

    /// <summary>The symbols in the gifts, in the order in which they are found.</summary>
    public List<int> Removed { get; set; } = [];

    /// <summary>The gifts that the player has opened.</summary>
    public List<int> Opened { get; set; } = [];

    /// <summary>Cells with a wild, counted reel by reel from the top.</summary>
    public List<int> Wilds { get; set; } = [];

    /// <summary>Takes all gifts that were opened so far. A request that names none opens the next one.</summary>
    public void Open(Gs.G020NextDeSymbolInput? input)
    {
        List<int> all = input is null ? [.. Opened, Enumerable.Range(0, Removed.Count).Except(Opened).First()] : [.. input.ClientClickedPosList];
        if (all.Count <= Opened.Count || !all.Take(Opened.Count).SequenceEqual(Opened) || all.Intersect(Enumerable.Range(0, Removed.Count)).Count() < all.Count)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"The gifts {string.Join(", ", all)} cannot be opened.");
        }

        Opened = all;
    }
}
