/*
 * Runs a game of five reels and three rows in which enough ingots start a respin and enough lions
 * start a pick between free games and a respin on an empty board. StepOf sends each request to its
 * step, and the steps pass control on with Lead. G009State carries the board, the free games, the
 * choice of extra wilds and IsPickAhead between requests. One spin can win both features: the
 * respin is then played first, and IsPickAhead brings the pick back after it.
 */
namespace Kavora.Cluster.G009;

/// <summary>Ingots start a respin that locks them. Lions start a dance that leads to that respin or to free games with extra wilds.</summary>
internal sealed class G009Rules : GameRules<G009State>
{
    private const int Lion = 0;
    private const int Ingot = 1;
    private const int Wild = 2;
    private const int Reels = 5;
    private const int Rows = 3;

    /// <summary>The strips of the free games are so many times as long, and their wilds stand in stacks of five.</summary>
    private const int FreeLength = 4;
    /// <summary>
    /// Wilds of the base strips stand in stacks of three, so FreeWeight turns a weight of 5 into 5
    /// * 4 * 3 / 5 = 12 stacks. That is 60 wilds, as many as four base strips hold. Integer
    /// division drops any remainder.
    /// </summary>
    private const int FreeStack = 5;

    private readonly G009Table _table;
    private readonly WayPays _pays;
    private readonly CoinMint _coins;
    private readonly Strips _baseStrips;
    private readonly Strips[] _freeStrips;

    public G009Rules(G009Table table)
    {
        _table = table;
        _pays = new WayPays(table.Symbols, Wild);
        _coins = new CoinMint(table);
        _baseStrips = Lay((row, _) => row.Weight, Rows);
        // One set of strips for each entry of ExtraWilds, at the same index, which G009State.Wilds
        // holds. FreeWeight deals 10 extra wilds out as 10 / 5 = 2 stacks: reels 1 and 2 get (2 +
        // 0) / 4 = 0 and (2 + 1) / 4 = 0, reels 3 and 4 get (2 + 2) / 4 = 1 and (2 + 3) / 4 = 1.
        _freeStrips = [.. table.ExtraWilds.Select(wilds => Lay((row, reel) => FreeWeight(row, reel, wilds), FreeStack))];
    }

    public override MachineFacts Facts => _table.Facts;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CommonDraws,
        new("lions", "1 puts three lions on the reels; in the base game and in free games"),
        new("respin", "1 puts enough ingots on the reels to start the respin"),
        new("pick", "what the lions' dance leads to: 0 free games, 1 the respin"),
        new("wilds", "the extra wilds of the free games, 0 the fewest"),
        new("coin", "the kind of an ingot: 0 low, 1 high, 2 MINI, 3 MINOR, 4 MAJOR"),
        new("value", "what an ingot is worth, 0 the least"),
        new("land", "how many ingots land in a round of the respin; all cells full win GRAND"),
    ];

    protected override Window FirstScreen(Round round) => _baseStrips.Stop(round.Draws);

    protected override Action<Round, G009State> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => SpinFree,
        Gs.EnumGameType.GameWheel => Pick,
        Gs.EnumGameType.GameVoltaris => Respin,
        _ => SpinBase,
    };

    /// <summary>
    /// IsPickAhead is not cleared, so a pick that is still owed outlives the collecting of the
    /// respin.
    /// </summary>
    protected override void Collect(Round round, G009State own, Gs.EnumCollectGameType kind) => (own.Board, own.Free) = (null, null);

    /// <summary>
    /// Wilds is read only when free games come next.
    /// </summary>
    protected override Gs.ReelTapeTable NextTapes(Round round, G009State own) =>
        (round.Next == Gs.EnumGameType.GameFree ? _freeStrips[own.Wilds] : _baseStrips).Tapes;

    protected override void Tell(Round round, G009State own)
    {
        var info = round.Reply.LanterroExtraInfo = new Gs.LanterroExtraInfo();
        if (own.Free is { } free)
        {
            info.FgCommonInfo = free.ToMessage(Gs.EnumGameType.GameFree);
            // Wilds is an index; the client is told the number of wilds that it stands for.
            info.FgExtraInfo = new Gs.LanterroFreeGameInfo { ExtraWild = (uint)_table.ExtraWilds[own.Wilds] };
        }

        if (own.Board is { } board)
        {
            info.VoltarisRemainRound = board.RoundsLeft;
            // Either way of starting the respin uses a board of fifteen cells, so a full one is
            // enough for GRAND.
            info.IsJpGrand = board.IsFull;
            info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
            info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }
    }

    /// <summary>The first reel holds no wild.</summary>
    private Strips Lay(Func<SymbolRow, int, int> weight, int wildStack) => new(
        [.. Enumerable.Range(0, Reels).Select(reel => _table.Symbols.Select(row => (row.Id, reel == 0 && row.Id == Wild ? 0 : weight(row, reel))).ToArray())],
        Rows,
        id => id == Wild ? wildStack : 1);

    /// <summary>The extra stacks are dealt out to the four reels that have wilds.</summary>
    private int FreeWeight(SymbolRow row, int reel, int extraWilds) => row.Id switch
    {
        Lion => _table.Free.ScatterWeight,
        Wild => (row.Weight * FreeLength * Rows / FreeStack) + (((extraWilds / FreeStack) + reel - 1) / (Reels - 1)),
        _ => row.Pays is null ? 0 : row.Weight * FreeLength,
    };

    private void SpinBase(Round round, G009State own)
    {
        var window = _baseStrips.Stop(round.Draws);
        window.PutForced(round.Draws, "lions", Lion, _table.Free.Scatters, inMiddle: true);
        window.PutForced(round.Draws, "respin", Ingot, _table.Respin.Coins, inMiddle: false);
        var coins = _coins.Load(round, window, round.Bet);
        round.Show(window);
        round.Pay(_pays.Find(window));
        // Set on each base spin, so a spin without enough lions also clears it.
        own.IsPickAhead = window.Count(Lion) >= _table.Free.Scatters;
        if (own.IsPickAhead)
        {
            round.Win(PayLions(round, window, Gs.EnumGameType.GameWheel));
            round.Lead(Gs.EnumGameType.GameWheel);
        }

        // Not an else: the ingots are tested after the lions so that the lead to the respin is the
        // last one given. Respin leads to the pick when its board is over.
        if (coins.Count >= _table.Respin.Coins)
        {
            StartRespin(round, own, [.. window.Cells.Select(coins.GetValueOrDefault)]);
        }
    }

    /// <summary>
    /// Announces the lions' pay but leaves the adding to the caller: SpinBase uses Win and SpinFree
    /// uses WinUnsaid.
    /// </summary>
    private decimal PayLions(Round round, Window window, Gs.EnumGameType feature)
    {
        var lions = window.All(Lion);
        decimal coins = Coins.Times(round.Bet, _table.Free.OddsOf(lions.Points.Count));
        round.Trigger(feature, lions, coins);
        round.LightScatters();
        return coins;
    }

    private void Pick(Round round, G009State own)
    {
        // Cleared before the draw, so that a respin picked here ends in the base game and not in a
        // second pick.
        own.IsPickAhead = false;
        if (round.Draws.Weighted("pick", _table.PickWeights) == 1)
        {
            // The new array holds fifteen nulls, an empty board, by which Respin knows that it
            // came from the pick.
            StartRespin(round, own, new LockedCoin?[Reels * Rows]);
            return;
        }

        own.Free = new FreeRounds { Total = _table.Free.Games };
        // Drawn once for the whole run of free games, since SpinFree and NextTapes choose their
        // strips by it.
        own.Wilds = round.Draws.Weighted("wilds", _table.ExtraWildWeights);
        round.Lead(Gs.EnumGameType.GameFree);
    }

    /// <summary>The last game is stopped anew until the games have won the bet back.</summary>
    private void SpinFree(Round round, G009State own)
    {
        own.Free!.Begin();
        Window window;
        do
        {
            window = _freeStrips[own.Wilds].Stop(round.Draws);
        }
        while (!own.Free.Takes(_pays.Find(window)));

        // Forced lions go in after the loop, so Takes has not judged them. They can cover paying
        // symbols, which is why the wins are found again below.
        window.PutForced(round.Draws, "lions", Lion, _table.Free.Scatters, inMiddle: true);
        round.Show(window);
        own.Free.Keep(round);
        round.Pay(_pays.Find(window));
        if (window.Count(Lion) >= _table.Free.Scatters)
        {
            own.Free.Extra = _table.Free.MoreGames;
            round.WinUnsaid(PayLions(round, window, Gs.EnumGameType.GameFree));
        }

        // Checked only after the lions have set Extra, so that games just won are known.
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    private void StartRespin(Round round, G009State own, LockedCoin?[] cells)
    {
        own.Board = new CoinBoard { Cells = cells, RoundsLeft = _table.Respin.Rounds };
        round.Lead(Gs.EnumGameType.GameVoltaris);
    }

    /// <summary>The empty board of the lions' dance gets as many ingots in its first round as start a respin on the reels.</summary>
    private void Respin(Round round, G009State own)
    {
        var board = own.Board!;
        // Only an untouched board has as many empty cells as cells. If 6 ingots are needed, a
        // board with 15 of 15 empty gets at least 6; one started from the reels already holds
        // ingots and has no least number.
        _coins.Land(round, board, least: board.Empty.Count == board.Cells.Length ? _table.Respin.Coins : 0);
        round.Reply.CurrReelScreenTable = CoinMint.Picture(board.Cells, Rows);
        if (board.IsOver)
        {
            // A pick won by the same spin as this respin is still owed and comes next.
            round.Lead(own.IsPickAhead ? Gs.EnumGameType.GameWheel : Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectLanterroVoltaris, _coins.PayOut(round, board.Cells, board.IsFull), paidApart: false);
        }
    }
}
