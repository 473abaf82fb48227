namespace Kavora.Games.G021;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G021_GameData(Node node) : RoundData<Gs.G021ExtraInfo>(node, new() { Progress = new(), MapInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g021_map", "map-point", (2, "building-1-cottage"), (7, "building-2-inn"), (13, "building-3-manor"), (20, "building-4-palace"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.MapAvgBetCoins);

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G021ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        base.Take(info);
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
