namespace Kavora.Host;

public readonly record struct SymbolFact(int Id, string Picture, string Role);

/// <summary>What a group's theme says besides its pictures: symbols by id and colours by role.</summary>
public sealed class ArtFacts
{
    public static readonly ArtFacts None = new();

    private readonly List<SymbolFact> _symbols = [];
    private readonly Dictionary<string, Color> _colours = [];

    public IReadOnlyList<SymbolFact> Symbols => _symbols;

    public Color Colour(string role, Color otherwise) => _colours.TryGetValue(role, out var colour) ? colour : otherwise;

    internal void Add(SymbolFact symbol) => _symbols.Add(symbol);

    internal void Add(string role, Color colour) => _colours[role] = colour;
}
