namespace Kavora.Cluster.G007;

internal sealed record G007Table : CoinMapTable
{
    /// <summary>How often bubbles stand on the strips of free games.</summary>
    public required int Bubbles { get; init; }

    public required MapWheelRow Wheel { get; init; }
}
