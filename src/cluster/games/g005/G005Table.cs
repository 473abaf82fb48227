namespace Kavora.Cluster.G005;

internal sealed record G005Table : CoinMapTable
{
    /// <summary>How often the tiger stands on the strips of free games.</summary>
    public required int FreeWilds { get; init; }

    public required ClassicRow Classic { get; init; }
}
