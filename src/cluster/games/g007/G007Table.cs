/*
 * Adds the map wheel, which G007Rules turns for a treasure, to the shared coin-map settings.
 */
namespace Kavora.Cluster.G007;

internal sealed record G007Table : CoinMapTable
{
    public required MapWheelRow Wheel { get; init; }
}
