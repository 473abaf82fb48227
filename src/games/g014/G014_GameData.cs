namespace Kavora.Games.G014;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G014_GameData(Node node)
    : RoundData<Gs.G014ExtraInfo>(node, new() { Progress = new(), MapInfo = new(), ClassicGame = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g014_map", "signal", (2, "building-1-halt"), (7, "building-2-water-tower"), (13, "building-3-engine-shed"), (20, "building-4-terminus"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => Math.Clamp(extraInfo.MapInfo.MapStep, 0, Plan.Points);

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.MapAvgBetCoins);

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G014ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        info.ClassicGame ??= new();
        base.Take(info);
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
