namespace Kavora.Cluster.G020;

/// <param name="Games">What three, four and five bells win.</param>
/// <param name="Removable">The symbols that gifts can take off the reels.</param>
/// <param name="GiftWeights">How often there are one, two ... gifts.</param>
/// <param name="MegaWeights">How often a mega spin brings no wild, one, two ...</param>
/// <param name="UltraWeights">How often an ultra spin, whose wilds stay, brings no new one, one, two ...</param>
internal sealed record FreeGamesRow(
    IReadOnlyList<int> Games,
    int MoreGames,
    IReadOnlyList<int> Removable,
    IReadOnlyList<int> GiftWeights,
    IReadOnlyList<int> MegaWeights,
    IReadOnlyList<int> UltraWeights,
    int MostUltraWilds);
