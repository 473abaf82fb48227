namespace Kavora.Cluster;

/// <summary>A classic machine: what three of each of its symbols pay in bets, and the first three symbols mixed at last.</summary>
/// <param name="Weights">How often a spin wins nothing, and then each of the pays.</param>
internal sealed record ClassicRow(IReadOnlyList<decimal> Pays, IReadOnlyList<int> Weights);
