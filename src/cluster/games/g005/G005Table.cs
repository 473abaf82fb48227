/*
 * Adds the classic machine's pays and weights to the CoinMapTable.
 */
namespace Kavora.Cluster.G005;

internal sealed record G005Table : CoinMapTable
{
    public required ClassicRow Classic { get; init; }
}
