namespace Kavora.Cluster;

internal sealed record LevelRule(
    int Last,
    decimal FirstExperience,
    decimal Growth,
    decimal CoinsPerExperience,
    int VipPoints,
    int BigEvery);
