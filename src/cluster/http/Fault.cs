namespace Kavora.Cluster;

internal sealed record Fault(string Name, string Path, double Seconds)
{
    public int Left { get; set; }
}
