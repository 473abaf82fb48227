namespace Kavora.Games.G017;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G017_GameData(Node node) : RoundData(node), IRoad
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G017ExtraInfo extraInfo = Empty();

    public MapPlan Plan { get; } = new(
        "g017_map", "smith", "ingot", (5, "building-1"), (10, "building-2"), (15, "building-3"), (20, "building-4"), (25, "building-5"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public static Gs.G017ExtraInfo Empty() => new() { Progress = new Gs.Progress { Max = 1 }, MapInfo = new Gs.G017Map() };
}
