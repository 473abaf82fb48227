namespace Kavora.Games.G006;

/// <summary>The machine's pictures, as large as the reels show them.</summary>
public sealed class G006_SpriteStore : Component
{
    /// <summary>Tall symbols fill the width of a reel.</summary>
    public const float TallWidth = 122;

    private const int Wild = 7;
    private const int FirstFruit = 12;
    private const int FirstLetter = 14;

    private static readonly string[] Totems = ["halvex-wood-tall", "halvex-jade-tall", "halvex-silver-tall", "halvex-sun-tall"];

    public G006_SpriteStore(Node node, SlotTheme theme, ReelsView view)
        : base(node)
    {
        Symbols = view.Symbols;
        Theme = theme;
        RowHeight = view.Wide.CellHeight;
        Tablet = Own("tablet").Resized(TallWidth, RowHeight);
        Tower = Own("fire-tower-tall").Resized(TallWidth, G006_GameManager.TowerRows * RowHeight - 2);
        TotemRows = [.. Totems.Select(Own).Select(totem =>
            Enumerable.Range(0, G006_GameManager.Rows).Select(row => Cut(totem, row, G006_GameManager.Rows, RowHeight)).ToArray())];

        Picture Own(string name) => World.Art[theme.Own(name)];
    }

    public SymbolSet Symbols { get; }

    public float RowHeight { get; }

    public SlotTheme Theme { get; }

    /// <summary>The stone below a symbol, which fills its cell.</summary>
    public Picture Tablet { get; }

    public Picture Tower { get; }

    /// <summary>By level, the blocks of the totem from its head to its feet.</summary>
    public Picture[][] TotemRows { get; }

    /// <summary>The colour of a symbol's tablet: the more it is worth, the warmer. In the fire tower the least glow red.</summary>
    public static Color TintOf(int symbol, bool isInTower = false) => symbol switch
    {
        G006_GameManager.Scatter => Color.Clear,
        _ when G006_GameManager.CheckHalvexId(symbol) => Color.Hex(0xFFC93C),
        _ when G006_GameManager.CheckSpecialId(symbol) => Color.Hex(0x7A3AD8),
        Wild => Color.Hex(0xE84AA8),
        < FirstFruit => Color.Hex(0xE0642A),
        < FirstLetter => Color.Hex(0x2E9A58),
        _ => Color.Hex(isInTower ? 0x9C2450u : 0x17647C),
    };

    private static Picture Cut(Picture whole, int row, int rows, float height)
    {
        float step = (whole.V1 - whole.V0) / rows;
        return new Picture(whole.Name, whole.Page, whole.U0, whole.V0 + row * step, whole.U1, whole.V0 + (row + 1) * step, TallWidth, height);
    }
}
