using System.Numerics;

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
    private readonly Dictionary<string, List<int[]>> _lines = [];
    private readonly List<(string[] Path, decimal Value)> _numbers = [];
    private readonly List<Vector2> _windows = [];

    public IReadOnlyList<SymbolFact> Symbols => _symbols;

    /// <summary>The list of a feature's house, as JSON with the names of its pictures; null for other groups.</summary>
    public string? List { get; internal set; }

    /// <summary>What so many of a symbol win, in bets and from one on; nothing for symbols that pay in other ways.</summary>
    public IReadOnlyList<string> Pays(int symbol) => _pays.TryGetValue(symbol, out string[]? pays) ? pays : [];

    /// <summary>The pay lines that the machine's table lists under this name: for each the row on every reel, from the top.</summary>
    public IReadOnlyList<int[]> Lines(string set = "lines") => _lines.TryGetValue(set, out var lines) ? lines : [];

    /// <summary>All numbers of the machine's table at or below a path, in their order: "free.games", "free.scatterPays", "wheel.*.odds".</summary>
    public IReadOnlyList<decimal> Numbers(string path)
    {
        string[] steps = path.Split('.');
        return [.. _numbers.Where(number => number.Path.Length >= steps.Length)
            .Where(number => steps.Zip(number.Path).All(step => step.First == "*" || step.First == step.Second))
            .Select(number => number.Value)];
    }

    /// <summary>What the slices of wheels show, clockwise from the pointer; an ending k stands for a key.</summary>
    public IReadOnlyList<string[]> Wheels => _wheels;

    /// <summary>The picture of the figure that sits beside the reels.</summary>
    public string? Mascot { get; internal set; }

    /// <summary>What passes in the scenery now and then, and its colour.</summary>
    public (string What, Color Colour)? Passes { get; internal set; }

    /// <summary>The windows of the scenery that can light up: their middles, from the picture's top left.</summary>
    public IReadOnlyList<Vector2> Windows => _windows;

    /// <summary>Where the left side of the scenery ends on an upright screen, which leaves out the middle.</summary>
    public float? Seam { get; internal set; }

    /// <summary>Where the left side of the scenery ends in a tall window.</summary>
    public float? HighSeam { get; internal set; }

    /// <summary>The height at which the reels cover the far land on an upright screen.</summary>
    public float? Foot { get; internal set; }

    /// <summary>The height at which the ground begins between the two sides, from the picture's upper edge.</summary>
    public float? Ground { get; internal set; }

    /// <summary>The moon or sun of the sky, from the picture's top left.</summary>
    public Vector2? Light { get; internal set; }

    public Color Colour(string role, Color otherwise) => _colours.TryGetValue(role, out var colour) ? colour : otherwise;

    internal void Add(SymbolFact symbol) => _symbols.Add(symbol);

    internal void Add(int symbol, string[] pays) => _pays[symbol] = pays;

    internal void AddLine(string set, int[] rows) => _lines[set] = [.. Lines(set), rows];

    internal void AddNumber(string path, decimal value) => _numbers.Add((path.Split('.'), value));

    internal void AddWindow(Vector2 middle) => _windows.Add(middle);

    internal void AddWheel(string[] slices) => _wheels.Add(slices);

    internal void Add(string role, Color colour) => _colours[role] = colour;
}
