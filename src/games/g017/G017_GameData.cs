namespace Kavora.Games.G017;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G017_GameData(Node node) : RoundData<Gs.G017ExtraInfo>(node, new() { Progress = new(), MapInfo = new() }), IRoad
{
    public MapPlan Plan { get; } = new(
        "g017_map", "ingot", (5, "building-1"), (10, "building-2"), (15, "building-3"), (20, "building-4"), (25, "building-5"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public override decimal? AverageBet => ServerNumber.DecimalIn(extraInfo.MapInfo.PlayerBetCoins);

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G017ExtraInfo? info)
    {
        info ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        info.StepGameInfo ??= new();
        base.Take(info);
        TakePrizes(info.JpEachPrize, vecVoltarisRandJp.Count == 0 ? info.JpEachPrize : []);
    }
}
