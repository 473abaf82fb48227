/*
 * Runs the rounds of a machine with line pays, where points earned on the reels pay for houses.
 * StepOf picks the method that plays the current game: SpinBase and BuyHouse can start the map,
 * the respin or free games, and those steps go on from the state that the start has left. Collect
 * clears that state but keeps the village, which lasts from round to round. Tell builds the extra
 * info of the reply from the state, along with the points that Earn has put there.
 */
using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Cluster.G011;

/// <summary>
/// Paws on the reels buy houses. Coins lock in a respin; dice lead over a map that builds free games on up to four sets of reels, as a page
/// of houses does when it is full.
/// </summary>
internal sealed partial class G011Rules : GameRules<G011State>
{
    private const int Scatter = 0;
    private const int Coin = 1;
    private const int Wild = 13;
    private const int Reels = 5;
    private const int Rows = 4;

    private readonly G011Table _table;
    private readonly CoinMint _coins;
    private readonly Strips _baseStrips;
    private readonly (Strips Strips, LinePays Pays) _threeRows;
    private readonly (Strips Strips, LinePays Pays) _fourRows;
    private readonly (Strips Strips, LinePays Pays)[] _pages;

    public G011Rules(G011Table table)
    {
        _table = table;
        _coins = new CoinMint(table);
        _baseStrips = Lay(table.Symbols, Rows);
        // Free games have neither scatters nor coins, and their wilds have a weight of their own.
        SymbolRow[] free =
        [
            .. table.Symbols.Where(symbol => symbol.Id is not (Scatter or Coin))
                .Select(symbol => symbol.Id == Wild ? symbol with { Weight = table.FreeWilds } : symbol),
        ];
        _threeRows = (Lay(free, Rows - 1), new LinePays(table.Symbols, table.ThreeRowLines, Wild));
        _fourRows = (Lay(free, Rows), new LinePays(table.Symbols, table.Lines, Wild));
        // A symbol that SuperFreeWeights leaves out keeps its weight from the free games, and so
        // does the wild.
        SymbolRow[] super = [.. free.Select(symbol => symbol with { Weight = table.SuperFreeWeights.GetValueOrDefault(symbol.Id, symbol.Weight) })];
        // Needs _fourRows to be set, because each page shares its line pays and differs only in
        // the first reel.
        _pages = [.. table.Pages.Select(page => (Lay(super, Rows, page.FirstReel), _fourRows.Pays))];
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("map", "1 puts three dice on the reels"),
        new("die", "a throw on the map: 1 to 6, or 0 for house points"),
        new("games", "how many free or super free games are played"),
        new("respin", "1 puts six coins on the reels"),
        new("stack", "whether a coin on the reels has another one below it"),
        new("coin", "the kind of a coin: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR, and in the respin 5 to play again"),
        new("value", "what a coin is worth, 0 the least"),
        new("land", "how many coins land in a round of the respin; all twenty cells full win GRAND"),
        new("paws", "the house points of the next paid spin"),
        new("village", "the next paid spin builds this page, 1 to 4, but for its first house"),
        new("house", "what a house holds: 0 coins, 1 the map, 2 the respin"),
    ];

    /// <summary>
    /// A request with G011Input buys a house and is played as GameWheel; BuyHouse counts on that
    /// input being there.
    /// </summary>
    public override Gs.EnumGameType? BegunWithoutBet(Gs.APISpinRequest request) => request.G011Input is null ? null : Gs.EnumGameType.GameWheel;

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G011State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameWheel => BuyHouse,
        Gs.EnumGameType.GameVoltaris => Respin,
        Gs.EnumGameType.GameFennwick => Throw,
        Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree => SpinFree,
        _ => SpinBase,
    };

    protected override void Collect(Round round, G011State own, Gs.EnumCollectGameType kind)
    {
        round.Reply.G011ExtraInfo = null;
        // Has to come before IsSuper is cleared below, or the full page would never be finished.
        if (own.IsSuper)
        {
            own.Village.FinishPage(_table);
        }

        (own.Board, own.Walk, own.Free, own.Children) = (null, null, null, []);
        own.IsFromHouse = own.IsSuper = own.IsReplay = false;
        // The next respin adds to this sum, so it must start from nothing.
        own.Banked = 0;
    }

    /// <summary>
    /// Goes by the game that comes next, not the one just played, so a walk or page must be set
    /// before free games are led to.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G011State own) =>
        (round.Next is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree ? FreeReels(own).Strips : _baseStrips).Tapes;

    protected override void Tell(Round round, G011State own)
    {
        // The right side is worked out before the assignment, so the earned points can still be
        // read from the message that is being replaced.
        var info = round.Reply.G011ExtraInfo = new Gs.G011ExtraInfo
        {
            HousePageInfo = own.Village.ToMessage(round, _table),
            HouseEarnPointList = { round.Reply.G011ExtraInfo?.HouseEarnPointList ?? [] },
            ChessMapInfo = own.Walk?.ToMessage(_table.Map, round.Bet),
            IsChessFromHouse = own.IsFromHouse && own.Walk is not null,
        };
        TellRespin(round, own, info);
        TellFree(own, info);
    }

    /// <param name="first">The only symbols on the first reel, with their weights; otherwise it has all but the wild one.</param>
    private static Strips Lay(IReadOnlyList<SymbolRow> symbols, int rows, IReadOnlyDictionary<int, int>? first = null) => new(
        [
            .. Enumerable.Range(0, Reels).Select(reel => symbols
                .Select(row => (row.Id, reel > 0 ? row.Weight : first?.GetValueOrDefault(row.Id) ?? (row.Id == Wild ? 0 : row.Weight)))
                .ToArray()),
        ],
        rows);

    private static void Earn(Round round, G011State own, params IReadOnlyList<Gs.EarnPoint> paws)
    {
        // Replaces the whole extra info, so a second call in a step would drop the points told by
        // the first, though the village keeps them.
        round.Reply.G011ExtraInfo = new Gs.G011ExtraInfo { HouseEarnPointList = { paws } };
        foreach (var paw in paws)
        {
            own.Village.Earn(paw.Points, round.Bet);
        }
    }

    private void SpinBase(Round round, G011State own)
    {
        var window = StopBase(round.Draws);
        // Coins get their worth before the window is shown. The answer holds the coins by cell.
        var coins = _coins.Load(round, window, round.Bet);
        round.Show(window);
        round.Pay(_fourRows.Pays.Find(window));
        // Paws draws while it is enumerated. The array fixes those draws here and makes them
        // happen once, although Earn goes through the list twice.
        var paws = Paws(round.Draws, window).ToArray();
        if (round.Draws.Forced("village") is { } page)
        {
            own.Village.BuildUpTo(_table, page, round.Bet);
        }

        // A bet below FeatureBet needs one coin more: if Respin.Coins is 5, five coins start the
        // respin from FeatureBet up, and six below it.
        if (coins.Count >= _table.Respin.Coins + (round.Bet < round.FeatureBet ? 1 : 0))
        {
            // Cells without a coin become null, which is how a board marks an empty cell.
            StartRespin(round, own, window.Cells.Select(coins.GetValueOrDefault));
        }
        else if (window.Count(Scatter) >= _table.Free.Scatters)
        {
            round.Trigger(Gs.EnumGameType.GameFennwick, window.All(Scatter));
            StartMap(round, own);
        }

        Earn(round, own, paws);
    }

    /// <summary>A spin wins one feature at most.</summary>
    private Window StopBase(Draws draws)
    {
        var window = _baseStrips.Stop(draws);
        // The filter reads the window while the loop changes it, so a coin written here can let
        // the cell below it be tried as well, where Cells runs down the reel.
        foreach (var (reel, row) in window.Cells.Where(cell => cell.Row > 0 && window[cell.Reel, cell.Row - 1] == Coin))
        {
            window[reel, row] = draws.Happens("stack", _table.StacksOneIn) ? Coin : window[reel, row];
        }

        window.PutForced(draws, "map", Scatter, _table.Free.Scatters, inMiddle: true);
        // One coin more than Respin.Coins, so that the forced respin starts at low bets too.
        window.PutForced(draws, "respin", Coin, _table.Respin.Coins + 1, inMiddle: false);
        // Scatters and coins that are both enough are drawn anew. The coins are held to the lower
        // limit whatever the bet, so this is stricter than SpinBase for bets below FeatureBet.
        return window.Count(Scatter) >= _table.Free.Scatters && window.Count(Coin) >= _table.Respin.Coins ? StopBase(draws) : window;
    }

    private IEnumerable<Gs.EarnPoint> Paws(Draws draws, Window window)
    {
        if (draws.Forced("paws") is { } points)
        {
            // A forced 0 gives no paw; other points come as a single paw on the middle reel, 5 / 2
            // = 2, in row 1.
            return points == 0 ? [] : [Paw((Reels / 2, 1), points)];
        }

        // Each cell is drawn for on its own, so a spin can bring several paws or none.
        return window.Cells
            .Where(_ => draws.Happens("paw here", _table.Paws.OneCellIn))
            .Select(cell => Paw(cell, _table.Paws.Points[draws.Weighted("paw points", _table.Paws.Weights)]));

        Gs.EarnPoint Paw((int Reel, int Row) cell, int worth) =>
            new() { Points = worth, IsFromSymbol = true, SymbolLocate = window.Point(cell.Reel, cell.Row) };
    }

    private void BuyHouse(Round round, G011State own)
    {
        var house = own.Village.Buy(round, _table, round.Input.G011Input.TargetPage, round.Input.G011Input.OpenHouse);
        // Only a house with a feature counts; one that holds coins is paid at once and starts
        // nothing by itself.
        own.IsFromHouse = house.Holds != EnumHouseGridStatus.HouseOpenCoins;
        // Asked after Buy, so that the house just bought counts towards the page.
        own.IsSuper = own.Village.IsFull(_table, house.Page);
        // No bet was placed for this step, so it is set here before anything is paid or started:
        // the page's bet if the page is now full, otherwise the house's.
        round.PlayFor(own.IsSuper ? own.Village.PageBet : house.Bet);
        round.PayAtOnce(house.Coins);
        // Holds for a house of coins on an unfinished page; the features below lead elsewhere.
        round.Lead(Gs.EnumGameType.GameBase);
        if (house.Holds == EnumHouseGridStatus.HouseOpenDenmoor)
        {
            StartMap(round, own);
        }
        else if (house.Holds == EnumHouseGridStatus.HouseOpenVoltaris)
        {
            StartRespin(round, own, new LockedCoin?[Reels * Rows]);
        }
        else if (own.IsSuper)
        {
            // Reached only when the house that fills the page holds neither the map nor the
            // respin, as those come first.
            StartFree(round, own, _table.Pages[house.Page - 1].Games);
        }
    }
}
