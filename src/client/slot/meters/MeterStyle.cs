namespace Kavora.Client;

/// <summary>What a machine's <see cref="RoadMeter"/> sounds like, and how long it holds a round up.</summary>
/// <param name="Fills">Heard when symbols arrive.</param>
public sealed record MeterStyle(LockStyle Lock, AudioSourceCtrl? Fills, AudioSourceCtrl? Full)
{
    /// <summary>Heard when symbols set out.</summary>
    public AudioSourceCtrl? Flight { get; init; }

    /// <summary>Seconds from the moment at which symbols set out until the wins are shown.</summary>
    public float GatherTime { get; init; }

    /// <summary>The machine's picture at the start of the bar, in place of a coin.</summary>
    public string? Collects { get; init; }

    /// <summary>A meter that is open also shines when the machine opens.</summary>
    public bool ShinesAtEntry { get; init; }
}
