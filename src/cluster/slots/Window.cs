using System.Collections.Concurrent;

namespace Kavora.Cluster;

/// <summary>A screen of reels: the visible rows with the hidden ones above and below, as clients need them to roll in.</summary>
internal sealed class Window
{
    private static readonly ConcurrentDictionary<(int Reels, int Rows), (int Reel, int Row)[]> CellsOfSizes = new();

    private readonly int[][] _columns;
    private readonly int _above;

    /// <summary>The symbols as messages, once something is to be told of them. They stay the same ones, and follow every change.</summary>
    private Gs.ReelSymbol[][]? _told;

    /// <param name="columns">The symbols of each reel from the top. The window keeps the lists and changes them.</param>
    /// <param name="above">How many of them are hidden above the visible ones.</param>
    /// <param name="rows">How many are visible.</param>
    public Window(int[][] columns, int above, int rows)
    {
        _columns = columns;
        _above = above;
        Rows = rows;
        Cells = CellsOfSizes.GetOrAdd((columns.Length, rows), size =>
            [.. from reel in Enumerable.Range(0, size.Reels) from row in Enumerable.Range(0, size.Rows) select (reel, row)]);
    }

    public int Reels => _columns.Length;

    public int Rows { get; }

    public IReadOnlyList<(int Reel, int Row)> Cells { get; }

    private Gs.ReelSymbol[][] Told => _told ??= Array.ConvertAll(_columns, column => Array.ConvertAll(column, id => new Gs.ReelSymbol { Id = id }));

    /// <summary>The symbol at a reel and a visible row, both from 0.</summary>
    public int this[int reel, int row]
    {
        get => _columns[reel][_above + row];
        set
        {
            _columns[reel][_above + row] = value;
            _told?[reel][_above + row].Id = value;
        }
    }

    public int Count(int symbol)
    {
        int count = 0;
        foreach (int[] column in _columns)
        {
            count += column.AsSpan(_above, Rows).Count(symbol);
        }

        return count;
    }

    /// <summary>What a symbol carries, as JSON text.</summary>
    public void Load(int reel, int row, string extra) => Told[reel][_above + row].ExtraInfo = extra;

    /// <summary>Moves a reel up by so many rows. What leaves it at one end comes in at the other.</summary>
    public void Turn(int reel, int rows)
    {
        _columns[reel] = Turned(_columns[reel]);
        _told?[reel] = Turned(_told[reel]);

        T[] Turned<T>(T[] column) => [.. column.Select((_, i) => column[(i + rows + column.Length) % column.Length])];
    }

    public Gs.SymbolPoint Point(int reel, int row) => new() { X = reel, Y = row, Symbol = new Gs.ReelSymbol { Id = this[reel, row] } };

    /// <summary>The visible cells that hold a symbol.</summary>
    public Gs.WinScreenTable All(int symbol) =>
        new() { Points = { Cells.Where(cell => this[cell.Reel, cell.Row] == symbol).Select(cell => Point(cell.Reel, cell.Row)) } };

    /// <summary>Puts a forced picture in place: reels from the left, rows from the top.</summary>
    public void Overwrite(int[][] columns)
    {
        for (int reel = 0; reel < Math.Min(columns.Length, Reels); reel++)
        {
            int[] symbols = columns[reel];
            for (int row = 0; row < Math.Min(symbols.Length, Rows); row++)
            {
                this[reel, row] = symbols[row];
            }
        }
    }

    /// <summary>
    /// With the draw forced, so many cells get a symbol: from the left in the middle row, or in the outer rows, so that both can be forced at
    /// once.
    /// </summary>
    public void PutForced(Draws draws, string draw, int symbol, int count, bool inMiddle)
    {
        if (!draws.Happens(draw, oneIn: 0))
        {
            return;
        }

        foreach (var (reel, row) in Cells.Where(cell => cell.Row == 1 == inMiddle).Take(count))
        {
            this[reel, row] = symbol;
        }
    }

    public Gs.ReelScreenTable ToMessage(bool withHidden = true)
    {
        var table = new Gs.ReelScreenTable();
        foreach (var column in Told)
        {
            var (first, count) = withHidden ? (0, column.Length) : (_above, Rows);
            var screen = new Gs.ReelScreen { Symbols = { Capacity = count } };
            foreach (var symbol in column.AsSpan(first, count))
            {
                screen.Symbols.Add(symbol);
            }

            table.Screens.Add(screen);
        }

        return table;
    }
}
