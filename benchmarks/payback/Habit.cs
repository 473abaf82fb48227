namespace Kavora.Benchmarks;

/// <summary>How a player bets, and what a machine may pay him back, in percent of his bets.</summary>
internal sealed record Habit(string Name, Bet Usual, Bet NearlyFull, double Least, double Most)
{
    /// <summary>In the order of the table's columns. Whoever changes his bet does so while a meter, card or row of lamps is nearly full.</summary>
    public static readonly Habit[] All =
    [
        new("highest bet", Bet.Highest, Bet.Highest, 92, 97),
        new("lowest bet", Bet.Lowest, Bet.Lowest, 85, 97),
        new("raises", Bet.Feature, Bet.Highest, 0, 100),
        new("lowers", Bet.Highest, Bet.Feature, 0, 100),
    ];
}
