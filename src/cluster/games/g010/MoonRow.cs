namespace Kavora.Cluster.G010;

/// <summary>What the respin has beside its coins.</summary>
/// <param name="OneIn">How seldom what lands is a red moon.</param>
/// <param name="SingleLandsOneIn">A single board fills faster than each of two.</param>
/// <param name="SelectOneIn">How seldom the last spin leads to a choice.</param>
/// <param name="MoreSpins">What can be chosen.</param>
internal sealed record MoonRow(int OneIn, int SingleLandsOneIn, int SelectOneIn, IReadOnlyList<int> MoreSpins);
