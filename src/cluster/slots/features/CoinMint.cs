namespace Kavora.Cluster;

/// <summary>Draws the coins of a machine, on its reels and on the board of a respin, and knows what they win in the end.</summary>
internal sealed class CoinMint
{
    private readonly MintTable _table;
    private readonly int[] _jackpotCoins;

    public CoinMint(MintTable table)
    {
        _table = table;
        _jackpotCoins = [.. table.Coins.Where(coin => coin.Odds is null).Select(coin => coin.Id)];
    }

    /// <summary>For machines with locks on their jackpots: how many the round's bet has opened. The others pay their base; coins name theirs.</summary>
    public Func<Round, int>? OpenJackpots { get; init; }

    /// <summary>How clients read a board: column by column, an empty cell as -1.</summary>
    public static Gs.ReelScreenTable Picture(IEnumerable<LockedCoin?> cells, int rows)
    {
        var picture = new Gs.ReelScreenTable();
        foreach (var column in cells.Chunk(rows))
        {
            var screen = new Gs.ReelScreen();
            screen.Symbols.Add(column.Select(coin => coin is null
                ? new Gs.ReelSymbol { Id = -1 }
                : new Gs.ReelSymbol { Id = coin.Symbol, ExtraInfo = Extra(coin) }));
            picture.Screens.Add(screen);
        }

        return picture;
    }

    /// <summary>Cells of a board as columns and rows.</summary>
    public static Gs.WinScreenTable Points(IEnumerable<int> cells, int rows) =>
        new() { Points = { cells.Select(cell => new Gs.SymbolPoint { X = cell / rows, Y = cell % rows }) } };

    /// <summary>Gives every coin on the reels its kind's worth. The draw "coin" may turn a coin into another kind.</summary>
    public Dictionary<(int Reel, int Row), LockedCoin> Load(Round round, Window window, decimal bet)
    {
        var coins = new Dictionary<(int Reel, int Row), LockedCoin>();
        foreach (var cell in window.Cells.Where(cell => _table.Coins.Any(coin => coin.Id == window[cell.Reel, cell.Row])).ToArray())
        {
            var coin = Draw(round, bet);
            window[cell.Reel, cell.Row] = coin.Symbol;
            window.Load(cell.Reel, cell.Row, Extra(coin));
            coins[cell] = coin;
        }

        return coins;
    }

    /// <summary>Gives the worth of jackpot coins a name of its own, for machines that read it by that.</summary>
    public Gs.ReelScreenTable NameJackpots(Gs.ReelScreenTable table)
    {
        foreach (var symbol in table.Screens.SelectMany(screen => screen.Symbols).Where(symbol => _jackpotCoins.Contains(symbol.Id)))
        {
            symbol.ExtraInfo = symbol.ExtraInfo.Replace("\"Coins\"", "\"JPCoins\"", StringComparison.Ordinal);
        }

        return table;
    }

    /// <summary>Plays a round of the respin, perhaps with a bet of its own or with a least number of coins that land.</summary>
    public void Land(Round round, CoinBoard board, int least = 0, decimal? bet = null) =>
        board.Land(round.Draws, _table.Respin, () => Draw(round, bet ?? round.Bet), least);

    /// <summary>What a respin's board wins in the end. Its jackpots are told of.</summary>
    public decimal PayOut(Round round, IReadOnlyList<LockedCoin?> coins, bool winsGrand)
    {
        round.HitJackpot(JackpotsOn(round, coins, winsGrand));
        return WinOf(round, coins, winsGrand);
    }

    public decimal WinOf(Round round, IReadOnlyList<LockedCoin?> coins, bool winsGrand) =>
        JackpotsOn(round, coins, winsGrand) + coins.OfType<LockedCoin>().Where(coin => !IsJackpot(coin)).Sum(coin => coin.Coins);

    public bool IsJackpot(LockedCoin coin) => _jackpotCoins.Contains(coin.Symbol);

    /// <summary>What a coin carries, as JSON text.</summary>
    public static string Extra(LockedCoin coin) => coin.Prize switch
    {
        null => $$"""{"Coins":"{{Coins.Text(coin.Coins)}}"}""",
        JackpotNames.None => $$"""{"Coins":"{{Coins.Text(coin.Coins)}}","JPPrize":"{{JackpotNames.None}}","JPCoins":"0"}""",
        _ => $$"""{"Coins":"0","JPPrize":"{{coin.Prize}}","JPCoins":"{{Coins.Text(coin.Coins)}}"}""",
    };

    /// <summary>A jackpot, 0 the smallest, as a multiple of the bet.</summary>
    public decimal OddsOf(Round round, int jackpot) => jackpot >= OpenJackpots?.Invoke(round) ? _table.Facts.Jackpots[jackpot] : round.Jackpots[jackpot];

    public LockedCoin Draw(Round round, decimal bet)
    {
        int place = round.Draws.Weighted("coin", [.. _table.Coins.Select(row => row.Weight)]);
        var kind = _table.Coins[place];
        int jackpot = _table.Coins.Take(place).Count(row => row.Odds is null);
        var (odds, prize) = kind.Odds is { } values
            ? (values[round.Draws.Weighted("value", kind.OddsWeights!)], JackpotNames.None)
            : (OddsOf(round, jackpot), JackpotNames.All[jackpot]);
        return new LockedCoin(kind.Id, Coins.Times(bet, odds), OpenJackpots is null ? null : prize);
    }

    /// <summary>The first jackpot coin of a kind wins the grown jackpot, each further one its base. A full board can win the greatest.</summary>
    private decimal JackpotsOn(Round round, IReadOnlyList<LockedCoin?> coins, bool winsGrand)
    {
        decimal win = winsGrand ? round.Jackpot(_table.Facts.Jackpots.Count - 1) : 0;
        foreach (var kind in coins.OfType<LockedCoin>().Where(IsJackpot).GroupBy(coin => coin.Symbol))
        {
            int jackpot = Array.IndexOf(_jackpotCoins, kind.Key);
            win += Coins.Times(round.Bet, OddsOf(round, jackpot)) + ((kind.Count() - 1) * JackpotBase(round, jackpot));
        }

        return win;
    }

    private decimal JackpotBase(Round round, int jackpot) => Coins.Times(round.Bet, _table.Facts.Jackpots[jackpot]);
}
