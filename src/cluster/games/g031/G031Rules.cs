/*
 * Runs a slot machine of five reels and four rows whose coins pay in the spin that shows them, and
 * whose respin locks coins on a board of 29 cells cut into five grids. StepOf picks SpinBase or
 * Respin. StartRespin copies the window onto a CoinBoard in G031State, and Respin fills that board
 * round by round through Fall and Land. Once the board is over, the jackpots of full grids and the
 * worth of the coins are offered as one sum, and Collect drops the board.
 */
namespace Kavora.Cluster.G031;

/// <summary>Every coin on the reels pays at once. Three Surgecoins start a respin on five grids, of which each full one wins its jackpot. It goes on until its coins are worth enough.</summary>
internal sealed class G031Rules : GameRules<G031State>
{
    private const int Surgecoin = 1;
    private const int Wild = 4;
    private const int Reels = 5;
    private const int Rows = 4;

    /// <summary>The cells of each jackpot, the smallest first. The reels become the last two.</summary>
    private static readonly Range[] Grids = [0..2, 2..5, 5..9, 9..14, 14..29];

    private readonly G031Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly CoinMint _respinCoins;
    private readonly Strips _strips;

    public G031Rules(G031Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _coins = new CoinMint(table);
        // Draws from RespinCoins in place of Coins; the rest of the table is the same.
        _respinCoins = new CoinMint(table with { Coins = table.RespinCoins });
        _strips = new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => table.Symbols.Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : row.Weight)).ToArray())], Rows);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("respin", "1 puts three Surgecoins on the reels"),
        new("coin", "the kind of a coin: 0 low, 1 high"),
        new("value", "what a coin is worth, 0 the least"),
        new("land", "how many coins land in a round of the respin"),
        new("cell", "which of the empty cells takes a coin, 0 the first from MINI on"),
    ];

    protected override Window FirstScreen(Round round)
    {
        var window = _strips.Stop(round.Draws);
        _coins.Load(round, window, round.FeatureBet);
        return window;
    }

    protected override Action<Round, G031State> StepOf(Gs.EnumGameType game) => game == Gs.EnumGameType.GameVoltaris ? Respin : SpinBase;

    protected override void Collect(Round round, G031State own, Gs.EnumCollectGameType kind) => own.Board = null;

    protected override Gs.ReelTapeTable NextTapes(Round round, G031State own) => _strips.Tapes;

    protected override void Tell(Round round, G031State own)
    {
        var info = round.Reply.G031ExtraInfo = new Gs.G031ExtraInfo();
        // The board outlives its last round until it is collected, so clients are told of it till
        // then.
        if (own.Board is { } board)
        {
            info.VoltarisRemainRound = board.RoundsLeft;
            info.JpEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }
    }

    /// <summary>Clients read a grid column by column.</summary>
    private static Gs.ReelScreenTable Picture(LockedCoin?[] grid) =>
        CoinMint.Picture(grid.Index().OrderBy(cell => cell.Index % Reels).Select(cell => cell.Item), Math.Max(1, grid.Length / Reels));

    private void SpinBase(Round round, G031State own)
    {
        var window = _strips.Stop(round.Draws);
        window.PutForced(round.Draws, "respin", Surgecoin, _table.Respin.Coins, inMiddle: true);
        var coins = _coins.Load(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));
        bool starts = window.Count(Surgecoin) >= _table.Respin.Coins;
        if (starts || coins.Count > 0)
        {
            decimal worth = coins.Values.Sum(coin => coin.Coins);
            var cells = new Gs.WinScreenTable { Points = { coins.Keys.Select(cell => window.Point(cell.Reel, cell.Row)) } };
            round.Trigger(starts ? Gs.EnumGameType.GameVoltaris : Gs.EnumGameType.GameBase, cells, worth);
            round.WinUnsaid(worth);
        }

        if (starts)
        {
            StartRespin(round, own, window, coins);
        }
    }

    private void StartRespin(Round round, G031State own, Window window, Dictionary<(int Reel, int Row), LockedCoin> coins)
    {
        // One flat array in the order of Grids. Its first 9 cells belong to the three small grids
        // and start empty.
        var cells = new LockedCoin?[Grids[^1].End.Value];
        foreach (var (reel, row) in window.Cells)
        {
            // The window is laid down row by row from cell 9: its top row fills 9 to 13, the
            // fourth grid, and the other rows fill 14 to 28. Reel 2, row 1 goes to 9 + 5 + 2 = 16.
            // A Surgecoin holds its cell with a worth of 0, and null means empty.
            cells[Grids[^2].Start.Value + (row * Reels) + reel] = window[reel, row] == Surgecoin
                ? new LockedCoin(Surgecoin, 0)
                : coins.GetValueOrDefault((reel, row));
        }

        own.Board = new CoinBoard { Cells = cells, RoundsLeft = _table.Respin.Rounds };
        round.Lead(Gs.EnumGameType.GameVoltaris);
    }

    /// <summary>The small grids fill sooner than the others, or their jackpots would hardly ever be won. The answer is whether one got a coin.</summary>
    private bool Fall(Round round, CoinBoard board)
    {
        int before = board.Filled.Count;
        // Zip ends with the shorter list, so FallsOneIn needs an entry for each grid in the same
        // order; a grid without one would get no coins here.
        foreach (var (grid, oneIn) in Grids.Zip(_table.FallsOneIn))
        {
            for (int cell = grid.Start.Value; cell < grid.End.Value; cell++)
            {
                board.Cells[cell] ??= round.Draws.Happens("falls here", oneIn) ? _respinCoins.Draw(round, round.Bet) : null;
            }
        }

        return board.Filled.Count > before;
    }

    private void Respin(Round round, G031State own)
    {
        var board = own.Board!;
        // A number waiting for "land" switches Fall off, so that only Land can add coins in that
        // round.
        bool hasFallen = !round.Draws.Waiting.Contains("land") && Fall(round, board);
        // Coins that have just fallen count here already. If the last round finds the board worth
        // less than LeastWin bets, at least one coin is asked for: with LeastWin at 10 and a bet
        // of 2, that is below 20.
        _respinCoins.Land(round, board, least: board.RoundsLeft == 1 && _coins.WinOf(round, board.Cells, winsGrand: false) < _table.LeastWin * round.Bet ? 1 : 0);
        // Set after Land, which is handed the same board, so a fallen coin gives back the full
        // number of rounds whatever the count is by then.
        board.RoundsLeft = hasFallen ? _table.Respin.Rounds : board.RoundsLeft;
        // The slices are copies, so they are taken only once the round's coins lie on the board.
        var grids = Grids.Select(grid => board.Cells[grid]).ToArray();
        round.Reply.CurrReelScreenTable = Picture(grids[0]);
        round.Reply.ScreenChildList = new Gs.CommonScreenChildList { List = { grids.Skip(1).Select(grid => new Gs.CommonScreenChild { CurrReelScreenTable = Picture(grid) }) } };
        if (board.IsOver)
        {
            // A single empty cell loses the grid's jackpot. A grid's place in Grids is the number
            // of its jackpot, so reordering them would change what is paid.
            decimal jackpots = grids.Select((grid, jackpot) => grid.Contains(null) ? 0 : round.Jackpot(jackpot)).Sum();
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG031Voltaris, jackpots + _coins.PayOut(round, board.Cells, winsGrand: false), paidApart: false);
            round.HitJackpot(jackpots);
        }
    }
}
