namespace Kavora.Cluster.G005;

/// <summary>Coins land in free games too, so that every feature can interrupt them; a treasure of the map is a classic machine.</summary>
internal sealed class G005Rules : AverageBetRules<AverageBetState>
{
    private const int Wild = 2;
    private const int FirstClassic = 12;
    private const int Canes = 3;
    private const int ClassicReels = 3;

    private readonly G005Table _table;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly Strips _superFreeStrips;
    private readonly Strips _classicStrips;

    public G005Rules(G005Table table)
        : base(table, Wild)
    {
        _table = table;
        _baseStrips = Lay([]);
        _freeStrips = Lay(new() { [Scatter] = table.Free.ScatterWeight });
        _superFreeStrips = Lay(table.Coins.Select(coin => coin.Id).Append(Scatter).ToDictionary(id => id, _ => 0));
        _classicStrips = new Strips([.. Enumerable.Range(FirstClassic, ClassicSymbols).Select(id => (id, 1))], ClassicReels, 1);
    }

    public override int Id => 5;

    public override IReadOnlyList<DrawInfo> Draws { get; } =
    [
        .. CoinMapDraws,
        new("classic", "a spin of the classic machine: 0 nothing, 1 to 8 three of a symbol, 9 three different canes"),
    ];

    protected override Gs.EnumGameType Treasure => Gs.EnumGameType.GameClassic;

    protected override Gs.EnumCollectGameType RespinCollect => Gs.EnumCollectGameType.CollectG005Voltaris;

    private int ClassicSymbols => _table.Classic.Pays.Count - 1;

    protected override Strips StripsOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => _freeStrips,
        Gs.EnumGameType.GameSuperfree => _superFreeStrips,
        Gs.EnumGameType.GameClassic => _classicStrips,
        _ => _baseStrips,
    };

    /// <summary>The classic machine spins until it wins.</summary>
    protected override void OpenTreasure(Round round)
    {
        var window = _classicStrips.Stop(round.Draws);
        var result = round.Draws.Weighted("classic", _table.Classic.Weights);
        var line = result == 0 ? Miss(round.Draws) : Line(result - 1);
        for (var reel = 0; reel < ClassicReels; reel++)
        {
            window[reel, 0] = line[reel];
        }

        round.Show(window);
        if (result > 0)
        {
            round.Lead(Own(round).Next);
            round.Offer(Gs.EnumCollectGameType.CollectG005Classic, ClassicPays(round)[result - 1], paidApart: false);
        }
    }

    protected override void Tell(Round round)
    {
        var own = Own(round);
        var info = new Gs.G005ExtraInfo
        {
            Progress = ProgressOf(own),
            MapInfo = new Gs.G005Map { MapStep = own.MapStep, MapAvgBetCoins = Coins.Text(MapBet(round)) },
            FgCommonInfo = RoundsOf(round, own),
            SfgWildOdds = own.SuperFree is null ? 0 : own.WildOdds,
            ClassicGame = new Gs.CommonClassicGameInfo(),
        };
        info.ClassicGame.PayTable.Add(ClassicPays(round).Select(Coins.Text));
        if (own.Board is { } board)
        {
            info.VoltarisRemainRound = board.HasSpun ? board.RoundsLeft : 0;
            info.IsJpGrand = board.IsFull;
            info.JpBaseEachPrize.Add(JackpotBasesOf(round));
            info.JpRandEachPrize.Add(JackpotsOf(round));
        }

        round.Reply.G005ExtraInfo = info;
    }

    private decimal[] ClassicPays(Round round) => [.. _table.Classic.Pays.Select(odds => Coins.Times(MapBet(round), odds))];

    private int[] Line(int pay)
    {
        return pay < ClassicSymbols
            ? [.. Enumerable.Repeat(FirstClassic + pay, ClassicReels)]
            : [.. Enumerable.Range(FirstClassic, Canes)];
    }

    /// <summary>The last symbol is another one than the first, and no cane.</summary>
    private int[] Miss(Draws draws)
    {
        var first = draws.Number("classic miss", ClassicSymbols);
        var last = Canes + draws.Number("classic miss", ClassicSymbols - Canes);
        return [FirstClassic + first, FirstClassic + draws.Number("classic miss", ClassicSymbols), FirstClassic + (last == first ? 0 : last)];
    }
}
