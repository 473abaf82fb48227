/*
 * Fits the coin map game of CoinMapRules with its own strips, collect kinds and reply. The
 * constructor lays the strips for base, free and super free games and builds the classic reels;
 * StripsOf picks among them by game. OpenTreasure spins the classic reels through SpinClassic, and
 * Tell writes the player's state into the message of this game.
 */
namespace Kavora.Cluster.G005;

/// <summary>Coins land in free games too, so that every feature can interrupt them; a treasure of the map is a classic machine.</summary>
internal sealed class G005Rules : CoinMapRules<CoinMapState>
{
    private const int Wild = 2;
    private const int FirstClassic = 12;

    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _superFreeStrips;
    private readonly ClassicReels _classic;

    public G005Rules(G005Table table)
        : base(table, Wild)
    {
        _baseStrips = Lay([]);
        // The scatter's entry is set after the free weights are taken over, so the scatter weight
        // of the free games wins over one listed there.
        _freeStrips = Lay(new(table.FreeWeights) { [Scatter] = table.Free.ScatterWeight });
        _superFreeStrips = LaySuperFree();
        _classic = new ClassicReels(FirstClassic, table.Classic);
    }

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws,
        new("classic", "a spin of the classic machine: 0 nothing, 1 to 8 three of a symbol, 9 three different canes"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameClassic;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG005Voltaris;

    /// <summary>
    /// Games without strips of their own fall back to those of the base game.
    /// </summary>
    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => _freeStrips,
        Gs.EnumGameType.GameSuperfree => _superFreeStrips,
        Gs.EnumGameType.GameClassic => _classic.Strips,
        _ => _baseStrips,
    };

    protected override void OpenTreasure(Round round, CoinMapState own) => SpinClassic(round, _classic, Gs.EnumCollectGameType.CollectG005Classic);

    protected override void Tell(Round round, CoinMapState own)
    {
        var info = new Gs.G005ExtraInfo
        {
            Progress = ProgressOf(round, own),
            MapInfo = new Gs.G005Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            SfgWildOdds = own.SuperFree is null ? 0 : own.WildOdds,
            ClassicGame = new Gs.CommonClassicGameInfo(),
        };
        // The classic pays are told at the bet of the map, while the jackpots below are told at
        // the bet of the round.
        info.ClassicGame.PayTable.Add(_classic.PaysFor(MapBet(round)).Select(Coins.Text));
        if (own.Board is { } board)
        {
            // Until the board has spun, 0 rounds are told even though it is there.
            info.VoltarisRemainRound = board.HasSpun ? board.RoundsLeft : 0;
            info.IsJpGrand = board.IsFull;
            info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
            info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
        }

        round.Reply.G005ExtraInfo = info;
    }
}
