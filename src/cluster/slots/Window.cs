namespace Kavora.Cluster;

/// <summary>A screen of reels: the visible rows with the hidden ones above and below, as clients need them to roll in.</summary>
internal sealed class Window
{
    private readonly Gs.ReelSymbol[][] _columns;
    private readonly int _above;

    public Window(int[][] columns, int above, int rows)
    {
        _columns = [.. columns.Select(column => column.Select(id => new Gs.ReelSymbol { Id = id }).ToArray())];
        _above = above;
        Rows = rows;
    }

    public int Reels => _columns.Length;

    public int Rows { get; }

    /// <summary>The symbol at a reel and a visible row, both from 0.</summary>
    public int this[int reel, int row]
    {
        get => _columns[reel][_above + row].Id;
        set => _columns[reel][_above + row].Id = value;
    }

    public IEnumerable<(int Reel, int Row)> Cells =>
        from reel in Enumerable.Range(0, Reels)
        from row in Enumerable.Range(0, Rows)
        select (reel, row);

    public int Count(int symbol) => Cells.Count(cell => this[cell.Reel, cell.Row] == symbol);

    /// <summary>What a symbol carries, as JSON text.</summary>
    public void Load(int reel, int row, string extra) => _columns[reel][_above + row].ExtraInfo = extra;

    /// <summary>Moves a reel up by so many rows. What leaves it at one end comes in at the other.</summary>
    public void Turn(int reel, int rows)
    {
        var column = _columns[reel];
        _columns[reel] = [.. column.Select((_, i) => column[(i + rows + column.Length) % column.Length])];
    }

    public Gs.SymbolPoint Point(int reel, int row) => new() { X = reel, Y = row, Symbol = new Gs.ReelSymbol { Id = this[reel, row] } };

    /// <summary>Puts a forced picture in place: reels from the left, rows from the top.</summary>
    public void Overwrite(int[][] columns)
    {
        for (var reel = 0; reel < Math.Min(columns.Length, Reels); reel++)
        {
            var symbols = columns[reel];
            for (var row = 0; row < Math.Min(symbols.Length, Rows); row++)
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
        foreach (var column in _columns)
        {
            var screen = new Gs.ReelScreen();
            screen.Symbols.Add(withHidden ? column : column.Skip(_above).Take(Rows));
            table.Screens.Add(screen);
        }

        return table;
    }
}
