using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A line of the table of first meetings: after how many paid spins half of all new players have met what a machine has. What comes late stands in bold.</summary>
internal sealed class ReachRow
{
    private const int Players = 600;
    private const int Walkers = 30;

    private readonly string _name;
    private readonly IReadOnlyList<Feature> _features;
    private readonly Explorer[] _explorers;

    public ReachRow(House house, Machine machine)
    {
        _name = machine.Row.Name;
        _features = Features.Of[machine.Row.Id];
        _explorers = [.. Enumerable.Range(1, Players).Select(seed => new Explorer(house, machine, seed, walksWay: seed <= Walkers))];
        Parallel.ForEach(_explorers, explorer => explorer.Explore());
    }

    public static string Heading { get; } = string.Join('\n', Line("first met after", aim => aim.Heading), Line("---", _ => "---"), Line("at most", aim => $"{aim.Most}"));

    public bool Holds => Aim.All.All(aim => Meetings(aim).All(meeting => meeting.Spins <= aim.Most));

    public override string ToString() => Line(_name, aim => string.Join(", ", Meetings(aim).Select(meeting => Text(meeting.Name, meeting.Spins, aim))));

    private static string Line(string first, Func<Aim, string> cell) => $"| {first} | {string.Join(" | ", Aim.All.Select(cell))} |";

    private static string Text(string name, int spins, Aim aim)
    {
        string text = spins < int.MaxValue ? spins.ToString(CultureInfo.InvariantCulture) : FormattableString.Invariant($"over {Explorer.Patience * aim.Most}");
        return $"{name} {(spins <= aim.Most ? text : $"**{text}**")}".Trim();
    }

    private static int Median(IEnumerable<int> spins) => spins.Order().ElementAt(spins.Count() / 2);

    private IEnumerable<(string Name, int Spins)> Meetings(Aim aim)
    {
        if (aim == Aim.NextGreat || aim == Aim.Last)
        {
            return _features.Index().Where(feature => feature.Item.OnWay > 0).Select(feature => ("", aim == Aim.Last ? EndOf(feature.Index) : LongestStretch(feature.Index)));
        }

        var first = _features.Index().Where(feature => feature.Item.Aim == (aim == Aim.Usual ? Aim.Other : aim))
            .Select(feature => (feature.Item.Name, Spins: Median(_explorers.Select(explorer => explorer.Met[feature.Index].FirstOrDefault(int.MaxValue)))));
        return aim == Aim.Usual ? first.OrderBy(meeting => meeting.Spins).Take(1) : aim == Aim.Other ? first.OrderBy(meeting => meeting.Spins).Skip(1) : first;
    }

    private int EndOf(int feature) => Median(Walks(feature, spins => spins[^1]));

    private int LongestStretch(int feature) => Enumerable.Range(1, _features[feature].OnWay - 1).Max(great => Median(Walks(feature, spins => spins[great] - spins[great - 1])));

    private IEnumerable<int> Walks(int feature, Func<List<int>, int> tell) =>
        _explorers.Take(Walkers).Select(explorer => explorer.Met[feature] is var spins && spins.Count == _features[feature].OnWay ? tell(spins) : int.MaxValue);
}
