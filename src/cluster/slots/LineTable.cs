namespace Kavora.Cluster;

/// <summary>The numbers of a machine with fixed pay lines and no features.</summary>
internal sealed record LineTable(int Reels, int Rows, IReadOnlyList<SymbolRow> Symbols, IReadOnlyList<IReadOnlyList<int>> Lines);
