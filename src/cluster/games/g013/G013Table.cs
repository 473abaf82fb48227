namespace Kavora.Cluster.G013;

/// <param name="Games">Free games for three, four and five coins.</param>
/// <param name="MoreGames">What the coins add within free games.</param>
/// <param name="FreeBubbleWeight">How often the bubble symbol stands on the strips of free games.</param>
/// <param name="Meter">Every so many free games are super free games.</param>
internal sealed record G013Table(
    MachineFacts Facts,
    IReadOnlyList<SymbolRow> Symbols,
    IReadOnlyList<int> Games,
    IReadOnlyList<int> MoreGames,
    int FreeBubbleWeight,
    int Meter,
    IReadOnlyList<BubbleRow> Bubbles,
    PickRow Pick);
