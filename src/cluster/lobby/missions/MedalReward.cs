/*
 * One reward's icon and its two odds, which Medals multiplies by the stake.
 */
namespace Kavora.Cluster;

internal sealed record MedalReward(string Icon, decimal Odds, decimal PremiumOdds);
