namespace Kavora.Client;

/// <summary>A machine's own pictures, and the shared pieces in its colours.</summary>
public sealed class SlotTheme(World world, string game)
{
    private const float Drawn = 200;

    /// <summary>Symbols that exist at least, so that a machine without art turns too.</summary>
    private const int LeastSymbols = 32;

    private Dictionary<string, ClipSet>? _motions;

    public World World { get; } = world;

    /// <summary>The group of the machine's pictures, for example "g001".</summary>
    public string Game { get; } = game;

    /// <summary>Symbols whose worth is written in gold, so that richer coins stand out; others have white letters.</summary>
    public HashSet<int> Golden { get; } = [];

    /// <summary>The symbol that opens the machine's features, or its first; plain white where it has no art. Where that bears a word, the art has a picture without it.</summary>
    public Picture Emblem => World.Art.Has(Own("emblem")) ? World.Art[Own("emblem")] : World.Art.Facts(Game).Symbols.OrderBy(symbol => symbol.Role != "scatter")
        .Select(symbol => World.Art[symbol.Picture]).FirstOrDefault(World.Art.White);

    /// <summary>Name of a shared piece as this machine colours it.</summary>
    public string Piece(string name)
    {
        string own = $"{Game}/{name}";
        return World.Art.Has(own) ? own : name;
    }

    public string Own(string name) => $"{Game}/{name}";

    public Color Colour(string role, uint otherwise) => World.Art.Facts(Game).Colour(role, Color.Hex(otherwise));

    /// <summary>A figure as it stands beside a board: a plate keeps its word, a wild's ribbon is left off.</summary>
    public Picture Guest(string name) => Lettered(World.Art[Own(name)]);

    /// <summary>A symbol as it stands on a gate; without a name the machine's emblem.</summary>
    public Picture Seal(string? name) => name is null ? Lettered(Emblem) : Guest(name);

    /// <summary>Pictures by symbol id, each as large as its rank makes it in a row of this height. Tall ones keep their proportions.</summary>
    public Picture[] Symbols(float rowHeight, bool tall = false)
    {
        var facts = World.Art.Facts(Game).Symbols;
        var pictures = new Picture[Count(facts)];
        Array.Fill(pictures, World.Art.White);
        foreach (var fact in facts.OrderBy(fact => IsTall(fact) == tall))
        {
            pictures[fact.Id] = Sized(World.Art[fact.Picture], rowHeight * Part(fact.Role) / Drawn);
        }

        return pictures;
    }

    /// <summary>A picture of this machine as large as a symbol of its class, for what takes a symbol's place.</summary>
    public Picture Symbol(string picture, float rowHeight, string role = "special") => Sized(World.Art[Own(picture)], rowHeight * Part(role) / Drawn);

    /// <summary>The boxes for live text on the symbols, in the same measure and from the symbol's middle; empty where there is none.</summary>
    public Rect[] Plates(float rowHeight)
    {
        var facts = World.Art.Facts(Game).Symbols;
        var plates = new Rect[Count(facts)];
        foreach (var fact in facts)
        {
            var plate = World.Art[fact.Picture].Plate;
            float scale = rowHeight * Part(fact.Role) / Drawn;
            if (plate.W > 0)
            {
                plates[fact.Id] = new Rect((plate.X - Drawn / 2) * scale, (Drawn / 2 - plate.Y - plate.H) * scale, plate.W * scale, plate.H * scale);
            }
        }

        return plates;
    }

    /// <summary>What the machine's symbols do, by the names of their pictures.</summary>
    public Dictionary<string, ClipSet> Motions() => _motions ??= World.Art.Facts(Game).Symbols
        .DistinctBy(fact => fact.Picture)
        .ToDictionary(fact => fact.Picture, fact => SymbolMotions.Of(World.Art[fact.Picture], fact.Role));

    /// <summary>Gives a symbol motions of its own on all reels and boards, beside the usual ones or in their place.</summary>
    public void Teach(int symbol, params Clip[] motions)
    {
        foreach (var fact in World.Art.Facts(Game).Symbols.Where(fact => fact.Id == symbol))
        {
            Motions()[fact.Picture] = new ClipSet(fact.Picture, [.. motions.Concat(Motions()[fact.Picture].Clips).DistinctBy(clip => clip.Name)]);
        }
    }

    private static Picture Lettered(Picture figure) => figure.Plate.W > 0 ? figure : figure.Bare;

    private static int Count(IReadOnlyList<SymbolFact> facts) => facts.Select(fact => fact.Id + 1).Append(LeastSymbols).Max();

    private static bool IsTall(SymbolFact fact) => fact.Picture.EndsWith("-tall", StringComparison.Ordinal);

    private static float Part(string role) => role switch
    {
        "low" => .97f,
        "high" or "mid" or "classic" => .99f,
        _ => 1.1f,
    };

    /// <summary>Gives a picture another size. A word on a ribbon of its own stays whatever is written on the symbol.</summary>
    private static Picture Sized(Picture picture, float scale)
    {
        var sized = Of(picture);
        sized.Bare = picture.Plate.W > 0 ? Of(picture.Bare) : sized;
        return sized;

        Picture Of(Picture one) => new(picture.Name, one.Page, one.U0, one.V0, one.U1, one.V1, one.Width * scale, one.Height * scale)
        {
            AtSpeed = picture.AtSpeed?.Resized(one.Width * scale, picture.AtSpeed.Height * scale),
        };
    }
}
