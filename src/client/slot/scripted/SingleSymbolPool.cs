namespace Kavora.Client;

/// <summary>The idle objects of one symbol, the next to lend first.</summary>
public readonly record struct SingleSymbolPool(List<SlotSymbol> SymbolPool);
