namespace Kavora.Cluster;

/// <summary>What whoever runs the servers decides about their clients.</summary>
public sealed record ServerSettings
{
    /// <summary>Stands in <see cref="Testers"/> for every device.</summary>
    public const string Everybody = "*";

    /// <summary>0 takes a free port.</summary>
    public int Port { get; init; }

    /// <summary>Tells clients, in the start-up settings, to sign in with RSA.</summary>
    public bool UseRsa { get; init; }

    public bool ForcesUpdate { get; init; }

    public bool SuggestsUpdate { get; init; }

    /// <summary>The allow list: ids of the devices that get the testers' tools.</summary>
    public IReadOnlyList<string> Testers { get; init; } = [];

    /// <summary>A signed patch file that the asset host offers.</summary>
    public string? Patch { get; init; }
}
