namespace Kavora.Cluster.G004;

/// <summary>Odds are multiples of the bet.</summary>
internal sealed record G004Table(MachineFacts Facts, IReadOnlyList<SymbolRow> Symbols, WheelsRow Wheels, BanksRow Banks);
