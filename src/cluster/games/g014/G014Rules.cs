/*
 * Adds the free games, respin, super game and classic machine of G014 to CoinMapRules. SpinReels
 * leaves base game spins to the base class and plays a free game through SpinFree, which sets up a
 * respin board when the large symbol is a gold train. Respin and OpenTreasure move such a board on
 * by one request at a time through SpinExpress, where Arrive lets trains land and pay. Board, Won
 * and IsRevealDue hold the feature between requests; Collect clears the first two. Tell reports
 * what these steps left in the state and the reply.
 */
namespace Kavora.Cluster.G014;

/// <summary>
/// Trains fill the meter; gold ones start a respin in which every arrival pays all prizes on the board. A treasure of the map is a classic
/// machine, a building the same respin at the map's bet. Free games have one large symbol in the middle.
/// </summary>
internal sealed class G014Rules : CoinMapRules<G014State>
{
    private const int NoWild = -2;
    private const int RedTrain = 1;
    private const int GoldTrain = 2;
    private const int Reels = 5;
    private const int Rows = 3;
    /// <summary>
    /// Place in round.Jackpots of the prize that a full board adds.
    /// </summary>
    private const int Grand = 3;

    /// <summary>A respin has no station: it begins with the trains that have won it.</summary>
    private static readonly StationRow NoStation = new(Trains: 0, Arrivals: 0, Odds: 1);

    private readonly G014Table _table;
    private readonly WayPays _pays;
    private readonly Strips _baseStrips;
    private readonly Strips _cellStrips;
    private readonly JoinedStrips _freeStrips;
    private readonly Gs.ReelTapeTable _freeTapes;
    private readonly ClassicReels _classic;

    public G014Rules(G014Table table)
        : base(table, NoWild)
    {
        int run = 0;
        _table = table;
        _pays = new WayPays(table.Symbols);
        // Scatters get weight 0 on the first and last reel, so only the three middle reels carry
        // them. The counter run is shared by all calls of the last argument, so gold trains take
        // their lengths in turn: Runs of 2 and 3 give 2, 3, 2, 3.
        _baseStrips = new Strips(
            [.. Enumerable.Range(0, Reels).Select(reel => Weights(id => id != Scatter || reel is > 0 and < Reels - 1))],
            Rows,
            symbol => symbol == GoldTrain ? table.Runs[run++ % table.Runs.Count] : 1);
        // Strips for a single cell. Ids up to RedTrain get weight 0 and so cannot show up there.
        _cellStrips = new Strips(Weights(id => id > RedTrain), 1, 1);
        _freeStrips = new JoinedStrips(table.Outer, table.Joined, Rows, hidden: Rows);
        // Cloned so that tripling the middle tape leaves the tapes held by _freeStrips as they
        // are.
        _freeTapes = _freeStrips.Tapes.Clone();
        _freeTapes.Tapes[1] = new Gs.ReelTape { Symbols = { Tripled(_freeTapes.Tapes[1].Symbols) } };
        _classic = new ClassicReels(0, table.Classic);

        (int, int)[] Weights(Func<int, bool> stands) => [.. table.Symbols.Select(row => (row.Id, stands(row.Id) ? row.Weight : 0))];
    }

    /// <summary>
    /// Four inherited entries are dropped. Three come back with a text that fits this machine;
    /// "odds" does not.
    /// </summary>
    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws.Where(draw => draw.Name is not ("odds" or "coin" or "free" or "respin")),
        new("free", "1 puts three wheel coins on the reels, in free games one on each outer reel"),
        new("respin", "1 puts enough gold trains on the reels of the base game to start the respin"),
        new("coin", "the kind of a gold train: 0 an amount, 1 MINI, 2 MINOR, 3 MAJOR"),
        new("large", "the large symbol of a free game; 2 is a gold train and starts the respin"),
        new("games", "how many free games are played, taken at the first of them"),
        new("classic", "a spin of the classic machine: 0 nothing, 1 to 8 three of a symbol, 9 three different sevens"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameClassic;

    protected override bool ScattersPayApart => false;

    protected override Gs.EnumGameType Building => Gs.EnumGameType.GameSuper;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG014Voltaris;

    /// <summary>
    /// Whatever kind is collected, the board goes, so that the next super game gets a new one from
    /// Depart.
    /// </summary>
    protected override void Collect(Round round, G014State own, Gs.EnumCollectGameType kind)
    {
        (own.Board, own.Won) = (null, 0);
        if (kind == Gs.EnumCollectGameType.CollectG014SuperGame)
        {
            // Leads from the last point back to the start: if LastPoint were 20, step 20 would
            // become 0 and step 7 would stay 7.
            own.MapStep %= LastPoint;
        }

        base.Collect(round, own, kind);
    }

    protected override int FurtherForMeter(Window window) => window.Count(RedTrain);

    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSuper => _cellStrips,
        Gs.EnumGameType.GameClassic => _classic.Strips,
        _ => _baseStrips,
    };

    protected override Gs.ReelTapeTable NextTapes(Round round, G014State own) =>
        round.Next == Gs.EnumGameType.GameFree ? _freeTapes : base.NextTapes(round, own);

    protected override void SpinReels(Round round, G014State own)
    {
        if (round.Playing == Gs.EnumGameType.GameBase)
        {
            base.SpinReels(round, own);
            return;
        }

        TakeForcedGames(round, own);
        SpinFree(round, own);
        // Comes last because SpinFree may just have added a respin to own.Ahead.
        BeginNext(round, own);
    }

    /// <summary>
    /// With NoStation no number of arrivals is promised, and each arrival pays the prizes once.
    /// </summary>
    protected override void Respin(Round round, G014State own) => SpinExpress(round, own, round.Bet, NoStation, RespinCollect);

    protected override void OpenTreasure(Round round, G014State own)
    {
        if (round.Playing == Gs.EnumGameType.GameSuper)
        {
            var station = StationOf(own);
            // Only the first request draws a board; later ones go on with the stored one until
            // Collect removes it.
            own.Board ??= Depart(round, station.Trains);
            SpinExpress(round, own, round.AtAverage(MapBet(round)), station, Gs.EnumCollectGameType.CollectG014SuperGame);
            return;
        }

        SpinClassic(round, _classic, Gs.EnumCollectGameType.CollectG014Classic);
    }

    protected override void Tell(Round round, G014State own)
    {
        // The new message is built before it is assigned, so the arrivals that Arrive put into the
        // earlier message can still be read and carried over.
        var info = round.Reply.G014ExtraInfo = new Gs.G014ExtraInfo
        {
            Progress = ProgressOf(round, own),
            MapInfo = new Gs.G014Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            ClassicGame = new Gs.CommonClassicGameInfo { PayTable = { _classic.PaysFor(MapBet(round)).Select(Coins.Text) } },
            SgScatterOdds = StationOf(own).Odds,
            VoltarisAddCoins = round.Reply.G014ExtraInfo?.VoltarisAddCoins,
        };
        if (own.Board is { } board)
        {
            // The super game is played at the map's bet, so its jackpots are told at that bet too.
            decimal bet = round.Playing == Gs.EnumGameType.GameSuper ? MapBet(round) : round.Bet;
            (info.VoltarisRemainRound, info.IsJpGrand, info.RerivevCollectCoins) = (board.RoundsLeft, board.IsFull, Coins.Text(own.Won));
            info.VoltarisAllCoins = CoinMint.Points(board.Filled, Rows);
            info.JpRandEachPrize.Add(Coins.Texts(bet, round.Jackpots));
        }
    }

    /// <summary>A large symbol travels as a run of three on each reel that it covers.</summary>
    private static IEnumerable<Gs.ReelSymbol> Tripled(IEnumerable<Gs.ReelSymbol> symbols) => symbols.SelectMany(symbol => Enumerable.Repeat(symbol, Rows));

    /// <summary>The building on this point, or the one that it leads to.</summary>
    private StationRow StationOf(G014State own) => _table.Stations[Buildings.Count(building => building < own.MapStep)];

    private void SpinFree(Round round, G014State own)
    {
        // Spins are drawn again until own.Free accepts their pays. A gold train in the middle is
        // reported as leading on, since the respin's win is not part of those pays.
        Window outer, joined;
        do
        {
            (outer, joined) = _freeStrips.Stop(round.Draws);
        }
        while (!own.Free!.Takes(_pays.Find(JoinedStrips.Spread(outer, joined)), leadsOn: joined[0, 0] == GoldTrain));

        // Forced scatters go in after the loop, which is why the pays are looked up again further
        // down.
        outer.PutForced(round.Draws, "free", Scatter, outer.Reels, inMiddle: true);
        var trains = Mint.Load(round, outer, round.Bet);
        var reels = JoinedStrips.Picture(outer, joined).Screens;
        // Leaves out the first symbol and repeats the next three: a, b, c, d becomes b, b, b, c,
        // c, c, d, d, d. The one screen then serves all three middle reels.
        var middle = new Gs.ReelScreen { Symbols = { Tripled(reels[1].Symbols.Skip(1).Take(Rows)) } };
        round.Reply.CurrReelScreenTable = new Gs.ReelScreenTable { Screens = { reels[0], middle, middle, middle, reels[2] } };
        own.Free.Keep(round);
        round.Pay(_pays.Find(JoinedStrips.Spread(outer, joined)));
        // Set on every free game, so a spin with too few scatters puts it back to 0.
        own.Free.Extra = outer.Count(Scatter) >= outer.Reels ? _table.Free.MoreGames : 0;
        if (joined[0, 0] == GoldTrain)
        {
            // Cells without a train become null and stay empty on the respin board.
            LockedCoin?[] sides = [.. outer.Cells.Select(trains.GetValueOrDefault)];
            var small = Enumerable.Range(0, Rows * Rows).Select(_ => Mint.Draw(round, round.Bet));
            // Cells run reel by reel: three from the left reel, nine newly drawn trains for the
            // middle, three from the right, 15 in all.
            own.Board = new CoinBoard { Cells = [.. sides[..Rows], .. small, .. sides[Rows..]], RoundsLeft = _table.Respin.Rounds };
            own.Ahead.Add(Gs.EnumGameType.GameVoltaris);
        }
    }

    /// <summary>Jackpots only arrive: a board that began with some would pay them at each arrival, and the others next to nothing.</summary>
    private CoinBoard Depart(Round round, int trains)
    {
        var board = new CoinBoard { Cells = new LockedCoin?[Reels * Rows], RoundsLeft = _table.Respin.Rounds };
        for (int i = 0; i < trains; i++)
        {
            LockedCoin train;
            do
            {
                train = Mint.Draw(round, MapBet(round));
            }
            while (Mint.IsJackpot(train));

            // Chosen among the cells still empty, so two trains cannot share one. The station must
            // not ask for more trains than the 15 cells.
            board.Cells[board.Empty[round.Draws.Number("cell", board.Empty.Count)]] = train;
        }

        return board;
    }

    /// <summary>The first request only tells the board, as does the one after each arrival.</summary>
    private void SpinExpress(Round round, G014State own, decimal bet, StationRow station, Gs.EnumCollectGameType collect)
    {
        var board = own.Board!;
        // Trains can land only when the board has been shown once and no reveal is waiting.
        // Otherwise this request just clears the way for the next one.
        if (board.HasSpun && !own.IsRevealDue)
        {
            Arrive(round, own, bet, station);
        }
        else
        {
            (board.HasSpun, own.IsRevealDue) = (true, false);
        }

        round.Reply.CurrReelScreenTable = round.Reply.CurrReelScreenScoreTable = Mint.NameJackpots(CoinMint.Picture(board.Cells, Rows));
        if (board.IsOver)
        {
            // A full board adds the grand prize on top of what the arrivals have paid; otherwise
            // this is 0 and changes nothing.
            decimal grand = board.IsFull ? Coins.Times(bet, round.Jackpots[Grand]) : 0;
            own.Won += grand;
            round.HitJackpot(grand);
            round.Lead(own.Next);
            round.Offer(collect, own.Won, paidApart: false);
        }
    }

    /// <summary>New trains pay the prizes that were there before them. No respin ends without one arrival.</summary>
    private void Arrive(Round round, G014State own, decimal bet, StationRow station)
    {
        // The trains are noted before Land, so that old ones can be told from new ones afterwards.
        var board = own.Board!;
        var before = board.Filled;
        // While the station's promised count is not reached, the chance of an arrival grows as
        // rounds run out: one in three with three left, certain with one left. After that, an
        // arrival is forced only in the last round and only if nothing has been won.
        bool isDue = before.Count < station.Trains + station.Arrivals ? round.Draws.Happens("arrives", board.RoundsLeft) : own.Won == 0 && board.RoundsLeft == 1;
        Mint.Land(round, board, least: isDue ? 1 : 0, bet);
        var added = board.Filled.Except(before).ToList();
        round.Reply.G014ExtraInfo = new() { VoltarisAddCoins = CoinMint.Points(added, Rows) };
        if (added.Count > 0)
        {
            LockedCoin[] paid = [.. before.Select(cell => board.Cells[cell]!)];
            // Old trains of 100 and 50 at Odds 2 add 300, however many new ones landed. The new
            // ones count from the next arrival on.
            own.Won += station.Odds * paid.Sum(train => train.Coins);
            // Reports just the jackpots' share; it is already part of own.Won.
            round.HitJackpot(station.Odds * paid.Where(Mint.IsJackpot).Sum(train => train.Coins));
        }

        // A full board skips the reveal, as there is no cell left to spin for.
        own.IsRevealDue = added.Count > 0 && !board.IsFull;
        if (own.IsRevealDue)
        {
            round.Reply.ScreenHitList = new() { List = { new Gs.CommonHit { HitType = Gs.EnumHitType.HitSlot } } };
        }
    }
}
