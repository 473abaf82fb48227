/*
 * Runs a game of five reels and three rows in which coins start a respin and scatters start free
 * games. StepOf picks the step for the game being played; the step draws, pays and names the next
 * game with Lead where play moves on. G008State links the steps: Free holds the running free
 * games, Board the respin and Large the coin that won it in a free game. A respin leaves Free in
 * place, so After can lead back to games that remain, and Collect clears the board once the win is
 * taken.
 */
namespace Kavora.Cluster.G008;

/// <summary>
/// Coins are locked and the other cells spin again, also in the free games, where the three middle reels are one with a single large symbol.
/// </summary>
internal sealed class G008Rules : GameRules<G008State>
{
    private const int Scatter = 0;
    private const int Coin = 1;
    private const int Wild = 2;
    private const int Mini = 12;
    private const int Minor = 13;
    private const int Major = 14;
    private const int HighCoin = 15;
    /// <summary>
    /// Fills the cells above and below the large symbol in Spread, where nothing may match.
    /// </summary>
    private const int Nothing = -1;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int MiddleRow = 1;

    private readonly G008Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly CoinMint _outerCoins;
    private readonly CoinMint _largeCoins;
    private readonly Strips _baseStrips;
    private readonly Strips _outerStrips;
    private readonly Strips _joinedStrips;
    private readonly Gs.ReelTapeTable _freeTapes = new();
    private readonly Gs.ReelTapeTable _outerRespinTapes;

    public G008Rules(G008Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _coins = new CoinMint(table);
        // The three mints differ only in their kinds of coins; the rest of the table is shared.
        _outerCoins = new CoinMint(table with { Coins = table.Outer.Coins });
        _largeCoins = new CoinMint(table with { Coins = table.Joined.Coins });
        _baseStrips = new Strips([.. Enumerable.Range(0, Reels).Select(reel => WeightsOf(reel == 0))], Rows);
        // A weight's place in the list is its symbol id, so the order of the table's weights
        // counts. Both outer reels use the same weights.
        _outerStrips = new Strips([.. table.Outer.Weights.Select((weight, id) => (id, weight))], 2, Rows);
        // The joined reels are a single reel with one row, so a stop yields just the large symbol.
        _joinedStrips = new Strips([.. table.Joined.Weights.Select((weight, id) => (id, weight))], 1, 1);
        // The order is that of the screen: left reel, joined reel, right reel.
        _freeTapes.Tapes.Add([_outerStrips.Tapes.Tapes[0], _joinedStrips.Tapes.Tapes[0], _outerStrips.Tapes.Tapes[1]]);

        // One coin of each tape passes as a high one, about as often as those land.
        foreach (var tape in _baseStrips.Tapes.Tapes.Concat(_freeTapes.Tapes))
        {
            // First throws if a tape holds no coin, so the base and free strips must each have
            // one.
            tape.Symbols.First(symbol => symbol.Id == Coin).Id = HighCoin;
        }

        // Jackpot coins pass too, on few tapes, since they seldom land.
        var tapes = _baseStrips.Tapes.Tapes;
        // These tapes have already given their first coin to the high one, so each needs at least
        // two coins for a jackpot to find one left.
        foreach (var (tape, jackpot) in new[] { (tapes[0], Mini), (tapes[2], Minor), (tapes[4], Major), (_freeTapes.Tapes[1], Mini) })
        {
            tape.Symbols.Last(symbol => symbol.Id == Coin).Id = jackpot;
        }

        // Clients give a low coin in a respin the values of the base game, which never land beside a large coin.
        _outerRespinTapes = new Strips([.. WeightsOf(true).Select(row => (row.Symbol == Coin ? HighCoin : row.Symbol, row.Weight))], 1, Rows).Tapes;
        // The coins of this tape are high ones already, so the search is for HighCoin and not for
        // Coin.
        _outerRespinTapes.Tapes[0].Symbols.Last(symbol => symbol.Id == HighCoin).Id = Mini;
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three scatters on the reels, in free games a large one"),
        new("respin", "1 puts enough coins on the reels to start the respin, in free games a large one"),
        new("large", "the large symbol of a free game, 0 to 11"),
        new("coin", "the kind of a coin: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR"),
        new("value", "what a coin is worth, 0 the least"),
        new("land", "how many coins land in a round of the respin; all fifteen cells full win GRAND"),
    ];

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G008State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameVoltaris => Respin,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G008State own, Gs.EnumCollectGameType kind)
    {
        // Large is left as it is; StartRespin sets it anew, to null for a respin from the base
        // game.
        own.Board = null;
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            // This kind closes the round, so the free games go too. Other kinds keep them, since
            // they may have games left.
            own.Free = null;
        }
        else if (own.Free is { IsOver: true })
        {
            // SpinFree returns early when a large coin starts a respin. If that was the last free
            // game, the feature is ended here instead.
            round.EndFeature();
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G008State own) => round.Next switch
    {
        Gs.EnumGameType.GameFree => _freeTapes,
        Gs.EnumGameType.GameVoltaris when own.Large is not null => _outerRespinTapes,
        _ => _baseStrips.Tapes,
    };

    protected override void Tell(Round round, G008State own)
    {
        var info = round.Reply.G008ExtraInfo = new Gs.G008ExtraInfo { FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree) };
        if (own.Board is { } board)
        {
            info.VoltarisRemainRound = board.RoundsLeft;
            info.IsJpGrand = WinsGrand(own);
            info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
            info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }
    }

    private static Gs.EnumGameType After(G008State own) =>
        own.Free is { IsOver: false } ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase;

    /// <summary>
    /// The first reel's wild keeps its entry with weight 0, so the list has one entry for each
    /// symbol on either kind of reel.
    /// </summary>
    private IReadOnlyList<(int Symbol, int Weight)> WeightsOf(bool isFirstReel) =>
        [.. _table.Symbols.Select(row => (row.Id, isFirstReel && row.Id == Wild ? 0 : row.Weight))];

    private void SpinBase(Round round, G008State own)
    {
        var window = StopBase(round.Draws);
        var coins = _coins.Load(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));
        if (coins.Count >= _table.Respin.Coins)
        {
            // A cell without a coin yields null, which the board takes as an empty cell. The cells
            // keep the window's order, reel by reel, on which AllCells relies.
            StartRespin(round, own, window.Cells.Select(coins.GetValueOrDefault), null);
        }
        else if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            own.Free = new FreeRounds { Total = _table.Free.Games };
            round.Lead(Gs.EnumGameType.GameFree);
            WinFreeGames(round, window.All(Scatter));
        }
    }

    /// <summary>A spin wins one feature at most.</summary>
    private Window StopBase(Draws draws)
    {
        // Forced symbols are put in on each try, so the test sees the final window. With 3
        // scatters and 6 coins needed, a window with 3 and 6 is drawn again, while one with 3 and
        // 5 stands.
        Window window;
        do
        {
            window = _baseStrips.Stop(draws);
            window.PutForced(draws, "free", Scatter, _table.Free.Scatters, inMiddle: true);
            window.PutForced(draws, "respin", Coin, _table.Respin.Coins, inMiddle: false);
        }
        while (window.Count(Scatter) >= _table.Free.Scatters && window.Count(Coin) >= _table.Respin.Coins);
        return window;
    }

    private void SpinFree(Round round, G008State own)
    {
        // The free games must have been created, as SpinBase does before it leads here.
        own.Free!.Begin();
        var (outer, joined) = StopFree(round.Draws, own.Free);
        var coins = _outerCoins.Load(round, outer, round.Bet);
        var large = _largeCoins.Load(round, joined, round.Bet);
        round.Reply.CurrReelScreenTable = JoinedStrips.Picture(outer, joined);
        own.Free.Keep(round);
        // Wins are found on this spread window, not on the picture sent to the client.
        var paying = Spread(outer, joined[0, 0]);
        round.Pay(_pays.Find(paying));
        if (large.Count > 0)
        {
            // Only the six cells of the outer reels go to the board; the large coin is kept beside
            // it and paid at the end.
            StartRespin(round, own, outer.Cells.Select(coins.GetValueOrDefault), large.Values.Single());
            return;
        }

        if (joined[0, 0] == Scatter)
        {
            own.Free.Extra = _table.Free.MoreGames;
            // The points are reels 1, 2 and 3 in the middle row, so WinFreeGames pays one large
            // scatter as three.
            WinFreeGames(round, new() { Points = { Enumerable.Range(1, Reels - 2).Select(reel => paying.Point(reel, MiddleRow)) } });
        }

        // Checked only after Extra has been set, so that games just won are known.
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>The last game is drawn anew until all have won enough.</summary>
    private (Window Outer, Window Joined) StopFree(Draws draws, FreeRounds free)
    {
        // Takes judges each try by the wins of its spread window, and is told when a large scatter
        // or coin leads on to more play. The forced draws are applied first, so that it judges
        // what will be shown.
        Window outer, joined;
        do
        {
            outer = _outerStrips.Stop(draws);
            joined = _joinedStrips.Stop(draws);
            joined[0, 0] = draws.Forced("large") ?? joined[0, 0];
            joined.PutForced(draws, "free", Scatter, 1, inMiddle: false);
            joined.PutForced(draws, "respin", Coin, 1, inMiddle: false);
        }
        while (!free.Takes(_pays.Find(Spread(outer, joined[0, 0])), leadsOn: joined[0, 0] is Scatter or Coin));
        return (outer, joined);
    }

    /// <summary>The large symbol counts once on each reel that it covers.</summary>
    private static Window Spread(Window outer, int large)
    {
        // A large symbol 5 gives each middle reel the cells -1, 5, -1. Filling the cells with it
        // would count three on each of three reels and multiply the ways by 27.
        return new Window([Column(0), Middle(), Middle(), Middle(), Column(1)], 0, Rows);

        int[] Middle() => [Nothing, large, Nothing];

        int[] Column(int reel) => [.. Enumerable.Range(0, Rows).Select(row => outer[reel, row])];
    }

    /// <summary>Clients add the scatters' pay themselves.</summary>
    private void WinFreeGames(Round round, Gs.WinScreenTable scatters)
    {
        // The pay follows the number of points passed in, so the caller must list one for each
        // scatter that is to count.
        decimal coins = Coins.Times(round.Bet, _table.Free.OddsOf(scatters.Points.Count));
        round.Trigger(Gs.EnumGameType.GameFree, scatters, coins);
        round.WinUnsaid(coins);
        round.LightScatters();
    }

    private void StartRespin(Round round, G008State own, IEnumerable<LockedCoin?> cells, LockedCoin? large)
    {
        own.Board = new CoinBoard { Cells = [.. cells], RoundsLeft = _table.Respin.Rounds };
        own.Large = large;
        round.Lead(Gs.EnumGameType.GameVoltaris);
    }

    /// <summary>
    /// Plays one round of the respin. The outer reels have coin kinds of their own, so a respin won
    /// by a large coin lands from their mint.
    /// </summary>
    private void Respin(Round round, G008State own)
    {
        var board = own.Board!;
        (own.Large is null ? _coins : _outerCoins).Land(round, board);
        // For a large coin AllCells makes nine cells of the board's six: the left reel, the large
        // coin three times and the right reel.
        round.Reply.CurrReelScreenTable = CoinMint.Picture(AllCells(own), Rows);
        if (board.IsOver)
        {
            round.Lead(After(own));
            // The large coin is added to the cells to be paid; it is null for a respin from the
            // base game, which adds an empty cell. Nothing is offered while rounds remain.
            round.Offer(Gs.EnumCollectGameType.CollectG008Voltaris, _coins.PayOut(round, [.. board.Cells, own.Large], WinsGrand(own)), paidApart: false);
        }
    }

    /// <summary>In free games the large coin's reel stands between the others.</summary>
    private static IEnumerable<LockedCoin?> AllCells(G008State own) => own.Large is null
        ? own.Board!.Cells
        : [.. own.Board!.Cells.Take(Rows), .. Enumerable.Repeat(own.Large, Rows), .. own.Board.Cells.Skip(Rows)];

    /// <summary>
    /// The board beside a large coin has only six cells, so filling it does not win GRAND.
    /// </summary>
    private static bool WinsGrand(G008State own) => own.Large is null && own.Board!.IsFull;
}
