namespace Kavora.Games.G007;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G007_GameData(Node node) : RoundData<Gs.G007ExtraInfo>(node), IRoad
{
    public MapPlan Plan { get; } = new(
        "g007_map", "treasury-closed", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public Gs.G007ExtraInfo extraInfo { get; private set; } = new() { FgCommonInfo = new(), Progress = new(), MapInfo = new(), MapWheelInfo = new() };

    /// <summary>The visible symbols after that.</summary>
    public Gs.ReelScreenTable? currReelScreenScoreTable => currentScreenScoreTable;

    /// <summary>Meter and map stay as they were where a reply leaves them out.</summary>
    public override void Take(Gs.G007ExtraInfo? info)
    {
        info ??= new();
        info.FgCommonInfo ??= new();
        info.Progress ??= extraInfo.Progress;
        info.MapInfo ??= extraInfo.MapInfo;
        info.MapWheelInfo ??= new();
        extraInfo = info;
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
