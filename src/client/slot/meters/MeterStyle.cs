namespace Kavora.Client;

/// <summary>What a machine's <see cref="RoadMeter"/> sounds like, and how long it holds a round up.</summary>
/// <param name="Fills">Heard when symbols arrive.</param>
public sealed record MeterStyle(LockStyle Lock, AudioSourceCtrl? Fills, AudioSourceCtrl? Full)
{
    /// <summary>Heard when symbols set out.</summary>
    public AudioSourceCtrl? Flight { get; init; }

    /// <summary>Seconds from then until the wins are shown.</summary>
    public float GatherTime { get; init; }

    /// <summary>The machine's picture at the start of the bar, in place of a coin.</summary>
    public string? Collects { get; init; }

    /// <summary>Otherwise symbols that win a respin count only when that is over.</summary>
    public bool CountsBeforeRespin { get; init; }

    /// <summary>No symbols fly to it while it is locked, whatever the server has counted.</summary>
    public bool GathersOpenOnly { get; init; }

    /// <summary>An open one also shines when the machine opens.</summary>
    public bool ShinesAtEntry { get; init; }

    /// <summary>Its end is not heard when symbols fill it, but when more of them reach a full one.</summary>
    public bool OverflowsOnly { get; init; }
}
