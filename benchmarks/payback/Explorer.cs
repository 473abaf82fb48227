using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A new player who stays at a machine until he has met all that there is, or has waited far too long.</summary>
internal sealed class Explorer
{
    /// <summary>So many times its limit he waits for a feature.</summary>
    public const int Patience = 2;

    /// <summary>Chance begins alike for seeds that lie close together.</summary>
    private const int Spread = 1_327_217_885;

    private readonly Gambler _gambler;
    private readonly IReadOnlyList<Feature> _features;
    private readonly bool _walksWay;
    private int _spins;

    /// <param name="walksWay">He also goes to the end of the map.</param>
    public Explorer(House house, Machine machine, int seed, bool walksWay)
    {
        _features = Features.Of[machine.Row.Id];
        _walksWay = walksWay;
        _gambler = new Gambler(house, machine, Habit.Explorer, ChoiceAt(machine), seed * Spread) { Onlooker = See };
        Met = [.. _features.Select(_ => new List<int>())];
    }

    /// <summary>For each feature the paid spins after which he has met it, as far as they matter.</summary>
    public IReadOnlyList<List<int>> Met { get; }

    public void Explore()
    {
        while (Enumerable.Range(0, _features.Count).Any(IsAwaited))
        {
            _spins++;
            _gambler.Play(1);
        }
    }

    /// <summary>The first of all, but a tournament's lowest bet has no jackpots.</summary>
    private static int ChoiceAt(Machine machine) => machine.Row.Name == "G036" ? 1 : 0;

    private int TimesOf(int feature) => _walksWay ? Math.Max(1, _features[feature].OnWay) : 1;

    private bool IsAwaited(int feature) =>
        Met[feature].Count < TimesOf(feature) && _spins < Patience * (TimesOf(feature) > 1 ? Aim.Last : _features[feature].Aim).Most;

    private void See(Step step)
    {
        for (int feature = 0; feature < _features.Count; feature++)
        {
            if (Met[feature].Count < TimesOf(feature) && _features[feature].IsMet(step))
            {
                Met[feature].Add(_spins);
            }
        }
    }
}
