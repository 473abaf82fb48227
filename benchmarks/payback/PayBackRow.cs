using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A line of the table: a machine with one of the choices that it offers. What is amiss stands in bold.</summary>
internal sealed class PayBackRow
{
    public const string Heading = """
        | machine | highest bet | lowest bet | raises | lowers | hits | spins between features |
        | --- | --- | --- | --- | --- | --- | --- |
        """;

    private const int MostSpinsBetween = 60;

    private readonly string _name;

    public PayBackRow(House house, Machine machine, int choice)
    {
        Machine = machine;
        _name = choice == 0 ? machine.Row.Name : $"{machine.Row.Name}, choice {choice + 1}";
        Worth = new Worth(_name, machine.Row.Id);
        Gamblers = [.. Habit.All.Take(choice == 0 ? Habit.All.Length : 1).Select(habit => new Gambler(house, machine, habit, choice) { Onlooker = habit == Habit.All[0] ? Worth.See : null })];
    }

    /// <summary>A player for each way to bet; a further choice is tried at the highest bet alone.</summary>
    public Gambler[] Gamblers { get; }

    /// <summary>What the features pay at the highest bet.</summary>
    public Worth Worth { get; }

    public Machine Machine { get; }

    public bool Holds => Gamblers.All(IsFair) && HasEnoughFeatures;

    public Tally Highest => Gamblers[0].Tally;

    private bool HasEnoughFeatures => Highest.SpinsBetweenFeatures <= MostSpinsBetween;

    public override string ToString()
    {
        var shares = Gamblers.Select(gambler => Cell(Text($"{gambler.Tally.PayBack:0.0} ± {gambler.Tally.Noise:0.0}"), IsFair(gambler)))
            .Concat(Enumerable.Repeat("", Habit.All.Length - Gamblers.Length));
        return $"| {_name} | {string.Join(" | ", shares)} | {Text($"{Highest.Hits:0}")} | {Cell(Text($"{Highest.SpinsBetweenFeatures}"), HasEnoughFeatures)} |";
    }

    private static bool IsFair(Gambler gambler) => gambler.Habit.Allows(gambler.Tally.PayBack);

    private static string Cell(string text, bool holds) => holds ? text : $"**{text}**";

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
