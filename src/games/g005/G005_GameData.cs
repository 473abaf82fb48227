namespace Kavora.Games.G005;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G005_GameData(Node node)
    : RoundData<Gs.G005ExtraInfo>(node, new() { Progress = new(), MapInfo = new(), ClassicGame = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g005_map", "map-ingot-on", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.MapAvgBetCoins);

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G005ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        info.ClassicGame ??= new();
        base.Take(info);
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
