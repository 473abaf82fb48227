namespace Kavora.Cluster.G005;

/// <summary>The numbers of the machine.</summary>
internal sealed record G005Table : CoinMapTable
{
    public required ClassicRow Classic { get; init; }
}
