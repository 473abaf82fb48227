/*
 * Lets 200 new players climb with one way of betting and condenses them into a table row. The
 * constructor does all the work: it runs the climbers, then keeps medians, the share that went
 * broke and the paces of two hours. Holds and ToString only read those results, and both use the
 * same helpers, so the verdict and the printed cells rest on the same numbers.
 */
using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>How fast new players come to the last machine, how many of them run out of coins before, and what covers the reels meanwhile.</summary>
internal sealed class WayUp
{
    public const string Heading = """
        | a new player bets | level 10 | level 30 | level 60 | all machines | broke on the way | spins a level, 1st and 10th hour | bets in the purse | seconds between boards | seconds of boards a minute |
        | --- | --- | --- | --- | --- | --- | --- | --- | --- | --- |
        """;

    private const int Players = 200;
    private const int LastHour = 10;
    private const double MostHours = 6;
    private const double MostBroke = 10;
    private const double LeastSpins = 5;
    private const double MostBoards = 12;

    private static readonly int[] Milestones = [10, 30, 60];

    private readonly string _name;
    private readonly double[] _hours;
    private readonly double _broke;
    private readonly Pace[][] _paces;

    public WayUp(House house, Wager wager)
    {
        int last = house.Machines.Max(machine => machine.Row.UnlockLevel);
        var climbers = Enumerable.Range(1, Players).Select(player => new Climber(house, wager, player)).ToArray();
        // Blocks until every climber is done; the lines below read their results and must stay
        // after it.
        Parallel.ForEach(climbers, climber => climber.Climb(last, LastHour));
        _name = wager.Name;
        // Levels starts at level 1, hence the index level - 1. Of 200 sorted values,
        // ElementAt(100) takes the upper of the two middle ones.
        _hours = [.. Milestones.Append(last).Select(level => climbers.Select(climber => climber.Levels[level - 1]).Order().ElementAt(Players / 2))];
        _broke = 100.0 * climbers.Count(climber => climber.TimesBroke > 0) / Players;
        _paces = [.. new[] { 0, LastHour - 1 }.Select(hour => climbers.Select(climber => climber.Hours[hour]).ToArray())];
    }

    /// <summary>
    /// Only the hours to the last machine are judged; levels 10, 30 and 60 are just shown. Both the
    /// first and the tenth hour must pass.
    /// </summary>
    public bool Holds => _hours[^1] <= MostHours && _broke <= MostBroke && _paces.All(hour => Spins(hour) >= LeastSpins && Share(hour) <= MostBoards);

    public override string ToString()
    {
        var cells = _hours.Select(hours => Text($"{hours:0.0} h")).Append(Text($"{_broke:0} %")).Append(Both(Spins, "0.0")).Append(Both(Purse, "0")).Append(Both(Between, "0")).Append(Both(Share, "0.0"));
        return $"| {(Holds ? _name : $"**{_name}**")} | {string.Join(" | ", cells)} |";
    }

    /// <summary>
    /// Sums over all players before dividing, so a player without a new level adds his rounds and
    /// cannot cause a division by zero.
    /// </summary>
    private static double Spins(Pace[] hour) => (double)hour.Sum(pace => pace.Rounds) / Math.Max(1, hour.Sum(pace => pace.Levels));

    private static double Purse(Pace[] hour) => hour.Select(pace => pace.Purse).Order().ElementAt(hour.Length / 2);

    private static double Between(Pace[] hour) => hour.Sum(pace => pace.Seconds) / Math.Max(1, hour.Sum(pace => pace.Boards));

    /// <summary>
    /// 30 seconds of boards within 300 seconds give 6.0 a minute, under the limit of 12.
    /// </summary>
    private static double Share(Pace[] hour) => 60 * hour.Sum(pace => pace.BoardSeconds) / hour.Sum(pace => pace.Seconds);

    private string Both(Func<Pace[], double> value, string format) => string.Join(", ", _paces.Select(hour => value(hour).ToString(format, CultureInfo.InvariantCulture)));

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
