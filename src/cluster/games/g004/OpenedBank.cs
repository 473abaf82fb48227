/*
 * Records an opened bank; Coins is 0 if it held the key.
 */
namespace Kavora.Cluster.G004;

internal sealed record OpenedBank(int Step, int Place, bool HasKey, decimal Coins);
