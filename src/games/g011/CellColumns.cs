using Google.Protobuf.Collections;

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
        return column[(column.Count > Rows ? HiddenRows : 0) + cell % Rows];
    }

    public Text_Reel ReelOf(int cell) => grid.vecReelGroup[cell / Rows].vecReel[cell % Rows];

    public Text_ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[SeenFace];

    public void Land(Gs.ReelScreenTable screens)
    {
        foreach (int cell in All)
        {
            ReelOf(cell).m_vecReelResultSymbol = Strip(SymbolOf(screens, cell));
        }
    }

    /// <summary>Shows a screen at once; without one, anything but coins.</summary>
    public void Show(Gs.ReelScreenTable? screens)
    {
        foreach (int cell in All)
        {
            ReelOf(cell).SetReelFaceInit(Strip(screens is { Screens.Count: > 0 } ? SymbolOf(screens, cell) : Filler()));
            ShowFaces(cell, true);
        }
    }

    public void ShowFaces(int cell, bool isSeen) => ReelOf(cell).m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    /// <summary>The cells take the first so many tapes in turn.</summary>
    public void TakeTapes(Gs.ReelTapeTable? table, int most = Cells)
    {
        for (int cell = 0; cell < Cells && table is { Tapes.Count: > 0 }; cell++)
        {
            var tape = ReelOf(cell).m_pbReelSymbolGridle = table.Tapes[cell % Math.Min(most, table.Tapes.Count)];
            ReelOf(cell).m_iReelGridleNum = grid.World.Random.Range(0, tape.Symbols.Count);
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

    private Gs.ReelSymbol Filler() => new() { Id = grid.World.Random.Range(CoinFaces.Kinds.FirstFiller, CoinFaces.Kinds.AfterFiller) };

    private RepeatedField<Gs.ReelSymbol> Strip(Gs.ReelSymbol symbol) => [Filler(), symbol.Id < 0 ? Filler() : symbol];
}
