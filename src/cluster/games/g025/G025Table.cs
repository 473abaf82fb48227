namespace Kavora.Cluster.G025;

internal sealed record G025Table : LightWheelTable
{
    /// <summary>What each meter holds when super free games begin.</summary>
    public required int SuperSticks { get; init; }
}
