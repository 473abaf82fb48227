/*
 * Supplies what sets this machine apart from the coin-map play of its base class: the strips of
 * each game, the bursting of bubbles, the treasure wheel and the extra fields of the reply. Show
 * changes the window before it is passed on, so what follows sees the burst symbols. OpenTreasure
 * leaves the wheel's result in the reply, where Tell picks it up while building the full message,
 * so Tell has to come after it.
 */
namespace Kavora.Cluster.G007;

/// <summary>In free games bubbles burst into other symbols; a treasure of the map is a wheel.</summary>
internal sealed class G007Rules : CoinMapRules<CoinMapState>
{
    private const int Bubble = 2;
    private const int Wild = 3;

    private readonly G007Table _table;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _superFreeStrips;

    public G007Rules(G007Table table)
        : base(table, Wild)
    {
        _table = table;
        // Weights are set by symbol id. Bubble gets 0 here because Show bursts bubbles only
        // outside the base game, where one would otherwise stay on the reels.
        _baseStrips = Lay(new() { [Bubble] = 0 });
        // The scatter's weight is laid over the table's free weights and replaces any entry they
        // have for it.
        _freeStrips = Lay(new(table.FreeWeights) { [Scatter] = table.Free.ScatterWeight });
        _superFreeStrips = LaySuperFree();
    }

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws,
        new("burst", "what the bubbles of a free game become, 0 octopus to 9 ten"),
        new("wheel", "the map wheel's segment, 0 to 9; the last one wins them all"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameWheel;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG007Voltaris;

    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => _freeStrips,
        Gs.EnumGameType.GameSuperfree => _superFreeStrips,
        _ => _baseStrips,
    };

    /// <summary>Bubbles become one symbol. The reels stop on the picture before, and wins count on the one after.</summary>
    protected override void Show(Round round, Window window)
    {
        if (round.Playing != Gs.EnumGameType.GameBase)
        {
            // The picture has to be taken before the loop below overwrites the bubbles.
            round.Reply.CurrReelScreenInitTable = window.ToMessage().Clone();
            var paying = _table.Symbols.Where(symbol => symbol.Pays is not null).ToArray();
            // The draw is an index into the paying symbols, not a symbol id, so it is translated
            // through Id. It is made once for the whole window, even when no bubble shows.
            int symbol = paying[round.Draws.Weighted("burst", [.. paying.Select(row => row.Weight)])].Id;
            foreach (var (reel, row) in window.Cells.Where(cell => window[cell.Reel, cell.Row] == Bubble))
            {
                window[reel, row] = symbol;
            }

            round.Reply.CurrReelScreenScoreTable = window.ToMessage(withHidden: false);
        }

        round.Show(window);
    }

    protected override void OpenTreasure(Round round, CoinMapState own)
    {
        var (prizes, segment, isAll) = Turn(round, _table.Wheel, Gs.EnumCollectGameType.CollectG007WheelMini);
        round.Reply.G007ExtraInfo = new() { MapWheelInfo = new() { BonusCoins = { prizes }, WinLocate = segment, IsWinAll = isAll } };
    }

    protected override void Tell(Round round, CoinMapState own)
    {
        // The wheel's result is read from the reply's earlier message here, before the end of the
        // method replaces that message. In other games the field stays null.
        var info = new Gs.G007ExtraInfo
        {
            Progress = ProgressOf(round, own),
            MapInfo = new Gs.G007Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            SfgWildOdds = own.SuperFree is null ? 0 : own.WildOdds,
            MapWheelInfo = round.Playing == Gs.EnumGameType.GameWheel ? round.Reply.G007ExtraInfo?.MapWheelInfo : null,
        };
        if (own.Board is { } board)
        {
            // A board that has not spun yet reports 0, although it may have rounds left.
            info.VoltarisRemainRound = board.HasSpun ? board.RoundsLeft : 0;
            info.IsJpGrand = board.IsFull;
            info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
            info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }

        round.Reply.G007ExtraInfo = info;
    }
}
