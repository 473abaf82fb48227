/*
 * Describes one lucky spin prize: coins by odds, a stamp pack, or both.
 */
namespace Kavora.Cluster;

internal sealed record LuckyCell(string Type, int Weight, decimal Odds = 0, int Stamps = 0);
