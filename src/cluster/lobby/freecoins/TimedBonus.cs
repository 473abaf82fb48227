/*
 * Pairs a number of seconds with odds in one value.
 */
namespace Kavora.Cluster;

internal sealed record TimedBonus(int Seconds, decimal Odds);
