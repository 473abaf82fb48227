namespace Kavora.Cluster;

/// <summary>A misbehaviour that was switched on for the requests whose path begins in a certain way.</summary>
public sealed class Fault(string name, string path, int times, double seconds)
{
    public string Name => name;

    public string Path => path;

    /// <summary>No request has met the fault yet.</summary>
    public bool IsUnspent => Left == Times;

    internal double Seconds => seconds;

    internal int Times { get; } = times;

    internal int Left { get; set; } = times;
}
