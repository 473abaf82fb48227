/*
 * Runs a spin as a chain: chance marks on the card, a stopped window, coin marks, line pays, full
 * card lines and then perhaps free games. When a full line crosses the middle, BingoSpin.Pay draws
 * the wheel stops at once, and the OpenBingo kept in G039State turns the next calls of Spin into
 * wheel turns, which Collect books one at a time. Collect without an open bingo closes the free
 * games instead. What must outlast a call is in G039State: cards, meter, bets to average, free
 * games and the open bingo.
 */
using Google.Protobuf;

namespace Kavora.Cluster.G039;

/// <summary>
/// Coins on the reels mark a bingo card that is kept for each bet; a full line pays its cells and, through the middle, a wheel. Every time
/// that free games are won a meter moves on, and its stations make them mega games or super games.
/// </summary>
internal sealed class G039Rules : GameRules
{
    private const int Scatter = 1;
    private const int Wild = 4;
    private const int SharedCard = -1;
    private const int LastStation = 18;

    private static readonly int[] MegaStations = [2, 6, 11];

    private readonly G039Table _table;
    private readonly LinePays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _bonusStrips;

    public G039Rules(G039Table table)
    {
        _table = table;
        _pays = new LinePays(table.Symbols, table.Lines, Wild, Wild + 1, Wild + 2);
        (_baseStrips, _freeStrips, _bonusStrips) = (Lay(null), Lay(table.Free.CoinWeight), Lay(table.Free.BonusCoinWeight));
    }

    public override MachineFacts Facts => _table.Facts;

    /// <summary>
    /// The names listed after CommonDraws are the ones that the draws here and in BingoSpin ask
    /// for, so a rename has to be made in both places.
    /// </summary>
    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three gumball machines on the reels, in free games for more of them"),
        new("games", "how many free games are won"),
        new("stop-of-meter", "the stop that free games lead to; 2, 6 and 11 are mega games, 18 super games"),
        new("bingo", "puts coins on this row of the reels, from 0; row 2 leads through the wheel"),
        new("gifts", "how many cells are marked by chance"),
        new("coin", "what a mark carries: 0 to 5 coins, 6 to 8 a jackpot"),
        new("wheel", "where the wheel stops: even places are coins, odd ones jackpots"),
        new("wild", "the wild in the middle counts once (0), twice or three times"),
    ];

    public override void Open(Round round)
    {
        var own = round.Own<G039State>();
        own.Lights = Facts.FirstLights;
        Show(round, Stop(round, _baseStrips));
        // Nothing has moved yet, so the lights before and after are the same.
        Tell(round, new Gs.CommonProgressScreenBingo(), own.Lights);
    }

    public override void Spin(Round round)
    {
        var own = round.Own<G039State>();
        if (own.Bingo is { } bingo)
        {
            TurnWheel(round, own, bingo);
            return;
        }

        own.Free?.Begin();
        if (own.Free is null)
        {
            // Set only outside free games, so these go on with the card and the meter rule of the
            // bet that won them.
            own.BetLevel = (int)round.Input.BetLevel;
            // A full meter starts again with the next base spin: 18 % 18 is 0, while 11 stays 11.
            // Until then 18 stands, so super games are told with a full meter.
            own.Lights %= LastStation;
        }

        SpinReels(round, own);
    }

    public override void Collect(Round round, Gs.EnumCollectGameType kind)
    {
        var own = round.Own<G039State>();
        var info = round.Reply.G039ExtraInfo;
        if (own.Bingo is not { } bingo)
        {
            // Mega and super games use up the bets that were averaged. After plain free games the
            // bets are kept and count towards the next mega or super games.
            own.Bets = IsBonus(own.FreeKind) ? new BetAverage() : own.Bets;
            (own.Free, info.FgCommonInfo) = (null, null);
            return;
        }

        // Collected is both the count of booked turns and the index of the next one, so the win is
        // read before the count goes up.
        info.WheelWinCoins.Add(Coins.Text(bingo.Wins[bingo.Collected]));
        info.CurrWheelRound = (uint)++bingo.Collected;
        round.Celebrated = 0;
        if (bingo.Collected == bingo.Stops.Count)
        {
            // Clients add the whole bingo to what the lines have won.
            round.Reply.CurrentWin = Coins.Text(bingo.WonOnLines);
            // Won already holds the lines and the paid card cells. With 5 on lines, a Won of 8 and
            // a wheel win of 10, CurrentWin tells 5 and 18 is celebrated.
            round.Celebrated = bingo.Won + bingo.Wins.Sum();
            own.Bingo = null;
            LeadOn(round, own);
        }
    }

    private static bool IsBonus(Gs.EnumGameType game) => game is Gs.EnumGameType.GameMega or Gs.EnumGameType.GameSuperfree;

    private static Gs.EnumGameType AfterBingo(G039State own) => own.Free is { IsOver: false } ? own.FreeKind : Gs.EnumGameType.GameBase;

    /// <summary>
    /// One spin can bring a bingo and free games together: the wheel goes first, and AfterBingo
    /// then leads to the games. The feature ends only when no wheel waits and the games are over.
    /// </summary>
    private static void LeadOn(Round round, G039State own)
    {
        round.Lead(own.Bingo is null ? AfterBingo(own) : Gs.EnumGameType.GameWheel);
        if (own is { Bingo: null, Free.IsOver: true })
        {
            round.EndFeature();
        }
    }

    /// <summary>
    /// Mega and super games play at the average bet, but only once Played is above 0: the spin that
    /// wins them has already set own.Free and is still told at its own bet.
    /// </summary>
    private static decimal BetOf(Round round, G039State own) => own.Free is { Played: > 0 } && IsBonus(own.FreeKind) ? own.Bets.Or(round.Bet) : round.Bet;

    private static void Show(Round round, Window window)
    {
        round.Show(window);
        round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
    }

    /// <summary>
    /// Null keeps the table's weight for coins. The three sets of strips differ in that weight
    /// alone.
    /// </summary>
    private Strips Lay(int? coins) =>
        new([.. _table.Symbols.Select(row => (row.Id, row.Id == BingoSpin.Coin ? coins ?? row.Weight : row.Weight))], BingoCard.Side, BingoCard.Side);

    private Strips StripsOf(Gs.EnumGameType game) => IsBonus(game) ? _bonusStrips : game == Gs.EnumGameType.GameFree ? _freeStrips : _baseStrips;

    private Window Stop(Round round, Strips strips)
    {
        var window = strips.Stop(round.Draws);
        window.PutForced(round.Draws, "free", Scatter, _table.Free.Scatters, inMiddle: true);
        if (round.Draws.Forced("bingo") is { } row)
        {
            Enumerable.Range(0, window.Reels).ToList().ForEach(reel => window[reel, row] = BingoSpin.Coin);
        }

        // Put last, so it replaces whatever stopped or was forced in the middle. A forced row 2
        // still fills its line: the coins mark cells 2, 7, 17 and 22, and cell 12 counts as marked
        // anyway.
        window[2, 2] = Wild + round.Draws.Weighted("wild", _table.WildWeights);
        return window;
    }

    private void SpinReels(Round round, G039State own)
    {
        // Mega and super games share one card under -1, whatever the bet; base and plain free
        // games mark the card of their bet level.
        int key = IsBonus(round.Playing) ? SharedCard : own.BetLevel;
        own.Cards.TryAdd(key, new BingoCard());
        var bingo = new BingoSpin(round, _table, own.Cards[key], BetOf(round, own));
        // Comes before the reels stop, because StopWinning asks WouldWin about the card with these
        // marks on it.
        bingo.MarkByChance();
        var window = StopWinning(round, own, bingo);
        bingo.MarkByCoins(window);
        // MarkByCoins loads the value of each coin into the window, so the window is shown only
        // after it.
        Show(round, window);
        own.Free?.Keep(round);
        round.Pay([.. _pays.Find(window).Select(Multiplied)], round.AtAverage(BetOf(round, own)));
        // Has to follow the line pays: it first stores round.Won as WonOnLines, which Collect
        // later tells as the win of the lines.
        own.Bingo = bingo.Pay();
        round.Celebrated = own.Bingo is null ? null : 0;
        // Read before WinFreeGames can move the meter, so that clients get both the old and the
        // new stop.
        int lightsBefore = own.Lights;
        if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            WinFreeGames(round, own, window);
        }

        LeadOn(round, own);
        Tell(round, bingo.Screen, lightsBefore);
        // Saved last, when Tell has filled the reply: TurnWheel parses these bytes to repeat the
        // spin with each wheel turn.
        own.Bingo?.Spin = round.Reply.ToByteArray();
    }

    /// <summary>The last of free games that have won less than a bet is stopped anew until they have, or until it brings a bingo or more games.</summary>
    private Window StopWinning(Round round, G039State own, BingoSpin bingo)
    {
        // Outside free games own.Free is null, and null == false does not hold, so the first
        // window is taken. WouldWin only looks at the card, so a rejected window leaves no marks.
        Window window;
        do
        {
            window = Stop(round, StripsOf(round.Playing));
        }
        while (own.Free?.Takes(_pays.Find(window).Select(Multiplied), leadsOn: bingo.WouldWin(window) || window.Count(Scatter) >= _table.Free.Scatters) == false);

        return window;
    }

    /// <summary>
    /// Symbol 5 doubles, 6 triples, and 4 or any other counts once. The greatest factor among the
    /// hit's cells applies, not their product: odds of 10 through a 6 become 30.
    /// </summary>
    private static Hit Multiplied(Hit hit) =>
        hit with { Odds = hit.Odds * hit.Cells.Max(cell => cell.Symbol.Id is > Wild and <= Wild + 2 ? cell.Symbol.Id - Wild + 1 : 1) };

    private void WinFreeGames(Round round, G039State own, Window window)
    {
        if (own.Free is { } free)
        {
            // Games won during free games extend them; the meter and the kind of game stay as they
            // are.
            free.Extra = round.Draws.Forced("games") ?? _table.Free.More;
        }
        else
        {
            own.FreeKind = MoveMeter(round, own);
            own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? (IsBonus(own.FreeKind) ? _table.Free.BonusGames : _table.Free.Games) };
            // Without a kept card SpinReels adds a new one, so the next mega or super games begin
            // with an empty card.
            own.Cards.Remove(SharedCard);
        }

        var hit = new Gs.CommonHitSlot { Base = new Gs.CommonHitBase { GameType = own.FreeKind }, WinTable = window.All(Scatter) };
        round.Reply.LastHitGameRec[(int)round.Playing] = new Gs.GlobalHitList { ScreenHit = new Gs.CommonHitList { List = { new Gs.CommonHit { HitSlot = hit } } } };
    }

    /// <summary>The lowest third of the bets leaves the meter where it is. Tells which games are played.</summary>
    private static Gs.EnumGameType MoveMeter(Round round, G039State own)
    {
        int? forced = round.Draws.Forced("stop-of-meter");
        // With 10 open bets the third rounds to 3, so levels 1 to 3 get plain free games and level
        // 4 is the first to move the meter. A forced stop skips this test.
        if (forced is null && own.BetLevel - 1 < Math.Round(round.OpenBets / 3m))
        {
            return Gs.EnumGameType.GameFree;
        }

        own.Lights = forced ?? own.Lights + 1;
        // Each move adds its bet, also when the stop gives plain free games, so the average spans
        // all moves since the last mega or super games were closed.
        own.Bets.Add(round.Bet);
        return own.Lights == LastStation ? Gs.EnumGameType.GameSuperfree : MegaStations.Contains(own.Lights) ? Gs.EnumGameType.GameMega : Gs.EnumGameType.GameFree;
    }

    private void TurnWheel(Round round, G039State own, OpenBingo bingo)
    {
        // The bingo is only read here: Pay has fixed its stops and wins, and Collected goes up
        // only in Collect. A turn asked for again before that shows the same stop.
        var (spin, reply) = (Gs.APISpinResponse.Parser.ParseFrom(bingo.Spin), round.Reply);
        (reply.ProgressScreenList, reply.G039ExtraInfo, reply.AllWinTable) = (spin.ProgressScreenList, spin.G039ExtraInfo, spin.AllWinTable);
        reply.WinTables.Add(spin.WinTables);
        reply.LastHitGameRec.Add(spin.LastHitGameRec);
        reply.NextReelTapeTable = spin.NextReelTapeTable;
        reply.G039ExtraInfo.CurrWheelRound = (uint)bingo.Collected;
        reply.G039ExtraInfo.WheelWinCoins.Add(bingo.Wins.Take(bingo.Collected).Select(Coins.Text));

        var (stop, win) = (bingo.Stops[bingo.Collected], bingo.Wins[bingo.Collected]);
        var wheel = new Gs.Wheel { HitGridIndex = stop, SumPrize = { PrizeOf(_table.Wheel[stop], win) } };
        // The grid shows each place at the bet times its odds, while SumPrize above carries the
        // win as Pay worked it out, with any jackpot in it.
        wheel.GridList.Add(_table.Wheel.Select(prize => new Gs.WheelGrid { PrizeList = { PrizeOf(prize, Coins.Times(BetOf(round, own), prize.Odds)) } }));
        reply.WheelGameList.Add(wheel);
        // Collected does not count this turn yet, hence the + 1. With two stops the first turn
        // leads to the wheel again (1 < 2) and the second leads away from it.
        round.Lead(bingo.Collected + 1 < bingo.Stops.Count ? Gs.EnumGameType.GameWheel : AfterBingo(own));
        round.AtAverage(BetOf(round, own));
        round.Offer(Gs.EnumCollectGameType.CollectG039WheelGame, win, paidApart: false);
    }

    private static Gs.Prize PrizeOf(G039Table.Prize prize, decimal coins) => prize.Jackpot is { } jackpot
        ? new() { Jp = new Gs.PrizeJP { JP = BingoCard.Jackpots[jackpot], Coins = Coins.Text(coins) } }
        : new() { Coins = new Gs.PrizeCoins { Coin = Coins.Text(coins) } };

    private void Tell(Round round, Gs.CommonProgressScreenBingo screen, int lightsBefore)
    {
        var own = round.Own<G039State>();
        decimal bet = BetOf(round, own);
        // Chooses the strips by the game that follows any open wheel, not by the one just played.
        round.Give(StripsOf(AfterBingo(own)));
        screen.ScreenLight = new Gs.CommonProgressScreenLight { BeginNowNum = lightsBefore, RunNowNum = own.Lights, EndNowNum = own.Lights };
        screen.SaveBingoCardMap.Add(own.Cards.ToDictionary(card => card.Key, card => card.Value.ToMessage()));
        var progress = new Gs.CommonProgressScreen { ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenBingo, ProgressScreenBingo = screen };
        round.Reply.ProgressScreenList = new Gs.CommonProgressScreenList { List = { progress } };
        // CustomGameAvgbet gives the average as soon as mega or super games are won, while the
        // jackpot prizes use BetOf and change over only when Played is above 0. The two surface
        // cards are repeated here only while a wheel waits.
        round.Reply.G039ExtraInfo = new Gs.G039ExtraInfo
        {
            FgCommonInfo = own.Free?.ToMessage(own.FreeKind, Gs.ReelScreenTable.Parser.ParseFrom(own.Free.Screen)),
            CustomGameAvgbet = Coins.Text(own.Free is not null && IsBonus(own.FreeKind) ? own.Bets.Or(round.Bet) : bet),
            JpBaseEachPrize = { Coins.Texts(bet, Facts.Jackpots) },
            JpRandEachPrize = { Coins.Texts(bet, round.Jackpots) },
            RunSurfaceBingoCard = own.Bingo is null ? null : screen.RunSurfaceBingoCard,
            RunSurfaceBuffBingoCard = own.Bingo is null ? null : screen.RunSurfaceBuffBingoCard,
            WinCellList = { screen.WinCellList },
            MaxWheelRound = (uint)(own.Bingo?.Stops.Count ?? 0),
        };
    }
}
