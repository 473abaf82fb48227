namespace Kavora.Cluster;

/// <summary>One winning combination.</summary>
internal sealed record Hit(int Symbol, decimal Odds, IReadOnlyList<Gs.SymbolPoint> Cells, int Line = 0);
