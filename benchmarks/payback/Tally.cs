using System.Globalization;

namespace Kavora.Benchmarks;

/// <summary>What paid rounds have brought, each as a multiple of its bet.</summary>
internal sealed class Tally
{
    public const string Heading = """
        | machine | player | rounds | pay-back % | hits % | spins between features | features that pay nothing / under the bet % | |
        | --- | --- | --- | --- | --- | --- | --- | --- |
        """;

    private const double MostPoorFeatures = 5;

    private long _rounds;
    private long _hits;
    private long _features;
    private long _emptyFeatures;
    private long _poorFeatures;
    private double _sum;
    private double _squares;

    private double PayBack => 100 * _sum / _rounds;

    /// <summary>Two standard errors.</summary>
    private double Noise => 200 * Math.Sqrt(((_squares / _rounds) - Math.Pow(_sum / _rounds, 2)) / _rounds);

    public void AddRound(double odds)
    {
        _rounds++;
        _hits += odds > 0 ? 1 : 0;
        _sum += odds;
        _squares += odds * odds;
    }

    public void AddFeature(double odds)
    {
        _features++;
        _emptyFeatures += odds == 0 ? 1 : 0;
        _poorFeatures += odds < 1 ? 1 : 0;
    }

    public bool Holds(Habit habit) =>
        PayBack >= habit.Least && PayBack <= Habit.Most && _emptyFeatures == 0 && OfFeatures(_poorFeatures) <= MostPoorFeatures;

    public string Row(string machine, Habit habit) => string.Create(
        CultureInfo.InvariantCulture,
        $"| {machine} | {habit.Name} | {_rounds:N0} | {PayBack:0.0} ± {Noise:0.0} | {100.0 * _hits / _rounds:0} | {_rounds / Math.Max(_features, 1)} "
        + $"| {OfFeatures(_emptyFeatures):0.0} / {OfFeatures(_poorFeatures):0.0} | {(Holds(habit) ? "holds" : "**misses**")} |");

    private double OfFeatures(long count) => 100.0 * count / Math.Max(_features, 1);
}
