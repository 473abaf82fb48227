/*
 * Plays a game of five reels by three rows whose spins can lead to free games, to a respin and
 * from there to a wheel. SpinBase and SpinFree share WinsFreeGames, which draws, pays and may set
 * up a board in G035State. Respin adds purses to that board request by request until it is full,
 * which leads to TurnWheel, or its rounds are used up. Both ends pay through Offer, and Collect
 * drops the board. Tell fills the reply from the same state, so the board must stay there until it
 * is collected.
 */
namespace Kavora.Cluster.G035;

/// <summary>Free games, and in either game a respin of fixed rounds that locks purses. A full board turns a wheel.</summary>
internal sealed class G035Rules : GameRules<G035State>
{
    private const int Lamp = 1;
    private const int Pouch = 2;
    private const int Wild = 6;
    private const int Lowest = 15;
    private const int Reels = 5;
    private const int Rows = 3;

    /// <summary>The slices of the wheel: a jackpot with its place among all five, or what multiplies the purses.</summary>
    private static readonly (string? Jackpot, int Number)[] Wheel = [("GRAND", 4), (null, 2), ("MAXI", 3), (null, 3), ("MAJOR", 2), (null, 5)];

    private readonly G035Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _boardStrips;

    public G035Rules(G035Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _coins = new CoinMint(table) { OpenJackpots = round => round.Own<G035State>().OpenJackpots };
        _baseStrips = Lay((row, reel) => row.Id == Wild && reel == 0 ? 0 : row.Weight);
        _freeStrips = Lay((row, reel) => row.Id == Wild && reel == 0 ? 0 : table.FreeWeights.GetValueOrDefault(row.Id, row.Weight));
        // Used only for the tapes shown with a respin or the wheel, not for stopping reels. Lamps
        // are left out, and symbols without pays, the wild excepted, come twice as often: a weight
        // of 3 becomes 6.
        _boardStrips = Lay((row, _) => row.Id == Lamp ? 0 : row.Pays is null && row.Id != Wild ? 2 * row.Weight : row.Weight);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three lamps on the reels; in the base game and in free games"),
        new("games", "how many free games are won"),
        new("respin", "1 puts enough purses on the reels to start the respin"),
        new("rounds", "how many rounds the respin has"),
        new("coin", "the kind of a purse: 0 low, 1 high, 2 MINI, 3 MINOR"),
        new("value", "what a purse is worth, 0 the least"),
        new("land", "how many purses land in a round of the respin; all cells full turn the wheel"),
        new("wheel", "0 GRAND, 1 twice, 2 MAXI, 3 three times, 4 MAJOR, 5 five times"),
    ];

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G035State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameTitanex => Respin,
        Gs.EnumGameType.GameWheel => TurnWheel,
        _ => SpinBase,
    };

    /// <summary>The board of a respin tells all that the round has won, and so does what is celebrated after it.</summary>
    protected override void Collect(Round round, G035State own, Gs.EnumCollectGameType kind)
    {
        round.Celebrated = round.Total;
        own.Board = null;
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            own.Free = null;
        }
        else if (own.Free is { IsOver: true })
        {
            // SpinFree leaves this call out when the last free game wins a respin, so it is made
            // here, once the win of the board is collected.
            round.EndFeature();
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, G035State own) => round.Next switch
    {
        Gs.EnumGameType.GameBase => _baseStrips.Tapes,
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        _ => _boardStrips.Tapes,
    };

    protected override void Tell(Round round, G035State own)
    {
        var info = round.Reply.G035ExtraInfo = new Gs.G035ExtraInfo { FgCommonInfo = own.Free?.ToMessage(Gs.EnumGameType.GameFree) };
        if (own.Board is not { } board)
        {
            return;
        }

        round.Reply.CurrReelScreenScoreTable = CoinMint.Picture(board.Cells, Rows);
        // When another game comes next, the respin is over or has gone on to the wheel, and it is
        // told as a hit with the purses it ended with.
        if (round.Next != Gs.EnumGameType.GameTitanex)
        {
            var record = round.TellHit(Gs.EnumGameType.GameTitanex, Gs.EnumGameType.GameTitanex, PursesOn(board));
            (record.NowRound, record.MaxRound) = ((uint)(own.Played ?? 0), (uint)own.Rounds);
        }

        info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
        info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        info.Titanex = new Gs.G035Titanex { NowRound = (uint)(own.Played ?? 0), MaxRound = (uint)own.Rounds };
        info.Titanex.HitSymbol.Add(
            from point in PursesOn(board)
            select new Gs.G035Symbol { ID = point.Symbol.Id, Point = point });
    }

    private static void Offer(Round round, G035State own, decimal win)
    {
        round.Lead(own.Free is { IsOver: false } ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);
        round.Offer(Gs.EnumCollectGameType.CollectG035Titanex, win, paidApart: false);
    }

    /// <summary>
    /// Cells are counted down each reel, so with three rows index 7 is reel 2, row 1. Empty cells
    /// are null and drop out.
    /// </summary>
    private static IEnumerable<Gs.SymbolPoint> PursesOn(CoinBoard board) =>
        from cell in board.Cells.Index()
        where cell.Item is not null
        let symbol = new Gs.ReelSymbol { Id = cell.Item.Symbol, ExtraInfo = CoinMint.Extra(cell.Item) }
        select new Gs.SymbolPoint { X = cell.Index / Rows, Y = cell.Index % Rows, Symbol = symbol };

    private Strips Lay(Func<SymbolRow, int, int> weight) =>
        new([.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols.Select(row => (row.Id, weight(row, reel))).ToArray())], Rows);

    private void SpinBase(Round round, G035State own)
    {
        // This and IsHighBet are set only by a paid spin; the free games and respins that come
        // from it go on with its values.
        own.OpenJackpots = JackpotsOpenedBy(round);
        // With 10 open bets a third rounds to 3, so levels from 4 on are high.
        own.IsHighBet = round.Input.BetLevel > Math.Round(round.OpenBets / 3m);
        if (WinsFreeGames(round, own, _baseStrips))
        {
            own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? _table.Free.Games };
            round.Lead(Gs.EnumGameType.GameFree);
        }
    }

    private void SpinFree(Round round, G035State own)
    {
        own.Free!.Begin();
        if (WinsFreeGames(round, own, _freeStrips))
        {
            own.Free.Extra = round.Draws.Forced("games") ?? _table.Free.MoreGames;
        }

        own.Free.Keep(round);
        // A board means that this last spin also won a respin, which has to be played and
        // collected first; Collect then ends the feature.
        if (own.Free.IsOver && own.Board is null)
        {
            round.EndFeature();
        }
    }

    /// <summary>Plays a spin of the main reels. It wins one feature at most.</summary>
    private bool WinsFreeGames(Round round, G035State own, Strips strips)
    {
        Window window;
        // Outside free games own.Free is null, and null is not false, so the first window stands.
        // In free games Takes may turn a window down, and the reels stop anew; nothing has been
        // shown or paid by then.
        do
        {
            window = strips.Stop(round.Draws);
        }
        while (own.Free?.Takes(_pays.Find(window), leadsOn: AddsGames(window)) == false);
        window.PutForced(round.Draws, "free", Lamp, _table.Free.Scatters, inMiddle: true);
        window.PutForced(round.Draws, "respin", Pouch, _table.Respin.Coins, inMiddle: false);
        var purses = _coins.Load(round, window, round.Bet);
        if (purses.Count >= _table.Respin.Coins)
        {
            round.TellHit(round.Playing, Gs.EnumGameType.GameTitanex, purses.Keys.Select(cell => window.Point(cell.Reel, cell.Row)));
            // The respin goes before free games, so just too few lamps are left. Where three are
            // needed and four landed, two stay and two become symbol 15. This comes before Show
            // and Pay, so that the screen and the wins agree, and the count at the end then
            // answers false.
            foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Lamp).Skip(_table.Free.Scatters - 1))
            {
                window[reel, row] = Lowest;
            }

            own.Board = new CoinBoard { Cells = [.. window.Cells.Select(purses.GetValueOrDefault)] };
            own.Played = null;
            own.Rounds = round.Draws.Forced("rounds") ?? (own.IsHighBet ? _table.HighBetRounds : _table.Respin.Rounds);
            round.Lead(Gs.EnumGameType.GameTitanex);
        }

        round.Show(window);
        round.Pay(_pays.Find(window));
        if (window.Count(Lamp) < _table.Free.Scatters)
        {
            return false;
        }

        round.TellHit(round.Playing, Gs.EnumGameType.GameFree, window.All(Lamp).Points);
        return true;
    }

    /// <summary>Whether the lamps add free games. Where the same spin wins a respin, that takes them away.</summary>
    private bool AddsGames(Window window) => window.Count(Lamp) >= _table.Free.Scatters && window.Count(Pouch) < _table.Respin.Coins;

    private void Respin(Round round, G035State own)
    {
        var board = own.Board!;
        // The first request turns null into 0 and only shows the board. With three rounds Played
        // runs 0, 1, 2, 3: four requests, of which the last three land purses, and the last one
        // pays unless the board is full.
        own.Played = own.Played + 1 ?? 0;
        if (own.Played > 0)
        {
            _coins.Land(round, board);
        }

        round.Reply.CurrReelScreenTable = CoinMint.Picture(board.Cells, Rows);
        // Asked before the rounds are, so a board that fills in the last round still goes to the
        // wheel. One that is full from the start is shown first and goes there in round 1.
        if (own.Played > 0 && board.IsFull)
        {
            round.Lead(Gs.EnumGameType.GameWheel);
        }
        else if (own.Played >= own.Rounds)
        {
            Offer(round, own, _coins.PayOut(round, board.Cells, winsGrand: false));
        }
    }

    private void TurnWheel(Round round, G035State own)
    {
        // The number drawn is an index into both WheelWeights and Wheel, so the two must keep the
        // same order.
        int hit = round.Draws.Weighted("wheel", _table.WheelWeights);
        var wheel = new Gs.Wheel { HitGridIndex = hit, SumPrize = { PrizeOf(Wheel[hit]) } };
        wheel.GridList.Add(Wheel.Select(sector => new Gs.WheelGrid { PrizeList = { PrizeOf(sector) } }));
        round.Reply.WheelGameList.Add(wheel);
        decimal purses = _coins.PayOut(round, own.Board!.Cells, winsGrand: false);
        decimal jackpot = Wheel[hit].Jackpot is null ? 0 : Jackpot(Wheel[hit].Number);
        // Number is a factor on the plain slices but the jackpot's place on the others. Purses
        // worth 40 give 120 on slice 3, and 40 plus the MAXI on slice 2.
        Offer(round, own, Wheel[hit].Jackpot is null ? purses * Wheel[hit].Number : purses + jackpot);
        round.HitJackpot(jackpot);

        decimal Jackpot(int place) => Coins.Times(round.Bet, _coins.OddsOf(round, place));

        Gs.Prize PrizeOf((string? Jackpot, int Number) sector) => sector.Jackpot is { } name
            ? new() { Jp = new Gs.PrizeJP { JP = name, Coins = Coins.Text(Jackpot(sector.Number)) } }
            : new() { XOdds = new Gs.PrizeXOdds { XOdds = (uint)sector.Number } };
    }
}
