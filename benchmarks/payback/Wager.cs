using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>What a new player bets, of the bets that are open to him and that he can pay.</summary>
/// <param name="Share">The part of his coins that a player bets, but never less than the feature bet.</param>
internal sealed record Wager(string Name, decimal Share)
{
    public static readonly Wager[] All =
    [
        new("the feature bet", 0),
        new("0.5 % of his coins, at least that", .005m),
        new("the highest bet", 1),
    ];

    public decimal Of(PlayerTable players, Account account)
    {
        decimal wanted = Math.Max(players.FeatureBet(account.Level), account.Coins * Share);
        return players.Bets.Take(players.BetCount(account.Level)).Last(row => row.Coins <= wanted).Coins;
    }
}
