using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>A new player who stays at a machine until he has met what he looks for, or has waited far too long.</summary>
internal sealed class Explorer
{
    /// <summary>So many times a feature's limit the player waits for it.</summary>
    public const int Patience = 2;

    private readonly Gambler _gambler;
    private readonly IReadOnlyList<Feature> _features;
    private readonly IReadOnlyList<int> _times;
    private int _spins;

    /// <param name="times">How often the player wants to meet each feature.</param>
    public Explorer(House house, Machine machine, int player, IReadOnlyList<int> times)
    {
        _features = Features.Of[machine.Row.Id];
        _times = times;
        _gambler = new Gambler(house, machine, Habit.Explorer, ChoiceAt(machine), player) { Onlooker = See };
        Met = [.. _features.Select(_ => new List<int>())];
    }

    /// <summary>For each feature the paid spins after which the player has met it, as often as he wanted to.</summary>
    public IReadOnlyList<List<int>> Met { get; }

    public void Explore()
    {
        while (Enumerable.Range(0, _features.Count).Any(IsAwaited))
        {
            _spins++;
            _gambler.Play(1);
        }
    }

    public bool LooksFor(int feature, int times) => _times[feature] >= times;

    /// <summary>The choice that the player takes: the first of all, but a tournament's lowest bet has no jackpots.</summary>
    private static int ChoiceAt(Machine machine) => machine.Row.Name == "G036" ? 1 : 0;

    private bool IsAwaited(int feature) =>
        Met[feature].Count < _times[feature] && _spins < Patience * (_times[feature] > 1 ? Aim.Last : _features[feature].Aim).Most;

    private void See(Step step)
    {
        for (int feature = 0; feature < _features.Count; feature++)
        {
            if (Met[feature].Count < _times[feature] && _features[feature].IsMet(step))
            {
                Met[feature].Add(_spins);
            }
        }
    }
}
