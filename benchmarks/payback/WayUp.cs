using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>How fast new players come to the last machine, and how many of them run out of coins before.</summary>
internal sealed class WayUp
{
    public const string Heading = """
        | a new player bets | level 10 | level 30 | level 60 | all machines | broke on the way |
        | --- | --- | --- | --- | --- | --- |
        """;

    private const int Players = 200;
    private const double MostHours = 6;
    private const double MostBroke = 10;

    private static readonly int[] Milestones = [10, 30, 60];

    private readonly string _name;
    private readonly double[] _hours;
    private readonly double _broke;

    /// <param name="share">He bets so much of his coins, but never less than the feature bet.</param>
    public WayUp(House house, string name, decimal share)
    {
        var gifts = house.Tables.Read<FreeCoinTable>("free-coins");
        decimal missions = house.Tables.Read<MissionTable>("missions").Daily.Average(day => day.Sum(mission => mission.Odds));
        int last = house.Machines.Max(machine => machine.Row.UnlockLevel);
        var climbers = Enumerable.Range(1, Players).Select(seed => new Climber(house, gifts, missions, share, seed)).ToArray();
        Parallel.ForEach(climbers, climber => climber.Climb(last));
        _name = name;
        _hours = [.. Milestones.Append(last).Select(level => climbers.Select(climber => climber.Hours[level - 1]).Order().ElementAt(Players / 2))];
        _broke = 100.0 * climbers.Count(climber => climber.TimesBroke > 0) / Players;
    }

    public bool Holds => _hours[^1] <= MostHours && _broke <= MostBroke;

    public override string ToString()
    {
        var cells = _hours.Select(hours => string.Create(CultureInfo.InvariantCulture, $"{hours:0.0} h")).Append(string.Create(CultureInfo.InvariantCulture, $"{_broke:0} %"));
        return $"| {(Holds ? _name : $"**{_name}**")} | {string.Join(" | ", cells)} |";
    }
}
