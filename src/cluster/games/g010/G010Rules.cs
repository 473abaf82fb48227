/*
 * Plays the rounds of a machine that pays by ways, with a coin respin, free games, a map wheel and
 * super free games. The constructor lays the strips: base, free and respin ones, and a set for
 * each building of the super free games. SpinReels hands a board that a spin has left to
 * MoonRespin; Respin then plays one spin or choice a call until Next answers null and the win is
 * offered. Progress between calls lives in G010State. Steps leave their part of the extra info on
 * the reply, and Tell merges it into the full message.
 */
using System.Globalization;

namespace Kavora.Cluster.G010;

/// <summary>Coins start the red moon respin, also in free games. A treasure of the map is a wheel; its buildings bring wolves that multiply.</summary>
internal sealed class G010Rules : CoinMapRules<G010State>
{
    private const int Coin = 1;
    private const int Wild = 3;
    private const int Rows = 3;

    /// <summary>In super free games a way has to begin without wolves.</summary>
    private const int FirstWolfReel = 2;

    private readonly G010Table _table;
    private readonly WayPays _pays;
    private readonly MoonRespin _respin;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips[] _superFreeStrips;
    private readonly Strips _cellStrips;

    public G010Rules(G010Table table)
        : base(table, Wild)
    {
        // Shared by both Lay calls that take Stack, so the turn in Runs carries on from one to the
        // next instead of starting over. Runs of 2 and 3 give 2, 3, 2 and so on.
        int run = 0;
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _respin = new MoonRespin(table, Mint);
        _baseStrips = Lay([], Stack);
        _freeStrips = Lay(new() { [Scatter] = table.Free.ScatterWeight, [Wild] = table.FreeWilds }, Stack);
        // One entry for each building, in the order of Houses, since BuildingOf picks by index.
        _superFreeStrips = [.. table.Houses.Select(house => LaySuperFree([.. table.SuperFreeWeights, house]))];
        // Symbols is read by position, so its entry at index 1 has to be the coin, whose weight
        // the red moon takes over here.
        _cellStrips = Lay(new() { [Scatter] = 0, [MoonRespin.RedMoon] = table.Symbols[Coin].Weight });

        int Stack(int symbol) => symbol == Coin ? table.Runs[run++ % table.Runs.Count] : 1;
    }

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws.Where(draw => draw.Name is not ("coin" or "land")),
        new("coin", "the kind of a coin: 0 blue, 1 red, 2 MINI, 3 MINOR, 4 MAJOR, 5 GRAND"),
        new("land", "how many cells are filled in a spin of the respin, the first board before the second"),
        new("moon", "1 lets a red moon land in place of a coin"),
        new("select", "1 leads from the last spin of the respin to the choice of further ones"),
        new("more", "the further spins that are chosen, 0 the fewest"),
        new("games", "how many free or super free games are played, taken at the first of them"),
        new("wheel", "the map wheel's segment, 0 to 9; the last one wins them all"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameWheel;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG010Voltaris;

    protected override bool IsRespin(Gs.EnumGameType game) => game is Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSelect;

    protected override bool FillsMeter(Round round) => round.Playing == Gs.EnumGameType.GameBase && base.FillsMeter(round);

    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => _freeStrips,
        _ => IsRespin(game) ? _cellStrips : _baseStrips,
    };

    /// <summary>
    /// StripsOf has no case of its own for super free games, whose strips depend on the building,
    /// so they are picked here.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G010State own) =>
        round.Next == Gs.EnumGameType.GameSuperfree ? _superFreeStrips[BuildingOf(own)].Tapes : base.NextTapes(round, own);

    protected override void SpinReels(Round round, G010State own)
    {
        TakeForcedGames(round, own);
        base.SpinReels(round, own);
        if (own.Board is { } board)
        {
            // The board's cells must be in place by now: Begin copies them to a second board when
            // the bet reaches FeatureBet, and sums them to fix what each red moon is worth.
            _respin.Begin(round, own);
            round.Reply.CurrReelScreenScoreTable = CoinMint.Picture(board.Cells, Rows);
        }
    }

    /// <summary>Each building brings one wolf more than the last. A way counts as often as the odds of its wolves say.</summary>
    protected override void SpinSuperFree(Round round, G010State own)
    {
        own.SuperFree!.Begin();
        TakeForcedGames(round, own);
        Window window;
        Dictionary<(int Reel, int Row), int> odds;
        do
        {
            // Window and wolves are drawn anew together, because Multiplied reads the odds of the
            // latest draw. Only a window that Takes accepts is shown and paid.
            window = _superFreeStrips[BuildingOf(own)].Stop(round.Draws);
            odds = PutWolves(round, window, BuildingOf(own));
        }
        while (!own.SuperFree.Takes(_pays.Find(window).Select(Multiplied)));

        round.Show(window);
        own.SuperFree.Keep(round);
        round.Pay([.. _pays.Find(window).Select(Multiplied)], round.AtAverage(MapBet(round)));
        EndSuperFree(round, own);

        int OddsAt(Gs.SymbolPoint cell) => odds.GetValueOrDefault((cell.X, cell.Y), 1);

        // Swaps each reel's count of cells for the sum of their odds; the division relies on
        // hit.Odds holding that count as a factor. With Odds 20 and two cells on a reel, one of
        // them a wolf of 3, it gives 20 / 2 * (3 + 1) = 40. A reel without wolves changes nothing.
        Hit Multiplied(Hit hit) => hit with
        {
            Odds = hit.Cells.GroupBy(cell => cell.X).Aggregate(hit.Odds, (sum, reel) => sum / reel.Count() * reel.Sum(OddsAt)),
        };
    }

    protected override void Respin(Round round, G010State own)
    {
        // A choice lands no coins. It only adds to RoundsLeft, which lets Next lead back to the
        // respin.
        if (round.Playing == Gs.EnumGameType.GameSelect)
        {
            _respin.Select(round, own);
        }
        else
        {
            round.Reply.G010ExtraInfo = new() { VoltarisAddCoins = CoinMint.Points(_respin.Spin(round, own), Rows) };
        }

        round.Reply.CurrReelScreenTable = round.Reply.CurrReelScreenScoreTable = CoinMint.Picture(own.Board!.Cells, Rows);
        // Next may draw whether a choice follows, so it is asked once a call, and after Spin has
        // lowered RoundsLeft. On null the respin is over and own.Next says what is played then.
        var next = _respin.Next(round, own);
        round.Lead(next ?? own.Next);
        if (next is null)
        {
            // WinOf counts the jackpot coins too; HitJackpot is given their part of that same sum.
            round.Offer(RespinCollect, _respin.WinOf(round, own), paidApart: false);
            round.HitJackpot(_respin.JackpotsOf(round, own));
        }
    }

    protected override void OpenTreasure(Round round, G010State own)
    {
        var (prizes, segment, isAll) = Turn(round, _table.Wheel, Gs.EnumCollectGameType.CollectG010Wheel);
        round.Reply.G010ExtraInfo = new() { MapWheelInfo = new() { BonusCoins = { prizes }, WinLocate = segment, IsWinAll = isAll } };
    }

    protected override void Tell(Round round, G010State own)
    {
        // Holds only what the step has set. A field that a step fills has to be copied into the
        // new message below, or it is lost.
        var told = round.Reply.G010ExtraInfo;
        var info = round.Reply.G010ExtraInfo = new Gs.G010ExtraInfo
        {
            Progress = ProgressOf(round, own),
            MapInfo = new Gs.G010Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            MapWheelInfo = told?.MapWheelInfo,
            VoltarisAddCoins = told?.VoltarisAddCoins,
        };
        if (own.Board is { } board)
        {
            TellRespin(round, own, board, info);
        }
    }

    private void TellRespin(Round round, G010State own, CoinBoard board, Gs.G010ExtraInfo info)
    {
        info.VoltarisRemainRound = board.HasSpun ? board.RoundsLeft : 0;
        info.VoltarisAllCoins = CoinMint.Points(board.Filled, Rows);
        (info.IsFull, info.IsChildFull, info.SpecialCoin) = (board.IsFull, own.Second is { IsFull: true }, Coins.Text(own.Moon));
        info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
        info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        // Place 0 is a choice as well, so null alone means that nothing was chosen.
        if (own.Selected is { } place)
        {
            var items = _table.Moons.MoreSpins.Select(spins => spins.ToString(CultureInfo.InvariantCulture));
            info.SelectGame = new() { Items = { items }, Selections = { place } };
        }

        // Spin sets HasSpun on the first board only, so that one is asked for both. Until then the
        // second is still a plain copy of the first.
        if (board.HasSpun && own.Second is { } second)
        {
            var picture = CoinMint.Picture(second.Cells, Rows);
            var coins = CoinMint.Points(second.Filled, Rows);
            info.ScreenChildList = new() { CurrReelScreenTable = picture, CurrReelScreenScoreTable = picture, AllWinTable = coins };
        }
    }

    private Dictionary<(int Reel, int Row), int> PutWolves(Round round, Window window, int building)
    {
        // Reels count from 0, so the first two never get a wolf.
        var free = window.Cells.Where(cell => cell.Reel >= FirstWolfReel).ToList();
        var odds = new Dictionary<(int Reel, int Row), int>();
        // Building 0 puts one wolf, building 2 three. Removing each drawn cell keeps the cells
        // distinct, so each pass adds an entry and the loop ends. More than building cells must
        // lie from FirstWolfReel on.
        while (odds.Count <= building)
        {
            var cell = free[round.Draws.Number("wolf", free.Count)];
            free.Remove(cell);
            // The weighted draw gives a place in the list, so a building needs an entry in
            // WildOdds for each of its Weights.
            odds[cell] = _table.SuperFree.WildOdds[building][round.Draws.Weighted("odds", _table.SuperFree.Weights[building])];
            // The caller's window is changed itself, so that WayPays finds the wolf as a wild.
            window[cell.Reel, cell.Row] = Wild;
            window.Load(cell.Reel, cell.Row, FormattableString.Invariant($"{{\"WayOdds\":\"{odds[cell]}\"}}"));
        }

        return odds;
    }
}
