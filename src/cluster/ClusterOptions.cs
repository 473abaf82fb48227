namespace Kavora.Cluster;

public sealed class ClusterOptions
{
    /// <summary>Where players, keys and logs are kept. The folder is the servers' alone; it is created when missing.</summary>
    public required string DataDir { get; init; }

    /// <summary>What the asset host serves.</summary>
    public required string ContentDir { get; init; }

    /// <summary>The tables that servers and content share.</summary>
    public required string TablesDir { get; init; }

    /// <summary>Repeats all draws of a run. Without one every run differs.</summary>
    public int? Seed { get; init; }

    /// <summary>Allows forced draws and adds the plain machine TEST.</summary>
    public bool TestMode { get; init; }

    public bool HidesTestMachine { get; init; }

    public IServerClock Clock { get; init; } = new SystemServerClock();

    /// <summary>What a reply tells is on the disk before it leaves. Tours and tests trade that for speed.</summary>
    public bool Flushes { get; init; } = true;

    public ServerSettings Settings { get; init; } = new();
}
