namespace Kavora.Games.G005;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G005_GameData(Node node) : RoundData(node), IRoad
{
    /// <summary>Replaced whole by every reply.</summary>
    public Gs.G005ExtraInfo extraInfo = new();

    public MapPlan Plan { get; } = new(
        "g005_map", "cloud-tiger", "map-ingot-on", (2, "building-1"), (7, "building-2"), (13, "building-3"), (20, "building-4"));

    public Gs.Progress Progress => extraInfo.Progress;

    public int MapStep => extraInfo.MapInfo.MapStep;

    public List<decimal> vecFeatureBet => FeatureBets;

    /// <summary>The bet that the features of the map are played with.</summary>
    public decimal MapBet => ServerNumber.Decimal(extraInfo.MapInfo.MapAvgBetCoins);

    internal void Take(Gs.G005ExtraInfo info)
    {
        extraInfo = info;
        TakePrizes(info.JpBaseEachPrize, info.JpRandEachPrize);
    }
}
