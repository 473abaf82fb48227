/*
 * Leads a player from paid spins to free games, the respin and the map. StepOf picks the method
 * for each kind of game, and that method names the next one with Lead. A spin that wins a feature
 * notes it in Waiting, because the meter may lead to a wheel or to super free games first;
 * Continue starts it, either at once or from Collect when the map's part is done. Map, Board and
 * Free in the state link the steps.
 */
namespace Kavora.Cluster.G042;

/// <summary>
/// Queens win free games with wild bees. Honey fills a meter that leads along a map of wheels and super free games; enough of it starts a
/// respin, whose honey is then picked.
/// </summary>
internal sealed class G042Rules : GameRules<G042State>
{
    private const int Queen = 1;
    private const int Honey = 2;
    private const int Reels = 5;
    private const int Rows = 3;

    /// <summary>
    /// One coin serves for all honey cells, as they differ in place only; an empty cell is null.
    /// </summary>
    private static readonly LockedCoin HoneyCell = new(Honey, 0);

    private readonly G042Table _table;
    private readonly WayPays _pays;
    private readonly Strips _strips;
    private readonly BeeGames _bees;

    public G042Rules(G042Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, BeeGames.Wild);
        // The free games have strips and pays of their own, with double wilds and other numbers of
        // reels.
        _bees = new BeeGames(table);
        // Wilds have weight 0 on the first reel.
        _strips = new Strips(
            [.. Enumerable.Range(0, Reels)
                .Select(reel => table.Symbols.Select(row => (row.Id, row.Id == BeeGames.Wild && reel == 0 ? 0 : row.Weight)).ToArray())],
            Rows);
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("free", "1 puts three queens on the reels"),
        new("games", "how many free games or super free games are played"),
        new("bee", "where a bee lands, counted over the cells that are open to it"),
        new("respin", "1 puts enough honey on the reels to start the respin"),
        new("land", "how much honey lands in a round of the respin"),
        new("cell", "where it lands, counted over the empty cells"),
        new("pick", "what a pick holds: 0 coins, 1 extra pay, 2 more picks, 3 a higher jackpot"),
        new("point", "fills the meter and leads to this point of the map, 1 to 18; buildings are 3, 7, 12 and 18"),
        new("boosters", "with a forced point: so many boosters are won already"),
        new("wheel", "the sector on which the wheel stops; 0 wins the booster"),
    ];

    protected override Window FirstScreen(Round round) => _strips.Stop(round.Draws);

    /// <summary>
    /// A kind that is not listed counts as a paid spin.
    /// </summary>
    protected override Action<Round, G042State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree => _bees.Spin,
        Gs.EnumGameType.GameWheel => TurnWheel,
        Gs.EnumGameType.GameVoltaris => Respin,
        Gs.EnumGameType.GameRepeat => Pick,
        _ => SpinReels,
    };

    protected override void Collect(Round round, G042State own, Gs.EnumCollectGameType kind)
    {
        // Asked before the line below clears IsSuper, or the player would stay at the building.
        if (own.IsSuper)
        {
            own.Map.LeaveBuilding();
        }

        (own.Free, own.IsSuper, own.IsBoardOpen) = (null, false, false);
        round.Reply.G042ExtraInfo = null;
        // Comes after Free is cleared, since it may begin the free games that have waited.
        Continue(round, own);
    }

    /// <summary>
    /// When the last free game is over, the next reels are those of the base game again.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G042State own) => (own.Free is { IsOver: false } ? _bees.StripsOf(own) : _strips).Tapes;

    protected override void Tell(Round round, G042State own)
    {
        round.Reply.ProgressScreenList = own.Map.ToMessage(
            round.ProgressOf(own.Map.Honey, _table.Meter), isPlayedOut: own is { IsSuper: true, Free.IsOver: true });
        // Keeps a message that the step has made, such as the picks of the honey, and fills in the
        // rest.
        var info = round.Reply.G042ExtraInfo ??= new Gs.G042ExtraInfo();
        info.FgCommonInfo = own.Free?.ToMessage(own.IsSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree, null);
        info.MapGameAvgbet = Coins.Text(own.Map.AverageBet);
        // A respin that has been won but not opened yet tells 0 rounds.
        info.VoltarisRemainRound = own.IsBoardOpen ? own.Board!.RoundsLeft : 0;
    }

    private void SpinReels(Round round, G042State own)
    {
        var window = Stop(round.Draws);
        round.Show(window);
        round.Pay(_pays.Find(window));
        // The queens beyond those needed are the index of the pay: if 3 are needed, 5 give index
        // 2, or the last entry when the list is shorter.
        if (window.Count(Queen) - _table.Free.Queens is >= 0 and var more)
        {
            PayQueens(round, window.All(Queen), _table.Free.QueenPays[Math.Min(more, _table.Free.QueenPays.Count - 1)]);
            // Only noted here, as the meter below may send the player elsewhere first.
            own.Waiting = Gs.EnumGameType.GameFree;
        }
        else if (window.Count(Honey) >= _table.Respin.Coins)
        {
            // Honey stays where it landed and becomes the first coins of the board.
            var cells = window.Cells.Select(cell => window[cell.Reel, cell.Row] == Honey ? HoneyCell : null);
            own.Board = new CoinBoard { Cells = [.. cells], RoundsLeft = _table.Respin.Rounds };
            own.Waiting = Gs.EnumGameType.GameVoltaris;
        }

        // Runs after every paid spin, also when a feature is waiting, so that the honey of that
        // spin isn't lost to the meter.
        if (!FillsMeter(round, own.Map, window.Count(Honey)))
        {
            Continue(round, own);
        }
        else if (own.Map.IsAtBuilding)
        {
            // Set before the reply is told, because Tell and the strips of the bees go by it.
            own.IsSuper = true;
            BeginFree(round, own, own.Map.Boosters.Contains(HiveMap.AddFreeSpin) ? _table.Super.BoostedGames : _table.Super.Games);
            round.Lead(Gs.EnumGameType.GameSuperfree);
        }
        else
        {
            // Waiting is left as it is; the collect after the wheel goes on with it.
            round.Lead(Gs.EnumGameType.GameWheel);
        }
    }

    /// <summary>A spin wins free games or the respin, never both.</summary>
    private Window Stop(Draws draws)
    {
        Window window;
        do
        {
            window = _strips.Stop(draws);
            // Only a cell right below honey can turn. The filter looks at the window while the
            // loop changes it, so new honey can spread further to a cell that comes later.
            foreach (var (reel, row) in window.Cells.Where(cell => cell.Row > 0 && window[cell.Reel, cell.Row - 1] == Honey))
            {
                window[reel, row] = draws.Happens("stacks", _table.StacksOneIn) ? Honey : window[reel, row];
            }

            // Forced symbols are put in on each try, as a new stop of the strips would lose them.
            window.PutForced(draws, "free", Queen, _table.Free.Queens, inMiddle: true);
            window.PutForced(draws, "respin", Honey, _table.Respin.Coins, inMiddle: false);
        }
        while (window.Count(Queen) >= _table.Free.Queens && window.Count(Honey) >= _table.Respin.Coins);

        return window;
    }

    /// <summary>Clients add this pay themselves.</summary>
    private static void PayQueens(Round round, Gs.WinScreenTable queens, decimal odds)
    {
        // Queens pay on the whole bet, apart from the ways.
        decimal coins = Coins.Times(round.Bet, odds);
        var hit = new Gs.CommonHitBase { GameType = Gs.EnumGameType.GameFree, Coins = Coins.Text(coins) };
        round.Reply.ScreenHitList = new Gs.CommonHitList { List = { new Gs.CommonHit { HitSlot = new Gs.CommonHitSlot { Base = hit } } } };
        round.WinUnsaid(coins);
        round.Trigger(Gs.EnumGameType.GameFree, queens, coins);
        round.LightScatters();
    }

    private bool FillsMeter(Round round, HiveMap map, int honey)
    {
        // A forced point works at any bet, as the check of the bet is skipped.
        if (round.Draws.Forced("point") is { } point)
        {
            (map.Reached, map.Honey) = (point - 1, round.NextStep(_table.Meter));
            // Without a forced number the list of boosters is emptied.
            map.Boosters = [.. HiveMap.AllBoosters.Take(round.Draws.Forced("boosters") ?? 0)];
        }
        else if (round.Bet < round.FeatureBet)
        {
            // Bets below FeatureBet leave meter and map untouched.
            return false;
        }

        return map.Collect(round, honey, _table.Meter);
    }

    private void Continue(Round round, G042State own)
    {
        if (own.Waiting == Gs.EnumGameType.GameFree)
        {
            BeginFree(round, own, _table.Free.Games);
        }

        // With nothing waiting this is the base game.
        round.Lead(own.Waiting);
        // Reset once it is used, or the next collect would start the feature again.
        own.Waiting = Gs.EnumGameType.GameBase;
    }

    /// <summary>
    /// Free games and super free games begin alike; IsSuper tells them apart.
    /// </summary>
    private static void BeginFree(Round round, G042State own, int games) => own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? games };

    private void TurnWheel(Round round, G042State own)
    {
        var map = own.Map;
        var wheel = new Gs.Wheel { HitGridIndex = round.Draws.Weighted("wheel", [.. _table.Wheel.Select(sector => sector.Weight)]) };
        // Sectors pay on the average bet of the map, not on the bet of the last spin.
        decimal[] coins = [.. _table.Wheel.Select(sector => Coins.Times(map.AverageBet, sector.Odds))];
        wheel.GridList.Add(
            coins.Select(amount => new Gs.WheelGrid { PrizeList = { new Gs.Prize { Coins = new Gs.PrizeCoins { Coin = Coins.Text(amount) } } } }));
        // The booster comes on top of the coins of sector 0, which are offered below like those of
        // the others.
        wheel.GridList[0].PrizeList.Add(new Gs.Prize { SlotScreenBuff = new Gs.PrizeSlotScreenBuff { ScreenBuff = map.Booster } });
        if (wheel.HitGridIndex == 0)
        {
            map.Boosters.Add(map.Booster);
        }

        round.Reply.WheelGameList.Add(wheel);
        // The collect of the wheel calls Continue, which leads on to a waiting feature.
        round.Lead(Gs.EnumGameType.GameBase);
        round.AtAverage(map.AverageBet);
        round.Offer(Gs.EnumCollectGameType.CollectG042WheelGame, coins[wheel.HitGridIndex], paidApart: false);
    }

    private void Respin(Round round, G042State own)
    {
        var board = own.Board!;
        // The first step just opens the board and shows the honey that won it; new honey lands
        // from the second step on.
        if (own.IsBoardOpen)
        {
            board.Land(round.Draws, _table.Respin, () => HoneyCell);
        }

        own.IsBoardOpen = true;
        round.Reply.CurrReelScreenScoreTable = CoinMint.Picture(board.Cells, Rows);
        // The board is asked after the landing, so its last round leads straight to the picks.
        round.Lead(board.IsOver ? Gs.EnumGameType.GameRepeat : Gs.EnumGameType.GameVoltaris);
    }

    private void Pick(Round round, G042State own)
    {
        var board = own.Board!;
        // The filled cells are counted: a board of 15 cells with 5 empty ones gives 10.
        var picks = new HoneyPicks(round, _table, board.Cells.Length - board.Empty.Count, CoinMint.Picture(board.Cells, Rows));
        round.Reply.G042ExtraInfo = new Gs.G042ExtraInfo { RepeatGameList = picks.Records };
        round.Lead(Gs.EnumGameType.GameBase);
        // The win of all picks is offered as one sum.
        round.Offer(Gs.EnumCollectGameType.CollectG042RespinRepeat, picks.Win, paidApart: false);
    }
}
