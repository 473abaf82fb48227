namespace Kavora.Games.G001;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G001_GameData(Node node) : RoundData(node), IRoad
{
    public MapPlan Plan { get; } = new(
        "g001_map", "pig", "treasury-closed", (3, "building-1"), (7, "building-2"), (12, "building-3"), (18, "building-4"));

    public Gs.Progress Progress => extraInfo.ProgressCoins;

    public int MapStep => extraInfo.MapInfo.MapStep;

    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecMapFeatureBet => FeatureBets;

    /// <summary>Replaced whole by every reply.</summary>
    public Gs.PelloranExtraInfo extraInfo = new();

    /// <summary>Which of the five boosters were won.</summary>
    public bool[] Boosters => [.. Enumerable.Range(0, 5).Select(kind => (extraInfo.MapInfo.MapItem & 1 << kind) != 0)];

    /// <summary>The booster of the treasury after the player's point; none before a building.</summary>
    public int? BoosterAhead => MapStep >= Plan.Points || Plan.IsBuilding(MapStep + 1) ? null : MapStep - Plan.StartOf(Plan.StretchOf(MapStep + 1));
}
