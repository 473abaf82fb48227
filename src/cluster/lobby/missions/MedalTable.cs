namespace Kavora.Cluster;

/// <param name="PerLevel">The medals that lead from one level to the next.</param>
/// <param name="Rewards">The rewards of the first levels; then they repeat.</param>
internal sealed record MedalTable(int Levels, int PerLevel, IReadOnlyList<MedalReward> Rewards);
