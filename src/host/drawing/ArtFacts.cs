namespace Kavora.Host;

public readonly record struct SymbolFact(int Id, string Picture, string Role);

/// <summary>What a group's theme says besides its pictures: symbols by id and colours by role.</summary>
public sealed class ArtFacts
{
    public static readonly ArtFacts None = new();

    private readonly List<SymbolFact> _symbols = [];
    private readonly Dictionary<string, Color> _colours = [];
    private readonly Dictionary<int, string[]> _pays = [];
    private readonly List<string[]> _wheels = [];

    public IReadOnlyList<SymbolFact> Symbols => _symbols;

    /// <summary>What so many of a symbol win, in bets and from one on; nothing for symbols that pay in other ways.</summary>
    public IReadOnlyList<string> Pays(int symbol) => _pays.TryGetValue(symbol, out var pays) ? pays : [];

    /// <summary>What the slices of wheels show, clockwise from the pointer; an ending k stands for a key.</summary>
    public IReadOnlyList<string[]> Wheels => _wheels;

    public Color Colour(string role, Color otherwise) => _colours.TryGetValue(role, out var colour) ? colour : otherwise;

    internal void Add(SymbolFact symbol) => _symbols.Add(symbol);

    internal void Add(int symbol, string[] pays) => _pays[symbol] = pays;

    internal void AddWheel(string[] slices) => _wheels.Add(slices);

    internal void Add(string role, Color colour) => _colours[role] = colour;
}
