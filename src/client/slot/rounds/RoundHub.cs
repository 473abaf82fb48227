using Kavora.Host;

namespace Kavora.Client;

/// <summary>
/// The hub of a machine with free games, a meter and a map. Each machine has a record of its own; what the shared steps read of it is named here.
/// </summary>
public abstract class RoundHub(Node node) : FreeHub(node)
{
    public abstract Gs.Progress Progress { get; }

    public abstract int MapStep { get; }

    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public IReadOnlyList<decimal> FeatureBets => Data.FeatureBets;

    public abstract BetLockedMeter Meter { get; }

    public abstract StepMap Map { get; }
}
