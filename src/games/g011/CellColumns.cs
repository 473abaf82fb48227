namespace Kavora.Games.G011;

/// <summary>The twenty cells, numbered column by column from the top.</summary>
internal sealed class CellColumns(Text_ReelMgr_Voltaris grid)
{
    public const int Columns = 5;
    public const int Rows = 4;
    public const int Cells = Columns * Rows;

    private const int HiddenRows = 2;
    private const int SeenFace = 1;

    public static IEnumerable<int> All => Enumerable.Range(0, Cells);

    public static IEnumerable<int> Of(int column) => Enumerable.Range(column * Rows, Rows);

    /// <summary>Screens of the base game have hidden rows above; those of the respin have none.</summary>
    public static Gs.ReelSymbol SymbolOf(Gs.ReelScreenTable screens, int cell)
    {
        var column = screens.Screens[cell / Rows].Symbols;
        return column.ElementAtOrDefault((column.Count > Rows ? HiddenRows : 0) + cell % Rows) ?? CellScreens.Nothing;
    }

    public Text_Reel ReelOf(int cell) => grid.vecReelGroup[cell / Rows].vecReel[cell % Rows];

    public Text_ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[SeenFace];

    public void Land(Gs.ReelScreenTable screens) => grid.SetResults(SymbolsOf(screens));

    /// <summary>Shows a screen at once; without one, anything but coins.</summary>
    public void Show(Gs.ReelScreenTable? screens)
    {
        grid.Show(screens is { Screens.Count: > 0 } ? SymbolsOf(screens) : (_, _) => CellScreens.Nothing);
        foreach (int cell in All)
        {
            ReelOf(cell).ShowFaces(true);
        }
    }

    /// <summary>The cells take the first so many tapes in turn.</summary>
    public void TakeTapes(Gs.ReelTapeTable? table, int most = Cells)
    {
        for (int cell = 0; cell < Cells && table is { Tapes.Count: > 0 }; cell++)
        {
            ReelOf(cell).TakeTape(table.Tapes[cell % Math.Min(most, table.Tapes.Count)]);
        }
    }

    public void Listen(Action<int>? lands, Action<int> rests, Action<Text_ReelFace, Gs.ReelSymbol, int> shows)
    {
        foreach (int cell in All)
        {
            var reel = ReelOf(cell);
            (reel.m_iReelNum, reel.m_actWaitStopOver, reel.m_actStopOver, reel.actExtra) = (cell, lands, rests, shows);
        }
    }

    private static CellSource SymbolsOf(Gs.ReelScreenTable screens) => (column, row) => SymbolOf(screens, column * Rows + row);
}
