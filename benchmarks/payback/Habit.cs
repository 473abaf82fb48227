namespace Kavora.Benchmarks;

/// <summary>How a player bets, and what a machine may pay him back, in percent of his bets.</summary>
internal sealed record Habit(string Name, Bet Usual, Bet NearlyFull, double Least, double Most)
{
    /// <summary>In percentage points.</summary>
    private const double MostNoise = 1;

    /// <summary>So many times the noise lies between a share and its limit when there is no doubt left, though it is looked at again and again.</summary>
    private const double Certain = 1.5;

    private const long LeastRounds = 300_000;

    /// <summary>Rare great wins must have had their chance where the share itself is asked for.</summary>
    private const long LeastRoundsOfShare = 1_000_000;

    /// <summary>In the order of the table's columns. Whoever changes his bet does so while a meter, card or row of lamps is nearly full.</summary>
    public static readonly Habit[] All =
    [
        new("highest bet", Bet.Highest, Bet.Highest, 92, 97) { IsMeasured = true },
        new("lowest bet", Bet.Lowest, Bet.Lowest, 85, 97),
        new("raises", Bet.Feature, Bet.Highest, 0, 100),
        new("lowers", Bet.Highest, Bet.Feature, 0, 100),
    ];

    /// <summary>The share itself is asked for, not only whether it keeps within its limits.</summary>
    public bool IsMeasured { get; private init; }

    public bool Allows(double share) => share >= Least && share <= Most;

    public bool IsSettled(Tally tally)
    {
        if (tally.Rounds < (IsMeasured ? LeastRoundsOfShare : LeastRounds))
        {
            return false;
        }

        double toLimit = Math.Min(Math.Abs(tally.PayBack - Least), Math.Abs(tally.PayBack - Most));
        return tally.Noise <= MostNoise || (!IsMeasured && toLimit >= Certain * tally.Noise);
    }
}
