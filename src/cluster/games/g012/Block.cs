namespace Kavora.Cluster.G012;

/// <summary>Locked chillis that have grown into one.</summary>
internal sealed record Block(int Column, int Row, int Width, int Height)
{
    /// <summary>The sizes of blocks, the largest first. Clients have a chilli for each of these sizes and for no other.</summary>
    private static readonly (int Width, int Height)[] Sizes =
        [(5, 3), (4, 3), (5, 2), (3, 3), (4, 2), (3, 2), (2, 3), (2, 2), (1, 3), (1, 2), (1, 1)];

    public int Area => Width * Height;

    /// <summary>Joins the filled cells of a board into blocks as large as possible, and tells them as they open: the smallest first.</summary>
    public static IReadOnlyList<Block> Join(IReadOnlyList<bool> cells, int rows)
    {
        bool[] left = cells.ToArray();
        var blocks = new List<Block>();
        foreach (var (width, height) in Sizes)
        {
            for (int column = 0; column <= (left.Length / rows) - width; column++)
            {
                for (int row = 0; row <= rows - height; row++)
                {
                    var block = new Block(column, row, width, height);
                    if (block.Cells.All(cell => left[(cell.Column * rows) + cell.Row]))
                    {
                        blocks.Add(block);
                        block.Cells.ToList().ForEach(cell => left[(cell.Column * rows) + cell.Row] = false);
                    }
                }
            }
        }

        return [.. blocks.OrderBy(block => block.Area)];
    }

    public Gs.WinScreenTable ToMessage(int symbol)
    {
        var table = new Gs.WinScreenTable();
        table.Points.Add(Cells.Select(cell => new Gs.SymbolPoint { X = cell.Column, Y = cell.Row, Symbol = new Gs.ReelSymbol { Id = symbol } }));
        return table;
    }

    private IEnumerable<(int Column, int Row)> Cells =>
        from column in Enumerable.Range(Column, Width)
        from row in Enumerable.Range(Row, Height)
        select (column, row);
}
