namespace Kavora.Cluster.G021;

/// <summary>The board of the respin: the reels' cells with as many above them, whose rows open one by one as pumpkins gather.</summary>
internal sealed class Tower(CoinBoard board, IReadOnlyList<int> locks)
{
    private const int Rows = 4;
    private const int Height = 2 * Rows;

    /// <summary>The pumpkins that count and will be paid.</summary>
    public IReadOnlyList<LockedCoin> Open => CoinsBelow(OpenRows);

    public bool IsOver => board.IsOver;

    /// <summary>A row that opens may bring the pumpkins that open the next.</summary>
    private int OpenRows => locks.TakeWhile((needed, row) => CoinsBelow(row).Count >= needed).Count();

    /// <summary>A new board, from the reels' cells column by column.</summary>
    public static CoinBoard Over(IEnumerable<LockedCoin?> reels, int rounds) =>
        new() { Cells = [.. reels.Chunk(Rows).SelectMany(column => new LockedCoin?[Rows].Concat(column))], RoundsLeft = rounds };

    /// <summary>Only a pumpkin that counts gives the rounds back.</summary>
    public void Spin(Round round, CoinMint mint)
    {
        var (before, rounds) = (Open.Count, board.RoundsLeft);
        mint.Land(round, board);
        if (Open.Count == before)
        {
            board.RoundsLeft = rounds - 1;
        }
    }

    /// <summary>The lower half is the reply's own screen, each upper row a child, the lowest first.</summary>
    public void Show(Gs.APISpinResponse reply, Func<Gs.ReelScreenTable, Gs.ReelScreenTable> named)
    {
        reply.CurrReelScreenTable = reply.CurrReelScreenScoreTable = named(CoinMint.Picture(board.Cells.Where((_, cell) => cell % Height >= Rows), Rows));
        reply.ScreenChildList = new Gs.CommonScreenChildList();
        for (int child = 0; child < Rows; child++)
        {
            var row = named(CoinMint.Picture(board.Cells.Where((_, cell) => cell % Height == Rows - 1 - child), 1));
            reply.ScreenChildList.List.Add(
                new Gs.CommonScreenChild { CurrReelScreenTable = row, CurrReelScreenScoreTable = row, CurrentScreenLock = child >= OpenRows });
        }

        reply.SumSymbolCountMap.Add(Open.CountBy(coin => coin.Symbol).ToDictionary());
    }

    private List<LockedCoin> CoinsBelow(int openRows) => [.. board.Cells.Where((_, cell) => cell % Height >= Rows - openRows).OfType<LockedCoin>()];
}
