namespace Kavora.Cluster;

/// <summary>The album of a season: one stamp for each machine of the lobby. Odds are multiples of the player's usual bet.</summary>
/// <param name="RoundsAtLowestBet">One round in so many finds a stamp; from here to the highest bet the chance rises evenly.</param>
/// <param name="PackFromLevel">From this level on each big level-up brings a pack.</param>
internal sealed record StampTable(
    int Year,
    int Season,
    int StampsInSet,
    decimal SetOdds,
    decimal SeasonOdds,
    int RoundsAtLowestBet,
    int RoundsAtHighestBet,
    int PackFromLevel,
    IReadOnlyList<StampQualityRow> Qualities,
    IReadOnlyList<LuckyCell> LuckySpin);
