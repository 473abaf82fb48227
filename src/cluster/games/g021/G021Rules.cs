/*
 * Plays the base game, both kinds of free games, the respin and the map's wheel through the hooks
 * of CoinMapRules. SpinBase draws a window, loads its pumpkins with coins and notes in the state
 * what they have won. SpinSets serves both kinds of free games with different strips and bets: it
 * stops two sets until the rounds accept them, and only then Pay draws what the pumpkins hold.
 * Respin works on own.Board, which SpinBase lays out, so a spin has to have won it first.
 */
namespace Kavora.Cluster.G021;

/// <summary>
/// Pumpkins fill the meter and start a respin on a board that grows. Free games are played on two sets of reels with joined middles, where
/// every pumpkin pays at once; a treasure of the map is a wheel.
/// </summary>
internal sealed class G021Rules : CoinMapRules<CoinMapState>
{
    private const int NoWild = -2;
    private const int Pumpkin = 1;
    private const int Heroine = 2;
    private const int Reels = 5;
    private const int Rows = 4;

    private readonly G021Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _largeCoins;
    private readonly Strips _baseStrips;
    private readonly Strips _cellStrips;
    private readonly JoinedStrips _freeStrips;
    private readonly JoinedStrips[] _houseStrips;

    public G021Rules(G021Table table)
        : base(table, NoWild)
    {
        _table = table;
        _pays = new WayPays(table.Symbols);
        // Same table but for the coins, so that pumpkins on the joined reels draw from values of
        // their own.
        _largeCoins = new CoinMint(table with { Coins = table.LargeCoins });
        int run = 0;
        _baseStrips = new Strips(
            [.. Enumerable.Range(0, Reels).Select(WeightsOf)],
            Rows,
            symbol => symbol switch { Heroine => Rows, Pumpkin => table.Runs[run++ % table.Runs.Count], _ => 1 },
            hidden: Rows - 1);
        // Uses the weights of the first reel, where scatters weigh 0, so none can land in a
        // respin.
        _cellStrips = new Strips(WeightsOf(0), 1, 1);
        _freeStrips = new JoinedStrips(table.Outer, table.Joined, Rows);
        _houseStrips = [.. table.Houses.Select(house => new JoinedStrips(Enriched(table.Outer, house), Enriched(table.Joined, house), Rows))];
    }

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws.Where(draw => draw.Name is not ("odds" or "coin" or "land")),
        new("coin", "the kind of a pumpkin: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR, 5 GRAND"),
        new("land", "how many pumpkins land in a round of the respin, 0 to 34"),
        new("large", "the large symbol of a free game, the lower set first: 0 wins more games, 1 is a pumpkin"),
        new("games", "how many free or super free games are played, taken at the first of them"),
        new("wheel", "the map wheel's segment, 0 to 9; the last one wins them all"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameWheel;

    protected override bool ScattersPayApart => false;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG021Ultimate;

    protected override bool IsRespin(Gs.EnumGameType game) => game == Gs.EnumGameType.GameUltimate;

    protected override Strips StripsOf(Gs.EnumGameType game) => IsRespin(game) ? _cellStrips : _baseStrips;

    protected override Gs.ReelTapeTable NextTapes(Round round, CoinMapState own) => round.Next switch
    {
        Gs.EnumGameType.GameFree => _freeStrips.Tapes,
        Gs.EnumGameType.GameSuperfree => HouseOf(own.MapStep).Tapes,
        _ => base.NextTapes(round, own),
    };

    protected override void SpinReels(Round round, CoinMapState own)
    {
        if (round.Playing == Gs.EnumGameType.GameBase)
        {
            SpinBase(round, own);
        }
        else
        {
            // The round's own bet applies here, while super free games pay with the average from
            // the map.
            SpinSets(round, own, _freeStrips, round.Bet);
        }

        BeginNext(round, own);
    }

    protected override void SpinSuperFree(Round round, CoinMapState own)
    {
        own.SuperFree!.Begin();
        SpinSets(round, own, HouseOf(own.MapStep), round.AtAverage(MapBet(round)));

        // Free games that wait are named only after the collect; a client that comes back would take them for begun.
        if (own.SuperFree.IsOver)
        {
            round.EndFeature();
        }
    }

    /// <summary>The first spin only tells the board.</summary>
    protected override void Respin(Round round, CoinMapState own)
    {
        var board = own.Board!;
        var tower = new Tower(board, _table.Locks);
        // The board as it was won is shown before anything lands on it; from the second call on,
        // each one spins.
        if (board.HasSpun)
        {
            tower.Spin(round, Mint);
        }

        board.HasSpun = true;
        tower.Show(round.Reply, Mint.NameJackpots);
        if (tower.IsOver)
        {
            round.Lead(own.Next);
            // The whole board is offered as one sum. The jackpots are part of it and are only
            // reported besides.
            round.Offer(RespinCollect, tower.Open.Sum(coin => coin.Coins), paidApart: false);
            round.HitJackpot(tower.Open.Where(Mint.IsJackpot).Sum(coin => coin.Coins));
        }
    }

    protected override void OpenTreasure(Round round, CoinMapState own)
    {
        var (prizes, segment, isAll) = Turn(round, _table.Wheel, Gs.EnumCollectGameType.CollectG021Wheel);
        // Tell builds a new G021ExtraInfo later and takes MapWheelInfo over from this one.
        round.Reply.G021ExtraInfo = new() { MapWheelInfo = new() { BonusCoins = { prizes }, WinLocate = segment, IsWinAll = isAll } };
    }

    protected override void Tell(Round round, CoinMapState own)
    {
        var info = new Gs.G021ExtraInfo
        {
            Progress = ProgressOf(round, own),
            MapInfo = new Gs.G021Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            MapWheelInfo = round.Playing == Gs.EnumGameType.GameWheel ? round.Reply.G021ExtraInfo?.MapWheelInfo : null,
        };
        if (own.Board is { } board)
        {
            info.UltimateRemainRound = board.RoundsLeft;
            info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
            info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }

        round.Reply.G021ExtraInfo = info;
    }

    /// <summary>
    /// The place in the list is taken as the symbol's id, so only the second weight gets the
    /// house's pumpkins and the third its heroines.
    /// </summary>
    private static IEnumerable<int> Enriched(IEnumerable<int> weights, HouseRow house) =>
        weights.Select((weight, id) => weight + id switch { Pumpkin => house.Pumpkins, Heroine => house.Heroines, _ => 0 });

    /// <summary>The house on this point, or the one that it leads to.</summary>
    private JoinedStrips HouseOf(int step) => _houseStrips[Buildings.Count(building => building < step)];

    /// <summary>Slippers stand on the three middle reels only.</summary>
    private IReadOnlyList<(int Symbol, int Weight)> WeightsOf(int reel) =>
        [.. _table.Symbols.Select(row => (row.Id, row.Id == Scatter && reel is 0 or Reels - 1 ? 0 : row.Weight))];

    private void SpinBase(Round round, CoinMapState own)
    {
        // Drops the board of an earlier respin, as Tell reports the respin for as long as there is
        // one.
        own.Board = null;
        TakeForcedPlace(round, own);
        var window = _baseStrips.Stop(round.Draws);
        window.PutForced(round.Draws, "respin", Pumpkin, _table.Respin.Coins, inMiddle: false);
        if (round.Draws.Happens("free", oneIn: 0))
        {
            window[1, 1] = window[2, 1] = window[3, 1] = Scatter;
        }

        // Coins are drawn after the forced symbols are in place, so forced pumpkins get theirs
        // too, and before the window is shown.
        var coins = Mint.Load(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));
        if (coins.Count >= _table.Respin.Coins)
        {
            own.Ahead.Add(Gs.EnumGameType.GameUltimate);
            // The board takes all cells in the window's order; those without a pumpkin get the
            // default value.
            own.Board = Tower.Over(window.Cells.Select(coins.GetValueOrDefault), _table.Respin.Rounds);
        }

        if (FillsMeter(round))
        {
            own.Bets.Add(round.Bet);
            FillMeter(round, own, coins.Count);
        }

        // Independent of the pumpkins above: one spin can win both the respin and free games.
        if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            WinFreeGames(round, own, window);
        }
    }

    /// <summary>The reply's own screen and win are the lower set's; its child is the upper set.</summary>
    private void SpinSets(Round round, CoinMapState own, JoinedStrips strips, decimal bet)
    {
        var rounds = own.Rounds!;
        // Has to come before the loop, since Takes judges the sets by the rounds as they stand.
        TakeForcedGames(round, own);
        (Window Outer, Window Joined)[] sets;
        do
        {
            sets = [strips.Stop(round.Draws), strips.Stop(round.Draws)];
        }
        while (!rounds.Takes(sets.Sum(LeastOf), leadsOn: Array.Exists(sets, set => set.Joined[0, 0] == Scatter)));

        // The lower set goes first because its coins are drawn first, and forced draws follow that
        // order.
        var lower = Pay(round, rounds, sets[0], bet);
        var upper = Pay(round, rounds, sets[1], bet);
        var reply = round.Reply;
        (reply.CurrReelScreenTable, reply.CurrReelScreenScoreTable) = (lower.CurrReelScreenTable, lower.CurrReelScreenScoreTable);
        reply.WinTables.Add(lower.WinTables);
        reply.AllWinTable = lower.AllWinTable;
        reply.ScreenChildList = new Gs.CommonScreenChildList { List = { upper } };
        round.Win(Coins.Parse(lower.CurrentWin));
        // Only the lower set's line wins go through Win; those of the upper set, like the pumpkins
        // in Pay, go through WinUnsaid.
        round.WinUnsaid(Coins.Parse(upper.CurrentWin));
        // Comes last, when the wins of both sets and the extra games are in.
        rounds.Keep(round);
    }

    /// <summary>What a set wins at least, in bets: how much its pumpkins hold is not drawn yet.</summary>
    private decimal LeastOf((Window Outer, Window Joined) set)
    {
        var (outer, joined) = set;
        int pumpkins = outer.Count(Pumpkin) + joined.Count(Pumpkin);
        // Each pumpkin counts with the first odds of the first coin kind: at odds of 0.5, four
        // pumpkins give 2 bets, to which the ways are added.
        return (pumpkins * _table.Coins[0].Odds![0]) + _pays.Find(JoinedStrips.Spread(outer, joined)).Sum(hit => hit.Odds);
    }

    /// <summary>Clients count the pumpkins themselves.</summary>
    private Gs.CommonScreenChild Pay(Round round, FreeRounds rounds, (Window Outer, Window Joined) set, decimal bet)
    {
        var (outer, joined) = set;
        // Small pumpkins draw from the usual coins and the joined ones from the large coins, both
        // times the bet.
        LockedCoin[] pumpkins = [.. Mint.Load(round, outer, bet).Values, .. _largeCoins.Load(round, joined, bet).Values];
        round.WinUnsaid(pumpkins.Sum(coin => coin.Coins));
        round.HitJackpot(pumpkins.Where(Mint.IsJackpot).Sum(coin => coin.Coins));
        // Added, not set: when both sets show the large scatter, the extra games come twice.
        rounds.Extra += joined[0, 0] == Scatter ? _table.Free.MoreGames : 0;
        var child = ChildScreens.Wins(_pays.Find(JoinedStrips.Spread(outer, joined)), bet);
        child.CurrReelScreenTable = Mint.NameJackpots(JoinedStrips.Picture(outer, joined));
        child.CurrReelScreenScoreTable = Mint.NameJackpots(JoinedStrips.Picture(outer, joined, withHidden: false));
        return child;
    }
}
