namespace Kavora.Cluster;

/// <param name="Type">A pack of coins or a bought game: "coin_pack", "jpball_premium" or "trinomen_premium".</param>
/// <param name="Worth">The price text by which the client knows the pack and its slot.</param>
/// <param name="Odds">The shop's odds for this price, so that the pack brings as much; 0 for a game.</param>
internal sealed record WeeklyPrize(string Type, string Worth, decimal Odds, int Weight);
