namespace Kavora.Cluster;

/// <summary>What the lobby sells. Odds are multiples of the player's usual bet.</summary>
internal sealed record ShopTable(
    IReadOnlyList<ShopRow> Coins,
    ShopRow Ball,
    ShopRow Roulette,
    ShopRow Chests,
    ChestOffer ChestOffer);
