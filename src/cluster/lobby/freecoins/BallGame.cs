/*
 * Describes the ball game; the draw picks an index by Weights and reads Factors there, so both
 * lists must run in parallel.
 */
namespace Kavora.Cluster;

internal sealed record BallGame(int Seconds, decimal Odds, decimal PremiumOdds, IReadOnlyList<int> Factors, IReadOnlyList<int> Weights);
