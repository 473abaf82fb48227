using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// Gives the cells of a grid what a message holds for them. They count column by column from the top. Only the last face of a cell is seen;
/// fillers come before it, and stand where the server has no symbol.
/// </summary>
public static class CellScreens
{
    /// <summary>A symbol that stands for an empty cell, as the server writes it.</summary>
    public static readonly Gs.ReelSymbol Nothing = new() { Id = -1 };

    /// <summary>Reads a table with a screen for each column, and so many hidden rows above. Cells that it leaves out are empty.</summary>
    public static CellSource Cells(this Gs.ReelScreenTable? table, int hidden = 0) =>
        (column, row) => table?.Screens.ElementAtOrDefault(column)?.Symbols.ElementAtOrDefault(hidden + row) ?? Nothing;

    public static IEnumerable<ReelBase> Cells(this IReelGrid grid) => Enumerable.Range(0, grid.Count).SelectMany(grid.Column);

    /// <summary>Gives all cells the first tape.</summary>
    public static void SetTape(this IReelGrid grid, Gs.ReelTapeTable? table)
    {
        if (table is { Tapes: [{ Symbols.Count: > 0 } tape, ..] })
        {
            foreach (var cell in grid.Cells())
            {
                cell.TakeTape(tape);
            }
        }
    }

    public static void SetResults(this IReelGrid grid, CellSource board) => Give(grid, board, static (cell, strip) => cell.m_vecReelResultSymbol = strip);

    /// <summary>Shows a whole board at once.</summary>
    public static void Show(this IReelGrid grid, CellSource board) => Give(grid, board, static (cell, strip) => cell.SetReelFaceInit(strip));

    /// <summary>The strip of a cell whose last face is this symbol.</summary>
    public static RepeatedField<Gs.ReelSymbol> Strip(this IReelGrid grid, Gs.ReelSymbol symbol) =>
        [.. grid.Column(0)[0].Faces.Skip(1).Select(_ => Filler(grid)), symbol.Id < 0 ? Filler(grid) : symbol];

    /// <summary>Hides what turns on a cell while something else lies there.</summary>
    public static void ShowFaces(this ReelBase cell, bool isSeen)
    {
        foreach (var face in cell.Faces)
        {
            face.Node.Active = isSeen;
        }
    }

    private static void Give(IReelGrid grid, CellSource board, Action<ReelBase, RepeatedField<Gs.ReelSymbol>> give)
    {
        for (int column = 0; column < grid.Count; column++)
        {
            foreach (var (row, cell) in grid.Column(column).Index())
            {
                give(cell, grid.Strip(board(column, row)));
            }
        }
    }

    private static Gs.ReelSymbol Filler(IReelGrid grid) => new() { Id = App.World.Random.Range(grid.Fillers.Start.Value, grid.Fillers.End.Value) };
}
