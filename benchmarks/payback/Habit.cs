namespace Kavora.Benchmarks;

/// <summary>How a player bets, and what a machine may pay him back, in percent of his bets.</summary>
/// <param name="MostNoise">How well the share has to be known, in percentage points, where it is far from its limits.</param>
internal sealed record Habit(string Name, Bet Usual, Bet NearlyFull, double Least, double Most, double MostNoise)
{
    /// <summary>How well the pay-back has to be known beside a limit, in percentage points.</summary>
    private const double LeastNoise = 1;

    /// <summary>A limit is far when it lies so many times the noise away; then no doubt is left, though players are looked at again and again.</summary>
    private const double Far = 1.5;

    /// <summary>A machine is played so often at least: rare great wins must have had their chance.</summary>
    private const long LeastRounds = 500_000;

    /// <summary>In the order of the table's columns. Whoever changes his bet does so while a meter, card or row of lamps is nearly full.</summary>
    public static readonly Habit[] All =
    [
        new("highest bet", Bet.Highest, Bet.Highest, 92, 97, MostNoise: 1),
        new("lowest bet", Bet.Lowest, Bet.Lowest, 85, 97, MostNoise: 3),
        new("raises", Bet.Feature, Bet.Highest, 0, 100, MostNoise: 3),
        new("lowers", Bet.Highest, Bet.Feature, 0, 100, MostNoise: 3),
    ];

    /// <summary>Tournaments would fix the bet.</summary>
    public static Habit OutOfTournaments => All[1];

    /// <summary>Bets what opens all meters.</summary>
    public static Habit Explorer { get; } = new("explores", Bet.Feature, Bet.Feature, 0, 100, MostNoise: 3);

    public bool PlaysCups => Usual == Bet.Highest || this == Explorer;

    public bool Allows(double share) => share >= Least && share <= Most;

    public bool IsSettled(Tally tally) => tally.Rounds >= LeastRounds
        && ((tally.Noise <= LeastNoise && !IsInDoubt(tally)) || (tally.Noise <= MostNoise && ToLimit(tally) >= Far * tally.Noise));

    /// <summary>The true share may lie on the other side of a limit.</summary>
    public bool IsInDoubt(Tally tally) => ToLimit(tally) < tally.Noise;

    private double ToLimit(Tally tally) => Math.Min(Math.Abs(tally.PayBack - Least), Math.Abs(tally.PayBack - Most));
}
