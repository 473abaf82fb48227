/*
 * Plays a machine whose reels each have a stick meter that outlives the spin. SpinReels ticks the
 * meters, finds the wins with open reels covered by wilds, pays, and only then charges the meters
 * with the sticks that landed, so a reel that opens now is wild from the next spin on. The meters
 * come from G025State, by bet level or apart for super free games, and Tell reports them.
 */
namespace Kavora.Cluster.G025;

/// <summary>TNT charges the meter of its reel, and a full one makes the reel wild for three spins. Free games have six rows.</summary>
internal sealed class G025Rules : LightWheelRules<G025State>
{
    private const int OneStick = 2;
    private const int ThreeSticks = 4;
    private const int PlusGem = 5;
    private const int Wild = 6;
    private const int Hidden = 2;

    private readonly G025Table _table;
    private readonly Strips _baseStrips;
    private readonly Strips _freeStrips;
    private readonly LinePays _basePays;
    private readonly LinePays _freePays;

    public G025Rules(G025Table table)
        : base(table)
    {
        _table = table;
        _baseStrips = Lay(isFree: false, rows: 3, Hidden);
        _freeStrips = Lay(isFree: true, rows: 6, Hidden);
        _basePays = new LinePays(table.Symbols, table.Lines, Wild);
        _freePays = new LinePays(table.Symbols, table.TallLines, Wild);
    }

    public override IReadOnlyList<DrawInfo> Draws => WheelDraws;

    protected override Gs.EnumCollectGameType JackpotCollect => Gs.EnumCollectGameType.CollectG025WheelJp;

    protected override Strips StripsOf(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase ? _baseStrips : _freeStrips;

    protected override void BeginFree(G025State own)
    {
        // Made anew for each feature, but G025State.Meters hands them out in super free games
        // only; ordinary free games go on with the meters of the bet level.
        own.SuperMeters = NewMeters(_table.SuperSticks);
        own.Free!.LeastWin = _table.LeastWin[own.IsSuper ? 1 : 0];
    }

    protected override void SpinReels(Round round, G025State own, Window window)
    {
        if (own.Free is null)
        {
            // BetLevel must be set before Meters is read below, which looks it up. TryAdd keeps
            // meters that were charged earlier at this level.
            own.ByBetLevel.TryAdd(own.BetLevel = round.Input.BetLevel, NewMeters(0));
        }

        var meters = own.Meters;
        round.Reply.CurrBuffBeginList = Buffs(meters);
        Array.ForEach(meters, meter => meter.Tick());
        var hits = Mine(window, own);
        // Without free games the left side is null, not false, and the first window stands. Tick
        // lies outside the loop, so a redraw uses up no wild spin.
        while (own.Free?.Takes(hits) == false)
        {
            hits = Mine(window = _freeStrips.Stop(round.Draws), own);
        }

        round.Show(window);
        round.Pay(hits, BetOf(round, own));
        // Count charges each meter, where Any would stop at the first that opens. Settle needs the
        // total, so it runs after all are charged.
        int opened = meters.Index().Count(meter => meter.Item.Charge(SticksOn(window, meter.Index)));
        Array.ForEach(meters, meter => meter.Settle(opened > 0));
    }

    protected override void Tell(Round round, G025State own)
    {
        round.Reply.CurrBuffEndList = Buffs(own.Meters);
        // Without a spin in this reply the begin list is still empty, and both lists show the same
        // meters.
        round.Reply.CurrBuffBeginList ??= round.Reply.CurrBuffEndList;
        var info = round.Reply.G025ExtraInfo = new() { FgCommonInfo = own.Free?.ToMessage(own.FreeKind), MapGameAvgbet = Coins.Text(BetOf(round, own)) };
        if (own.Free is { Played: 0 })
        {
            round.Show(Gs.ReelScreenTable.Parser.ParseFrom(own.Free.Screen));
        }

        foreach (var (level, meters) in own.ByBetLevel)
        {
            var reels = meters.Select(meter => new Gs.ReelBuff { State = meter.State, Count = meter.Count });
            info.BetLevelMap[(ulong)level] = new Gs.ProbBetLevel { BlazeBuff = new Gs.BlazeBuff { Reels = { reels } } };
        }
    }

    private static TntMeter[] NewMeters(int sticks) => [.. Enumerable.Range(0, Reels).Select(_ => new TntMeter { Count = sticks })];

    /// <summary>
    /// Ids 2 to 4 hold one to three sticks: id 4 gives 4 - 2 + 1 = 3.
    /// </summary>
    private static int SticksOn(Window window, int reel) =>
        Enumerable.Range(0, window.Rows).Sum(row => window[reel, row] is >= OneStick and <= ThreeSticks and var id ? id - OneStick + 1 : 0);

    private static Gs.CommonBuffList Buffs(TntMeter[] meters)
    {
        var reels = meters.Select(meter => new Gs.CommonBuffReel { Base = new() { State = meter.State, Count = meter.Count } });
        return new Gs.CommonBuffList { List = { new Gs.CommonBuff { Screen = new Gs.CommonBuffScreen { CommonBuffReelList = { reels } } } } };
    }

    /// <summary>What wins with the mines over their reels. Wheels, sticks and gems lie on the gold, and count all the same.</summary>
    private IReadOnlyList<Hit> Mine(Window window, G025State own)
    {
        // Counted before wilds hide the gems, and assigned, not added, so a redrawn window
        // replaces the count of the refused one.
        own.Free?.Extra = window.Count(PlusGem);
        var covered = window.Cells.Where(cell => own.Meters[cell.Reel].IsMine).ToList();
        var landed = covered.ConvertAll(cell => window[cell.Reel, cell.Row]);
        covered.ForEach(cell => window[cell.Reel, cell.Row] = Wild);
        var hits = (own.Free is null ? _basePays : _freePays).Find(window);
        // Ids below Wild are put back once the wins are found, so SticksOn still sees sticks on a
        // wild reel; the other covered cells stay wild.
        foreach (var ((reel, row), symbol) in covered.Zip(landed).Where(cell => cell.Second < Wild))
        {
            window[reel, row] = symbol;
        }

        return hits;
    }
}
