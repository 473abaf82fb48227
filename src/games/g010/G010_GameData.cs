namespace Kavora.Games.G010;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G010_GameData(Node node) : RoundData<Gs.G010ExtraInfo>(node, new() { Progress = new(), MapInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g010_map", "treasury", (2, "building-1-stump"), (7, "building-2-mushroom"), (13, "building-3-tree"), (20, "building-4-castle"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.MapAvgBetCoins);

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G010ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        base.Take(info);
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
