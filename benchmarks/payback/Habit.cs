namespace Kavora.Benchmarks;

/// <summary>How a player bets and chooses, and what a machine has to pay him back, in percent.</summary>
/// <param name="Choice">Which of a machine's offers he takes, wherever it lets him choose.</param>
internal sealed record Habit(string Name, int Level, bool BetsHighest, double Least, int Choice = 0)
{
    public const double Most = 97;

    private static readonly Habit Highest = new("highest bet", Level: 120, BetsHighest: true, Least: 92);
    private static readonly Habit Lowest = new("lowest bet, meters shut", Level: 120, BetsHighest: false, Least: 85);

    public static IEnumerable<Habit> At(int choices) =>
    [
        .. choices == 1 ? [Highest] : Enumerable.Range(0, choices).Select(choice => Highest with { Name = $"{Highest.Name}, choice {choice + 1}", Choice = choice }),
        Lowest,
    ];
}
