namespace Kavora.Games.G014;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G014_GameData(Node node) : RoundData(node), IRoad
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G014ExtraInfo extraInfo = new();

    public MapPlan Plan { get; } = new(
        "g014_map", "stoker", "signal", (2, "building-1-halt"), (7, "building-2-water-tower"), (13, "building-3-engine-shed"), (20, "building-4-terminus"))
    {
        Opened = "signal-clear",
    };

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    internal void Take(Gs.G014ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G014ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
