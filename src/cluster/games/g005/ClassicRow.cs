namespace Kavora.Cluster.G005;

/// <summary>The classic machine: what three of each of its symbols pay in average bets, and three different canes at last.</summary>
/// <param name="Weights">How often a spin wins nothing and goes on, and then each of the pays.</param>
internal sealed record ClassicRow(IReadOnlyList<decimal> Pays, IReadOnlyList<int> Weights);
