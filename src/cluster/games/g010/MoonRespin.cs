namespace Kavora.Cluster.G010;

/// <summary>
/// A fixed number of spins on one board or two. A red moon is worth all coins that have won the respin, and a full board pays double. The
/// first board counts the spins of both.
/// </summary>
internal sealed class MoonRespin(G010Table table, CoinMint mint)
{
    public const int RedMoon = 2;

    private const int FirstJackpot = 15;

    public void Begin(Round round, G010State own)
    {
        own.Second = round.Bet >= round.FeatureBet ? new CoinBoard { Cells = [.. own.Board!.Cells] } : null;
        own.Moon = Sum(round, own.Board!.Cells.OfType<LockedCoin>(), []);
        own.Selected = null;
    }

    /// <summary>Plays a spin; the answer is the cells of the first board that it has filled.</summary>
    public IReadOnlyList<int> Spin(Round round, G010State own)
    {
        int oneIn = own.Second is null ? table.Moons.SingleLandsOneIn : table.Respin.LandsOneIn;
        var added = Land(round, own.Board!, own.Moon, oneIn);
        if (own.Second is { } second)
        {
            Land(round, second, own.Moon, oneIn);
        }

        own.Board!.HasSpun = true;
        own.Board.RoundsLeft--;
        return added;
    }

    public void Select(Round round, G010State own)
    {
        own.Selected = round.Draws.Number("more", table.Moons.MoreSpins.Count);
        own.Board!.RoundsLeft += table.Moons.MoreSpins[own.Selected.Value];
    }

    /// <summary>What the next spin plays; none when the respin is over.</summary>
    public Gs.EnumGameType? Next(Round round, G010State own) =>
        own.Board!.IsFull && own.Second is not { IsFull: false } ? null
        : own.Board.RoundsLeft > 0 ? Gs.EnumGameType.GameVoltaris
        : own.Selected is null && round.Draws.Happens("select", table.Moons.SelectOneIn) ? Gs.EnumGameType.GameSelect
        : null;

    public decimal WinOf(Round round, G010State own) => Count(round, own, static _ => true);

    /// <summary>The part of the respin's win that comes from jackpot coins.</summary>
    public decimal JackpotsOf(Round round, G010State own) => Count(round, own, static coin => coin.Symbol >= FirstJackpot);

    /// <summary>The second board is counted first, as players see it.</summary>
    private decimal Count(Round round, G010State own, Func<LockedCoin, bool> counts)
    {
        HashSet<int> won = [];
        return new[] { own.Second, own.Board }.OfType<CoinBoard>().Sum(board =>
            Sum(round, board.Cells.OfType<LockedCoin>().Where(counts), won) * (board.IsFull ? 2 : 1));
    }

    /// <summary>The first coin of a jackpot wins it with all its growth, each further one its base.</summary>
    private decimal Sum(Round round, IEnumerable<LockedCoin> coins, HashSet<int> won) => coins.Sum(coin =>
        coin.Symbol < FirstJackpot || won.Add(coin.Symbol) ? coin.Coins : Coins.Times(round.Bet, table.Facts.Jackpots[coin.Symbol - FirstJackpot]));

    private List<int> Land(Round round, CoinBoard board, decimal moon, int oneIn)
    {
        var empty = board.Empty;
        var cells = round.Draws.Forced("land") is { } count ? [.. empty.Take(count)] : empty.FindAll(_ => round.Draws.Happens("lands here", oneIn));
        cells.ForEach(cell => board.Cells[cell] = round.Draws.Happens("moon", table.Moons.OneIn) ? new LockedCoin(RedMoon, moon) : mint.Draw(round, round.Bet));
        return cells;
    }
}
