namespace Kavora.Cluster;

/// <summary>An offer for a new player's first days: a chest a day, its coins repeating week by week.</summary>
internal sealed record ChestOffer(string Id, int Days, IReadOnlyList<decimal> Odds);
