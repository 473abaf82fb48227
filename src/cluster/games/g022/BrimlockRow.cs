namespace Kavora.Cluster.G022;

/// <param name="Symbols">What can land on an empty cell, and how often it does.</param>
internal sealed record BrimlockRow(int Spins, int LandsOneIn, IReadOnlyList<int> Symbols, IReadOnlyList<int> Weights);
