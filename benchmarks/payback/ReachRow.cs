using System.Globalization;
using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A line of the table of first meetings: after how many paid spins half of all new players have met what a machine has. What comes late stands in bold.</summary>
internal sealed class ReachRow
{
    private const int Players = 600;

    /// <summary>So many more players look for what may lie on either side of its limit.</summary>
    private const int MorePlayers = 2_400;

    /// <summary>One player in so many goes to the end of the map.</summary>
    private const int Walker = 20;

    private readonly string _name;
    private readonly IReadOnlyList<Feature> _features;
    private readonly List<Explorer> _explorers = [];

    /// <param name="isQuick">The first players are enough.</param>
    public ReachRow(House house, Machine machine, bool isQuick)
    {
        _name = machine.Row.Name;
        _features = Features.Of[machine.Row.Id];
        Explore(house, machine, Players, [.. _features.Select(feature => Math.Max(1, feature.OnWay))]);
        if (!isQuick)
        {
            var doubtful = Aim.All.SelectMany(aim => Meetings(aim).Where(meeting => Math.Abs(meeting.Spins - aim.Most) <= meeting.Noise)).ToLookup(meeting => meeting.Feature, meeting => meeting.Times);
            Explore(house, machine, MorePlayers, [.. _features.Select((_, feature) => doubtful[feature].DefaultIfEmpty().Max())]);
        }
    }

    public static string Heading { get; } = string.Join('\n', Line("first met after", aim => aim.Heading), Line("---", _ => "---"), Line("at most", aim => $"{aim.Most}"));

    public bool Holds => Aim.All.All(aim => Meetings(aim).All(meeting => meeting.Spins <= aim.Most));

    public override string ToString() => Line(_name, aim => string.Join(", ", Meetings(aim).Select(meeting => Text(meeting, aim))));

    private static string Line(string first, Func<Aim, string> cell) => $"| {first} | {string.Join(" | ", Aim.All.Select(cell))} |";

    private static string Text(Meeting meeting, Aim aim)
    {
        string text = meeting.Spins < int.MaxValue
            ? string.Create(CultureInfo.InvariantCulture, $"{meeting.Spins} ± {meeting.Noise}")
            : string.Create(CultureInfo.InvariantCulture, $"over {Explorer.Patience * aim.Most}");
        return $"{meeting.Name} {(meeting.Spins <= aim.Most ? text : $"**{text}**")}".Trim();
    }

    private void Explore(House house, Machine machine, int players, int[] times)
    {
        int[] once = [.. times.Select(count => Math.Min(count, 1))];
        Explorer[] explorers = [.. Enumerable.Range(_explorers.Count + 1, players).Select(player => new Explorer(house, machine, player, player % Walker == 0 ? times : once))];
        Parallel.ForEach(explorers, explorer => explorer.Explore());
        _explorers.AddRange(explorers);
    }

    private IEnumerable<Meeting> Meetings(Aim aim)
    {
        if (aim == Aim.NextGreat || aim == Aim.Last)
        {
            return _features.Index().Where(feature => feature.Item.OnWay > 0).Select(feature => aim == Aim.Last ? End(feature.Index) : LongestStretch(feature.Index));
        }

        var first = _features.Index().Where(feature => feature.Item.Aim == (aim == Aim.Usual ? Aim.Other : aim))
            .Select(feature => Median(feature.Item.Name, feature.Index, 1, spins => spins[0]));
        return aim == Aim.Usual ? first.OrderBy(meeting => meeting.Spins).Take(1) : aim == Aim.Other ? first.OrderBy(meeting => meeting.Spins).Skip(1) : first;
    }

    private Meeting End(int feature) => Median("", feature, _features[feature].OnWay, spins => spins[^1]);

    private Meeting LongestStretch(int feature) => Enumerable.Range(1, _features[feature].OnWay - 1)
        .Select(great => Median("", feature, _features[feature].OnWay, spins => spins[great] - spins[great - 1])).MaxBy(meeting => meeting.Spins);

    /// <summary>The middle of all who wanted to meet a feature so many times. Its two standard errors are so many places off as the root of their number.</summary>
    private Meeting Median(string name, int feature, int times, Func<List<int>, int> tell)
    {
        int[] spins = [.. _explorers.Where(explorer => explorer.LooksFor(feature, times)).Select(explorer => explorer.Met[feature] is var met && met.Count >= times ? tell(met) : int.MaxValue).Order()];
        int middle = spins.Length / 2;
        int off = (int)Math.Sqrt(spins.Length);
        return new Meeting(name, feature, times, spins[middle], spins[middle] - spins[middle - off]);
    }

    /// <param name="Noise">Two standard errors.</param>
    private readonly record struct Meeting(string Name, int Feature, int Times, int Spins, int Noise);
}
