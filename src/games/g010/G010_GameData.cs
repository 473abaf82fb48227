namespace Kavora.Games.G010;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G010_GameData(Node node) : RoundData(node), IRoad
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G010ExtraInfo extraInfo = new();

    public MapPlan Plan { get; } = new(
        "g010_map", "forest-pig", "treasury", (2, "building-1-stump"), (7, "building-2-mushroom"), (13, "building-3-tree"), (20, "building-4-castle"))
    {
        Opened = "treasury-open",
    };

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    internal void Take(Gs.G010ExtraInfo? info)
    {
        extraInfo = info ?? new Gs.G010ExtraInfo();
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
