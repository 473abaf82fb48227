/*
 * Plays a spin in one of two ways. Without the wolf, SpinReels pays line wins on the stopped
 * window and only labels gold with a value. With him, Grow discards that window except for its
 * height, builds taller reels of plain symbols and lets Fill pay each pot; lines are not looked at
 * there. Owed sets what the last cell must still bring, and Tell completes the reply with what
 * Grow has left in it.
 */
namespace Kavora.Cluster.G026;

/// <summary>The wolf on the first reel makes the others grow, and all pots on them pay. Super free games have six rows to begin with.</summary>
internal sealed class G026Rules : LightWheelRules<LightWheelState>
{
    private const int Wolf = 2;
    private const int Gold = 3;
    private const int PigCoin = 4;
    private const int Wild = 5;
    private const int Rubies = 6;
    private const int Sapphires = 7;
    private const int Hidden = 3;
    private const int WolfRows = 3;

    /// <summary>The symbols that can pay in a cell, in the order of the cells' weights, where they follow the plain ones.</summary>
    private static readonly int[] Pots = [Gold, PigCoin, Sapphires, Rubies];

    /// <summary>
    /// Kept beside the base class for the wolf rows, pot values and game weights, which are read
    /// during play.
    /// </summary>
    private readonly G026Table _table;
    private readonly int[] _plain;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _superStrips;
    private readonly LinePays _pays;
    private readonly LinePays _superPays;

    public G026Rules(G026Table table)
        : base(table)
    {
        _table = table;
        // Ids of symbols with pays, from which grown reels are filled; each is listed once, so
        // strip weights play no part there.
        _plain = [.. table.Symbols.Where(symbol => symbol.Pays is not null).Select(symbol => symbol.Id)];
        _baseStrips = Lay(isFree: false, rows: 3, Hidden);
        _freeStrips = Lay(isFree: true, rows: 3, Hidden);
        _superStrips = Lay(isFree: true, rows: 6, Hidden);
        _pays = new LinePays(table.Symbols, table.Lines, Wild);
        _superPays = new LinePays(table.Symbols, table.TallLines, Wild);
    }

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. WheelDraws,
        new("wolf", "1 brings the wolf, 0 keeps him away; in any game"),
        new("growth", "by how many rows the reels grow, 0 for one"),
        new("nudge", "where the wolf lands: 2 in his place, less above it, more below"),
        new("pot", "a cell of the grown reels: 0 plain, 1 gold, 2 pig coin, 3 sapphires, 4 rubies"),
    ];

    protected override Gs.EnumCollectGameType JackpotCollect => Gs.EnumCollectGameType.CollectG026WheelJp;

    /// <summary>
    /// Anything but the two kinds of free games stops on the base strips.
    /// </summary>
    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => _freeStrips,
        Gs.EnumGameType.GameSuperfree => _superStrips,
        _ => _baseStrips,
    };

    /// <summary>The wolf stays away from a spin that wins the wheel.</summary>
    protected override void SpinReels(Round round, LightWheelState own, Window window)
    {
        var wolf = own.Free is null ? _table.Base : own.IsSuper ? _table.Super : _table.Free;
        // With three scatters the first test fails, and no wolf is drawn at all.
        if (window.Count(Scatter) < 3 && round.Draws.Happens("wolf", wolf.OneIn))
        {
            Grow(round, own, wolf, window);
            return;
        }

        // The height picks the line set: three rows use Lines, the six rows of super free games
        // TallLines.
        var pays = window.Rows == WolfRows ? _pays : _superPays;
        var hits = pays.Find(window);
        // Only free games can refuse a window; outside them the comparison with null is not true
        // and the loop is skipped.
        while (own.Free?.Takes(hits) == false)
        {
            hits = pays.Find(window = StripsOf(round.Playing).Stop(round.Draws));
        }

        foreach (var cell in window.All(Gold).Points)
        {
            // The value is only shown on the symbol. Nothing is paid for gold unless the wolf
            // comes.
            window.Load(cell.X, cell.Y, Worth(DrawValue(round, own)));
        }

        round.Show(window);
        round.Pay(hits, BetOf(round, own));
    }

    /// <summary>
    /// Builds the message anew, but carries over FgExtraInfo, which Grow has set during this round;
    /// after a spin without the wolf it is null.
    /// </summary>
    protected override void Tell(Round round, LightWheelState own) => round.Reply.G026ExtraInfo = new Gs.G026ExtraInfo
    {
        FgCommonInfo = own.Free?.ToMessage(own.FreeKind),
        MapGameAvgbet = Coins.Text(BetOf(round, own)),
        JpRandEachPrize = { Coins.Texts(BetOf(round, own), round.Jackpots) },
        FgExtraInfo = round.Reply.G026ExtraInfo?.FgExtraInfo,
    };

    private static string Worth(decimal coins, int games = 0) =>
        FormattableString.Invariant($"{{\"BonusCoins\":\"{Coins.Text(coins)}\",\"FGExtra\":\"{games}\"}}");

    /// <summary>
    /// Draws again until the value reaches least. With the default of 0, a first draw of 0 or more
    /// stands.
    /// </summary>
    private decimal DrawValue(Round round, LightWheelState own, decimal least = 0)
    {
        decimal coins;
        do
        {
            coins = _table.Values[round.Draws.Hit("value", _table.Values)].WinOf(round, BetOf(round, own));
        }
        while (coins < least);

        return coins;
    }

    private Gs.ReelSymbol Plain(Draws draws) => new() { Id = _plain[draws.Number("plain", _plain.Length)] };

    /// <summary>
    /// Hidden symbols lie above and below the visible ones, so visible row r has index Hidden + r.
    /// </summary>
    private Gs.ReelScreen PlainColumn(Draws draws, int rows) => new() { Symbols = { Enumerable.Range(0, rows + (2 * Hidden)).Select(_ => Plain(draws)) } };

    /// <summary>The first reel lands with the wolf a little off; his place is its top three rows.</summary>
    private void Grow(Round round, LightWheelState own, WolfRow wolf, Window closed)
    {
        // Index 0 means one more row: three rows with a draw of 0 become 3 + 0 + 1 = 4. The first
        // reel keeps its height.
        int rows = closed.Rows + round.Draws.Weighted("growth", wolf.GrowthWeights) + 1;
        var screens = new Gs.ReelScreenTable { Screens = { Enumerable.Range(0, Reels).Select(reel => PlainColumn(round.Draws, reel == 0 ? closed.Rows : rows)) } };
        var first = screens.Screens[0].Symbols;
        for (int row = 0; row < WolfRows; row++)
        {
            first[Hidden + row].Id = Wolf;
        }

        var more = new Gs.G026FgExtraInfo();
        // Goes reel by reel and from top to bottom, so that the last cell comes when all other
        // pots are paid and Owed can see their sum.
        foreach (var (reel, row) in from reel in Enumerable.Range(1, Reels - 1) from row in Enumerable.Range(0, rows) select (reel, row))
        {
            int kind = round.Draws.Weighted("pot", wolf.CellWeights);
            // A debt fills the last cell even if it was drawn plain: kind 0 gives Math.Max(0, -1)
            // = 0, which is gold. Otherwise kind 1 is gold, 2 pig coin, 3 sapphires and 4 rubies.
            decimal owed = (reel, row) == (Reels - 1, rows - 1) ? Owed(round, own) : 0;
            if (kind > 0 || owed > 0)
            {
                Fill(
                    round,
                    own,
                    new Gs.SymbolPoint { X = reel, Y = row, Symbol = screens.Screens[reel].Symbols[Hidden + row] },
                    Pots[Math.Max(0, kind - 1)],
                    owed,
                    more);
            }
        }

        // Counted in bets, and only after the cells, because Owed adds this spin's coins by itself
        // and would count them twice.
        own.Free?.WonBets += round.Won / BetOf(round, own);
        round.Show(screens);
        round.Reply.G026ExtraInfo = new Gs.G026ExtraInfo { FgExtraInfo = more };
        // The draw of 0 to 4 becomes a shift of -2 to 2. With 1, landed symbol i is first[i - 1],
        // so the wolf sits one row low; adding Count keeps the index from going negative at the
        // top.
        int off = round.Draws.Number("nudge", (2 * WolfRows) - 1) - (WolfRows - 1);
        var landed = new Gs.ReelScreen { Symbols = { first.Select((_, i) => first[(i - off + first.Count) % first.Count]) } };
        // Only the start screen has the shifted reel; the screen shown above holds the wolf in
        // place.
        round.Reply.CurrReelScreenInitTable = new Gs.ReelScreenTable { Screens = { landed, screens.Screens.Skip(1) } };
    }

    /// <summary>What the last cell has to pay: the wolf never comes for nothing, nor do the games end with less than they promise.</summary>
    private decimal Owed(Round round, LightWheelState own)
    {
        // With 10 bets promised, 7 won before this spin and a bet of 2, least is 2 * (10 - 7) = 6;
        // if 4 coins are won by now, 2 are owed. Before the games end, a spin that has won 1 coin
        // or more owes nothing.
        decimal least = own.Free is { IsOver: true } games ? BetOf(round, own) * (games.LeastWin - games.WonBets) : 0;
        return Math.Max(least, 1) - round.Won;
    }

    /// <summary>Puts a pot into a cell and pays it. Sapphires are the smallest jackpot, rubies the next.</summary>
    /// <param name="least">What gold and pig coins are worth at least.</param>
    private void Fill(Round round, LightWheelState own, Gs.SymbolPoint cell, int pot, decimal least, Gs.G026FgExtraInfo more)
    {
        decimal coins = pot is Gold or PigCoin ? DrawValue(round, own, least) : Coins.Times(BetOf(round, own), round.Jackpots[pot == Sapphires ? 0 : 1]);
        // Pig coins add games only during free games; index 0 of the weights means one game.
        int games = pot == PigCoin && own.Free is not null ? round.Draws.Weighted("more", _table.MoreGamesWeights) + 1 : 0;
        (cell.Symbol.Id, cell.Symbol.ExtraInfo) = (pot, Worth(coins, games));
        round.Win(coins);
        round.HitJackpot(pot is Sapphires or Rubies ? coins : 0);
        if (games > 0)
        {
            // Added up, since several pig coins can land in one spin.
            own.Free!.Extra += games;
            more.SymbolExtraInfoList.Add(new Gs.G026SymbolExtraInfo { Point = cell, SymbolId = pot, AddRound = (uint)games });
        }
    }
}
