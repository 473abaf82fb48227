namespace Kavora.Cluster;

/// <summary>The album of a season: one stamp for each machine of the lobby. Odds are multiples of the player's feature bet.</summary>
internal sealed record StampTable(
    int Year,
    int Season,
    int StampsInSet,
    decimal SetOdds,
    decimal SeasonOdds,
    int RoundsForStamp,
    IReadOnlyList<StampQualityRow> Qualities,
    IReadOnlyList<LuckyCell> LuckySpin);
