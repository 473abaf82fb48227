using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>What each feature of a machine is worth to a player at the highest bet. A building of a map counts for itself.</summary>
internal sealed class Worth(string name, int machine)
{
    public const string Heading = """
        | feature | once in | lowest tenth | middle | mean | under the bet, % | seconds |
        | --- | --- | --- | --- | --- | --- | --- |
        """;

    private const double LeastTenth = 5;
    private const double OverUsual = 1.5;
    private const double LastOverFirst = 2;
    private const double LongShow = 60;
    private const double LeastOfLong = 8;

    /// <summary>Two standard errors of a middle are so many places as the root of their number, and of a tenth this share of it.</summary>
    private const double NoiseOfTenth = .6;

    /// <summary>What sums of wins may be off.</summary>
    private const double Rounding = 1e-6;

    /// <summary>Stands for the way to the first feature of a round, which belongs to that feature.</summary>
    private const int OnTheWay = -1;

    private readonly Feature[] _features = [.. Features.Of[machine].Where(feature => feature.Aim != Aim.Mini && feature.Aim != Aim.Minor)];
    private readonly SortedDictionary<(int Feature, int Building), List<Visit>> _visits = [];
    private readonly Dictionary<int, Visit> _round = [];
    private readonly int[] _met = new int[Features.Of[machine].Length];
    private Visit _paidSpin;
    private int _now;
    private long _rounds;

    public void See(Step step)
    {
        if (step.Opens)
        {
            Close();
        }

        int met = Array.FindLastIndex(_features, feature => feature.IsMet(step));
        if (met >= 0)
        {
            _now = met;
            _round[met] = _round.GetValueOrDefault(met) + (_round.Remove(OnTheWay, out var way) ? way : default);
        }

        var visit = new Visit(step.Odds, step.IsSpin ? ShowSeconds.Of(machine, step.Game) : 0);
        if (step is { Opens: true, Game: Pb.GsProtocol.EnumGameType.GameBase })
        {
            _rounds++;
            _paidSpin = visit;
        }
        else
        {
            _round[_now] = _round.GetValueOrDefault(_now) + visit;
        }
    }

    /// <summary>A line for each feature, and whether all hold. What misses its limit by more than chance stands in bold.</summary>
    public (string Lines, bool Holds) Judge()
    {
        Line[] lines = [.. _visits.Select(pair => new Line(pair.Key.Feature, pair.Key.Building, [.. pair.Value.Select(visit => visit.Odds).Order()], pair.Value.Average(visit => visit.Seconds)))];
        double usual = lines.Where(line => !IsGreat(line.Feature)).Select(line => line.Middle).DefaultIfEmpty().Max();
        var cells = lines.Select(line => new[]
        {
            ($"{_rounds / line.Paid.Length}", true),
            (Text(line.At(.1)), !IsGreat(line.Feature) || line.At(.1, NoiseOfTenth) >= LeastTenth),
            (Text(line.Middle), line.At(.5, noise: 1) >= LeastMiddle(line)),
            (Text(line.Paid.Average()), true),
            (Text(line.Poor), line.Poor == 0),
            ($"{line.Seconds:0}", line.Seconds < LongShow || line.At(.5, noise: 1) >= LeastOfLong),
        }).ToArray();
        var rows = lines.Zip(cells, (line, row) =>
            $"| {name} {_features[line.Feature].Name}{(line.Building > 0 ? $" {line.Building}" : "")} | {string.Join(" | ", row.Select(cell => cell.Item2 ? cell.Item1 : $"**{cell.Item1}**"))} |");
        return (string.Join('\n', rows), cells.All(row => row.All(cell => cell.Item2)));

        double LeastMiddle(Line line)
        {
            if (!IsGreat(line.Feature))
            {
                return 0;
            }

            double[] way = [.. lines.Where(other => other.Feature == line.Feature).Select(other => other.Middle)];
            double least = Math.Max(_features[line.Feature].LeastMiddle, OverUsual * usual);
            return line.Building <= 1 ? least : Math.Max(least, line.Building < way.Length ? way[line.Building - 2] : Math.Max(way[^2], LastOverFirst * way[0]));
        }
    }

    private static string Text(double value) => value.ToString("0.0", CultureInfo.InvariantCulture);

    private bool IsGreat(int feature) => _features[feature].Aim == Aim.Great;

    /// <summary>
    /// The paid spin counts only where the feature is over with it. What has paid less than the bet itself has led to another feature, and does
    /// not count; a great one that has paid nothing has what the other has paid.
    /// </summary>
    private void Close()
    {
        _round.Remove(OnTheWay);
        if (_round.Count > 1 && _round.FirstOrDefault(visit => IsGreat(visit.Key) && visit.Value.Odds == 0) is { Value.Seconds: > 0, Key: var great })
        {
            var all = _round.Values.Aggregate((one, other) => one + other);
            _round.Clear();
            _round[great] = all;
        }

        foreach (var (feature, visit) in _round.Where(visit => _round.Count == 1 || visit.Value.Odds >= 1 - Rounding))
        {
            int onWay = _features[feature].OnWay;
            var key = (feature, onWay == 0 ? 0 : (_met[feature]++ % onWay) + 1);
            if (!_visits.TryGetValue(key, out var visits))
            {
                _visits[key] = visits = [];
            }

            visits.Add(visit == default ? _paidSpin : visit);
        }

        _round.Clear();
        _now = OnTheWay;
    }

    /// <param name="Odds">What the visit has paid, in bets.</param>
    private readonly record struct Visit(double Odds, double Seconds)
    {
        public static Visit operator +(Visit one, Visit other) => new(one.Odds + other.Odds, one.Seconds + other.Seconds);
    }

    /// <param name="Paid">What the visits have paid, in order.</param>
    private sealed record Line(int Feature, int Building, double[] Paid, double Seconds)
    {
        public double Middle => At(.5);

        /// <summary>In percent.</summary>
        public double Poor => 100.0 * Paid.Count(odds => odds < 1 - Rounding) / Paid.Length;

        public double At(double share, double noise = 0) => Paid[Math.Min((int)((share * Paid.Length) + (noise * Math.Sqrt(Paid.Length))), Paid.Length - 1)];
    }
}
