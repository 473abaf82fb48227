using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A line of the table: a machine with one of the choices that it offers. What is amiss stands in bold.</summary>
internal sealed class PayBackRow(House house, Machine machine, int choice)
{
    public const string Heading = """
        | machine | highest bet | lowest bet | raises | lowers | hits | spins between features | features under the bet |
        | --- | --- | --- | --- | --- | --- | --- | --- |
        """;

    private const double MostPoorFeatures = 5;
    private const int MostSpinsBetween = 60;

    /// <summary>One for each way to bet; a further choice is tried at the highest bet alone.</summary>
    public Gambler[] Gamblers { get; } = [.. Habit.All.Take(choice == 0 ? Habit.All.Length : 1).Select(habit => new Gambler(house, machine, habit, choice))];

    public Machine Machine => machine;

    public bool Holds => Gamblers.All(IsFair) && HasFullFeatures && HasEnoughFeatures;

    public Tally Highest => Gamblers[0].Tally;

    private bool HasFullFeatures => !Highest.HasEmptyFeatures && Highest.PoorFeatures <= MostPoorFeatures;

    private bool HasEnoughFeatures => Highest.SpinsBetweenFeatures <= MostSpinsBetween;

    public override string ToString()
    {
        string name = choice == 0 ? machine.Row.Name : $"{machine.Row.Name}, choice {choice + 1}";
        var shares = Gamblers.Select(gambler => Cell(Text($"{gambler.Tally.PayBack:0.0} ± {gambler.Tally.Noise:0.0}"), IsFair(gambler)))
            .Concat(Enumerable.Repeat("", Habit.All.Length - Gamblers.Length));
        string poor = Text($"{Highest.PoorFeatures:0.0}") + (Highest.HasEmptyFeatures ? ", some nothing" : "");
        return $"| {name} | {string.Join(" | ", shares)} | {Text($"{Highest.Hits:0}")} | {Cell(Text($"{Highest.SpinsBetweenFeatures}"), HasEnoughFeatures)} | {Cell(poor, HasFullFeatures)} |";
    }

    private static bool IsFair(Gambler gambler) => gambler.Habit.Allows(gambler.Tally.PayBack);

    private static string Cell(string text, bool holds) => holds ? text : $"**{text}**";

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
