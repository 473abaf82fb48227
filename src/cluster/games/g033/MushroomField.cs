namespace Kavora.Cluster.G033;

/// <summary>The pick bonus. Its course is drawn before the first pick, because clients show a find before they ask for it.</summary>
internal sealed class MushroomField
{
    private const int Skull = 14;
    private const int LevelUp = 15;
    private const int Butterfly = 16;
    private const int LastSkull = 2;
    private const int NoPick = -1;

    /// <summary>The coins of each rung.</summary>
    public List<decimal> Rungs { get; set; } = [];

    /// <summary>What is found under the mushrooms, in the order of the picks; what is never reached follows.</summary>
    public List<Find> Finds { get; set; } = [];

    /// <summary>How many picks the bonus lasts.</summary>
    public int Length { get; set; }

    /// <summary>The mushrooms that were picked; null before the opening request.</summary>
    public List<int>? Picks { get; set; }

    internal bool IsOver => Picks?.Count == Length;

    /// <summary>What the butterflies have won so far, and at the end the marker's rung besides.</summary>
    internal decimal Win => Found.Where(find => find.Symbol == Butterfly).Sum(find => Rungs[find.Rung]) + (IsOver ? Rungs[Marker] : 0);

    private IEnumerable<Find> Found => Finds.Take(Picks?.Count ?? 0);

    private int Marker => Found.LastOrDefault(find => find.Symbol == LevelUp)?.Rung ?? 0;

    public static MushroomField Draw(Draws draws, LadderRow ladder, decimal bet)
    {
        var field = new MushroomField { Rungs = [.. ladder.Odds.Select(odds => Coins.Times(bet, odds))] };
        int[] left = [ladder.Skulls, ladder.LevelUps, ladder.Butterflies];
        var won = new HashSet<int>();
        int marker = 0;
        while (left.Sum() > 0)
        {
            bool goesOn = ladder.Skulls - left[0] < LastSkull && marker < field.Rungs.Count - 1;
            int symbol = Skull + draws.Weighted("find", left);
            left[symbol - Skull]--;
            field.Length += goesOn ? 1 : 0;
            field.Finds.Add(new Find(symbol, !goesOn || symbol == Skull ? marker : symbol == LevelUp ? Climb() : Land()));
        }

        return field;

        int Climb() => won.Contains(++marker) ? Climb() : marker;

        // The top rung has no weight, so the marker can always get there.
        int Land()
        {
            int rung = draws.Weighted("rung", [.. ladder.Weights.Select((weight, i) => i == marker || won.Contains(i) ? 0 : weight)]);
            won.Add(rung);
            return rung;
        }
    }

    /// <summary>The first request only opens the field. A later one that names no new mushroom takes the first that is left.</summary>
    public void Pick(IEnumerable<int> asked)
    {
        if (Picks is null)
        {
            Picks = [];
            return;
        }

        var free = Enumerable.Range(0, Finds.Count).Except(Picks).ToList();
        Picks.AddRange(asked.Intersect(free).DefaultIfEmpty(free[0]).Take(Length - Picks.Count).ToList());
    }

    public Gs.Wheel ToWheel() => new() { GridList = { Rungs.Select((_, rung) => new Gs.WheelGrid { PrizeList = { PrizeOf(rung) } }) } };

    public Gs.G033WheelStepInfo? ToMessage() => Picks is null ? null : new()
    {
        Step = new Gs.G033StepInfo { PrizeList = { Rungs.Select((_, rung) => PrizeOf(rung)) } },
        NowIdx = Marker,
        NowPrize = PrizeOf(Marker),
        DeadCount = Found.Count(find => find.Symbol == Skull),
        GetPrizeList = { Finds.Select(find => find.Symbol == Butterfly ? PrizeOf(find.Rung) : new() { CollectSymbol = new() { SymbolID = find.Symbol } }) },
        ClientClickedPosList = { Picks.DefaultIfEmpty(NoPick) },
    };

    private Gs.Prize PrizeOf(int rung) => new() { Coins = new Gs.PrizeCoins { Coin = Coins.Text(Rungs[rung]) } };
}
