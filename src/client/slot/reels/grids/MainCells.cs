namespace Kavora.Client;

/// <summary>Main reels whose cells turn each by itself and land column after column.</summary>
public class MainCells : Component
{
    private const int HiddenRows = 2;

    private readonly ReelGrid<Text_Reel> _cells;

    /// <param name="view">The frame that the cells stand in.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="symbolHeight">A little less than a cell, which cuts off what leaves it.</param>
    /// <param name="fillers">Ids of the symbols that may come just before a result.</param>
    /// <param name="manager">Lets the cells turn; the usual one unless the machine names another.</param>
    /// <param name="seen">The face of a cell that is seen; the others come before it.</param>
    public MainCells(
        ReelsView view, SlotTheme theme, float symbolHeight, Range fillers, Func<CellsView, ReelGrid<Text_Reel>>? manager = null, int seen = 1)
        : base(view.Node)
    {
        Seen = seen;
        view = view with { Symbols = view.Symbols with { Pictures = theme.Symbols(symbolHeight), Plates = theme.Plates(symbolHeight) } };
        Cells = CellKit.Cells(view, theme, seen + 1);
        Cells.Node.SiblingIndex = view.Shade.Node.SiblingIndex;
        _cells = manager?.Invoke(Cells) ?? ReelBuilder.TextCells(Cells);
        _cells.Fillers = fillers;
        View = view with { Faces = [.. Cells.Faces.Select(group => group.Select(faces => faces[Seen]).ToArray())] };
        foreach (var (group, number, _) in All())
        {
            Cells.Cells[group][number].Stands(view.Wide.Cell(group, number, -1), view.Upright.Cell(group, number, -1));
        }
    }

    public IReelRow Columns => _cells;

    /// <summary>The reels with the faces that are seen.</summary>
    public ReelsView View { get; }

    protected CellsView Cells { get; }

    protected int Seen { get; }

    public int SymbolAt(int group, int number) => _cells.vecReelGroup[group].vecReel[number].m_vecReelFace[Seen].m_iReelFaceSymbol;

    /// <summary>Gives all cells of a group its tape, each from a place of its own.</summary>
    public void SetReelTape(Gs.ReelTapeTable? table)
    {
        foreach (var (group, _, reel) in All().Where(cell => cell.Group < table?.Tapes.Count))
        {
            reel.TakeTape(table!.Tapes[group]);
        }
    }

    /// <summary>Tells the cells what they land on; the screen has so many rows above the visible ones.</summary>
    public void SetResults(Gs.ReelScreenTable table, int hidden = HiddenRows) => _cells.SetResults(table.Cells(hidden));

    /// <summary>Shows a saved screen, which has hidden rows.</summary>
    public void SetReelFace(Gs.ReelScreenTable? table)
    {
        foreach (var (group, number, reel) in All().Where(cell => cell.Group < table?.Screens.Count))
        {
            reel.SetReelFaceInit(_cells.Strip(table!.Screens[group].Symbols.ElementAtOrDefault(HiddenRows + number) ?? CellScreens.Nothing));
        }
    }

    protected IEnumerable<(int Group, int Number, Text_Reel Reel)> All() =>
        _cells.vecReelGroup.SelectMany((group, x) => group.vecReel.Select((reel, y) => (x, y, reel)));
}
