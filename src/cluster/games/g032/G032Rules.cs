/*
 * Plays a five-reel slot machine whose paid spins can start either free games or a respin on a
 * board of prizes. StepOf picks the step for a request: SpinBase draws a paid spin and may fill
 * own.Free or own.Board, which SpinFree and Respin then work through, one request at a time, until
 * the rounds are used up. What lasts between requests stands in G032State, while the fields here
 * hold only the table and what is built from it. Collect clears both features, and Tell puts their
 * state into the reply.
 */
using System.Text.Json;

namespace Kavora.Cluster.G032;

/// <summary>Free games whose wilds rise to multipliers, and a respin in which coins collect the prizes of the cells that they land on.</summary>
internal sealed class G032Rules : GameRules<G032State>
{
    private const int Nothing = -1;
    private const int Scatter = 1;
    private const int Boot = 2;
    private const int Coin = 3;
    private const int Chest = 4;
    private const int Wild = 5;
    private const int Lowest = 16;
    private const int Reels = 5;
    private const int Rows = 3;
    private const int BootReels = 2;
    private const int BoardReels = Reels - BootReels;
    /// <summary>
    /// One row more than the reels show, so the board has 3 x 4 = 12 cells.
    /// </summary>
    private const int BoardRows = Rows + 1;

    /// <summary>
    /// The index is a wild's level, and its symbol id is Wild plus that level: 5 is X1, 6 is X2, 7
    /// is X3 and 8 is X5.
    /// </summary>
    private static readonly int[] Multipliers = [1, 2, 3, 5];

    private readonly G032Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    /// <summary>
    /// Only the tapes of these strips are used, for the client to show; what lands in a respin is
    /// drawn cell by cell in Land.
    /// </summary>
    private readonly Strips _boardStrips = new([(0, 18), (Coin, 5), (Chest, 1)], BoardReels, BoardRows);

    public G032Rules(G032Table table)
    {
        _table = table;
        // An id outside 5 to 8 finds no multiplier, so ElementAtOrDefault gives 0 and the symbol
        // counts as one way; id 7 counts as three.
        _pays = new WayPays(table.Symbols, [.. Enumerable.Range(Wild, Multipliers.Length)]) { WaysThrough = id => Multipliers.ElementAtOrDefault(id - Wild) is > 0 and var ways ? ways : 1 };
        // The count is read from the round's state when the mint asks for it, because this object
        // keeps nothing about a player.
        _coins = new CoinMint(table) { OpenJackpots = round => round.Own<G032State>().OpenJackpots };
        _baseStrips = Lay(row => row.Weight);
        // The wild is tested first, as it has a weight of its own here; other symbols without pays
        // get weight 0 and stay off the free reels.
        _freeStrips = Lay(row => row.Id == Wild ? table.FreeWildWeight : row.Pays is null ? 0 : row.Weight);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three windmills on the reels"),
        new("respin", "so many reels from the left, 3 to 5, show boots and coins"),
        new("rounds", "how many free games or respins are won"),
        new("coin", "the kind of a prize: 0 coins, 1 MINI to 4 GRAND"),
        new("value", "what a prize is worth, 0 the least"),
        new("land", "on how many cells something lands in a respin"),
        new("chest", "1 makes it a chest"),
    ];

    protected override Window FirstScreen(Round round)
    {
        var window = _baseStrips.Stop(round.Draws);
        Show(round, window);
        return window;
    }

    protected override Action<Round, G032State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameTitanex => Respin,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G032State own, Gs.EnumCollectGameType kind) =>
        (own.Board, own.Free, round.Reply.G032ExtraInfo) = (null, null, null);

    protected override Gs.ReelTapeTable NextTapes(Round round, G032State own) => round.Next switch
    {
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        Gs.EnumGameType.GameTitanex => _boardStrips.Tapes,
        _ => _baseStrips.Tapes,
    };

    protected override void Tell(Round round, G032State own)
    {
        round.Uncollected = own.Board?.Won ?? 0;
        // Respin has already set the info of its board, so this fills it in only where it is still
        // null.
        round.Reply.G032ExtraInfo ??= new Gs.G032ExtraInfo { FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree) };
    }

    private static void Show(Round round, Window window)
    {
        round.Show(window);
        round.Reply.CurrReelScreenInitTable = window.ToMessage();
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
    }

    private static Gs.WinScreenTable CellsOf(Window window, params int[] symbols) =>
        new() { Points = { window.Cells.Where(cell => symbols.Contains(window[cell.Reel, cell.Row])).Select(cell => window.Point(cell.Reel, cell.Row)) } };

    private static object Buffs(int[] levels) =>
        new { BuffList = levels.Select(level => new { Count = level, BuffType = FormattableString.Invariant($"X{Multipliers[level]}") }).ToArray() };

    private Strips Lay(Func<SymbolRow, int> weight) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols.Select(row => (row.Id, ComesOn(row.Id, reel) ? weight(row) : 0)).ToArray())], Rows);

    /// <summary>
    /// Boots come on reels 0 and 1, coins on 2 to 4 and wilds on 1 to 3, so the wild levels of the
    /// outer reels stay 0.
    /// </summary>
    private static bool ComesOn(int symbol, int reel) => symbol switch
    {
        Boot => reel < BootReels,
        Coin => reel >= BootReels,
        Wild => reel is > 0 and < Reels - 1,
        _ => true,
    };

    private void SpinBase(Round round, G032State own)
    {
        // Must come before the coins are loaded, since the mint reads this count, and it stays in
        // force for the prizes drawn in the respin.
        own.OpenJackpots = JackpotsOpenedBy(round);
        var window = _baseStrips.Stop(round.Draws);
        window.PutForced(round.Draws, "free", Scatter, _table.Free.Scatters, inMiddle: true);
        // A forced 4 puts boots on reels 0 and 1 and coins on 2 and 3, all in the top row, before
        // prizes are given to the coins.
        foreach (int reel in Enumerable.Range(0, round.Draws.Forced("respin") ?? 0))
        {
            window[reel, 0] = reel < BootReels ? Boot : Coin;
        }

        var coins = _coins.Load(round, window, round.Bet);
        // Counts reels, not symbols, and stops at the first reel without a boot or coin: reels 0,
        // 1, 2 and 4 make a run of 3.
        int run = Enumerable.Range(0, Reels).TakeWhile(reel => Enumerable.Range(0, Rows).Any(row => window[reel, row] is Boot or Coin)).Count();
        if (run >= _table.Respin.Coins)
        {
            // The run's surplus is the index: with 3 reels needed, a run of 4 adds MoreRespins[1].
            // The list therefore needs an entry for each run up to 5.
            StartRespin(round, own, window, coins, _table.Respin.Rounds + _table.MoreRespins[run - _table.Respin.Coins]);
        }
        else if (window.Count(Scatter) - _table.Free.Scatters is >= 0 and var further)
        {
            // With 3 scatters needed, 5 seen make further 2 and add MoreGames twice; a forced
            // number replaces the whole sum.
            own.Free = new FreeRounds { Total = round.Draws.Forced("rounds") ?? _table.Free.Games + (further * _table.Free.MoreGames) };
            own.WildLevels = new int[Reels];
            round.Trigger(Gs.EnumGameType.GameFree, CellsOf(window, Scatter));
            round.Lead(Gs.EnumGameType.GameFree);
        }

        // Shown and paid only now, because StartRespin may have replaced scatters in the window.
        Show(round, window);
        round.Pay(_pays.Find(window));
    }

    /// <summary>Puts the multipliers on the wilds that are seen; the answer is what they have risen to.</summary>
    private static int[] Rise(Window window, int[] levels)
    {
        // A copy, so that the levels passed in stay as they were; SpinFree needs them again for a
        // redraw and for its round tag.
        int[] risen = [.. levels];
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Wild))
        {
            // Both lines read the old level, so two wilds on one reel show the same multiplier and
            // raise it once. Level 2 shows id 7 (X3) and rises to 3; level 3 shows X5 and stays.
            window[reel, row] = Wild + levels[reel];
            risen[reel] = Math.Min(levels[reel] + 1, Multipliers.Length - 1);
        }

        return risen;
    }

    private void SpinFree(Round round, G032State own)
    {
        own.Free!.Begin();
        int[] before = own.WildLevels;
        Window window;
        IReadOnlyList<Hit> wins;
        // Draws until the free rounds take the wins. Each try starts from the same levels, so
        // wilds in a refused window raise nothing.
        do
        {
            window = _freeStrips.Stop(round.Draws);
            own.WildLevels = Rise(window, before);
            wins = _pays.Find(window);
        }
        while (!own.Free.Takes(wins));

        Show(round, window);
        own.Free.Keep(round);
        round.Reply.RoundTag = JsonSerializer.Serialize(new { FgBeginBuff = Buffs(before), FgFinalBuff = Buffs(own.WildLevels) });
        round.Pay(wins);
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>The last three reels become the board, with one row more below them. A spin wins one feature at most.</summary>
    private void StartRespin(Round round, G032State own, Window window, Dictionary<(int Reel, int Row), LockedCoin> coins, int rounds)
    {
        // Leaves one scatter fewer than free games need: with 3 needed and 4 seen, the first two
        // stay. The replacements count when the window is paid.
        foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Scatter).Skip(_table.Free.Scatters - 1))
        {
            window[reel, row] = Lowest;
        }

        // Reel 3, row 2 becomes cell (3 - 2) * 4 + 2 = 6; Respin turns it back with 6 / 4 and 6 %
        // 4. Cells without a coin get a newly drawn prize.
        var first = coins.Where(coin => coin.Key.Reel >= BootReels)
            .ToDictionary(coin => ((coin.Key.Reel - BootReels) * BoardRows) + coin.Key.Row, coin => coin.Value);
        own.Board = new PrizeBoard
        {
            Prizes = [.. Enumerable.Range(0, BoardReels * BoardRows).Select(cell => first.GetValueOrDefault(cell) ?? _coins.Draw(round, round.Bet))],
            FirstCoins = [.. first.Keys],
            Rounds = round.Draws.Forced("rounds") ?? rounds,
        };
        round.Trigger(Gs.EnumGameType.GameTitanex, CellsOf(window, Boot, Coin));
        round.Lead(Gs.EnumGameType.GameTitanex);
    }

    /// <summary>The score table holds the prizes that were there when the reels stopped, the screen table those for the next round.</summary>
    private void Respin(Round round, G032State own)
    {
        var board = own.Board!;
        int[] symbols = Land(round, board);
        // Told before the loop below raises Rounds, so the chests appear as an addition and not
        // also in the maximum.
        TellHits(round, board, symbols.Count(symbol => symbol == Chest));
        var titanex = new Gs.G032Titanex();
        // Picture reads the prizes at the moment of the call, so it has to run once before and
        // once after they are replaced.
        round.Reply.CurrReelScreenScoreTable = Picture();
        foreach (var (cell, symbol) in symbols.Index().Where(cell => cell.Item != Nothing))
        {
            titanex.HitSymbol.Add(new Gs.G032Symbol { ID = symbol, Point = new Gs.SymbolPoint { X = cell / BoardRows, Y = cell % BoardRows } });
            // The prize is paid before a new one takes its cell. A chest pays like a coin and adds
            // a round besides.
            board.Won += board.Prizes[cell].Coins;
            round.HitJackpot(_coins.IsJackpot(board.Prizes[cell]) ? board.Prizes[cell].Coins : 0);
            board.Rounds += symbol == Chest ? 1 : 0;
            board.Prizes[cell] = _coins.Draw(round, round.Bet);
        }

        round.Reply.CurrReelScreenTable = Picture();
        (titanex.NowRound, titanex.MaxRound, titanex.TotalWinCoins) = ((uint)board.Played, (uint)board.Rounds, Coins.Text(board.Won));
        round.Reply.G032ExtraInfo = new Gs.G032ExtraInfo
        {
            Titanex = titanex,
            JpBaseEachPrize = { Coins.Texts(round.Bet, Facts.Jackpots) },
            JpRandEachPrize = { Coins.Texts(round.Bet, round.Jackpots) },
        };
        // Checked after the chests have counted: a chest in round 6 of 6 makes it 7, and the
        // respin goes on. The opening request leaves Played at 0.
        if (board.Played >= board.Rounds)
        {
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG032Titanex, board.Won, paidApart: false);
        }

        Gs.ReelScreenTable Picture() => CoinMint.Picture(board.Prizes.Zip(symbols, (prize, symbol) => prize with { Symbol = symbol }), BoardRows);
    }

    /// <summary>Tells the rounds as this one found them, with what its chests add.</summary>
    private static void TellHits(Round round, PrizeBoard board, int chests)
    {
        var hit = new Gs.CommonHitSlot { Base = new Gs.CommonHitBase { GameType = round.Playing, AddRound = chests } };
        round.Reply.LastHitGameRec[(int)round.Playing] = new Gs.GlobalHitList
        {
            NowRound = (uint)board.Played,
            MaxRound = (uint)board.Rounds,
            ScreenHit = new Gs.CommonHitList { List = { new Gs.CommonHit { HitType = Gs.EnumHitType.HitSlot, HitSlot = hit } } },
        };
    }

    /// <summary>
    /// The first request is no round: it shows the coins that have won the respin. The last round is drawn anew while all together win less
    /// than the bet.
    /// </summary>
    private int[] Land(Round round, PrizeBoard board)
    {
        var cells = Enumerable.Range(0, board.Prizes.Length);
        if (board.FirstCoins is [_, ..] first)
        {
            // Emptying the list makes the next request a real round; Played does not grow here.
            board.FirstCoins = [];
            return [.. cells.Select(cell => first.Contains(cell) ? Coin : Nothing)];
        }

        board.Played++;
        int? forced = round.Draws.Forced("land");
        int[] landed;
        // With a bet of 10 and 6 won, a last round that lands 3 is drawn again. A forced count
        // would land the same cells each time and might never end, so it is exempt.
        do
        {
            landed = [.. cells.Select(cell => !Lands(cell) ? Nothing : round.Draws.Happens("chest", _table.ChestOneIn) ? Chest : Coin)];
        }
        while (forced is null && board.Played == board.Rounds && board.Won + cells.Sum(cell => landed[cell] == Nothing ? 0 : board.Prizes[cell].Coins) < round.Bet);

        return landed;

        // A forced 5 fills the four cells of the first board reel and the top cell of the second.
        bool Lands(int cell) => forced is { } count ? cell < count : round.Draws.Happens("lands here", _table.Respin.LandsOneIn);
    }
}
