using System.Collections.Concurrent;

namespace Kavora.Cluster;

/// <summary>What a new player gets, the levels and the bets.</summary>
internal sealed class PlayerTable
{
    private readonly ConcurrentDictionary<int, int> _betCounts = new();

    public required decimal StartCoins { get; init; }

    /// <summary>Coins for tying an outside account.</summary>
    public required decimal BindGift { get; init; }

    public required LevelRule Levels { get; init; }

    /// <summary>Meters and maps are open from this many bets below the highest one.</summary>
    public required int FeatureBetDepth { get; init; }

    public required IReadOnlyList<BetRow> Bets { get; init; }

    /// <summary>The experience that leads from this level to the next. A coin bet is one point.</summary>
    public decimal ExperienceOf(int level)
    {
        return decimal.Floor(FeatureBet(level) * (Levels.Spins + (Levels.MoreSpins * (level - 1))));
    }

    /// <summary>The coins for reaching this level.</summary>
    public long CoinsFor(int level) => (long)(ExperienceOf(Math.Max(level - 1, 1)) * Levels.CoinsPerExperience);

    public int BetCount(int level) => _betCounts.GetOrAdd(level, static (level, bets) => bets.Count(bet => bet.Level <= level), Bets);

    public decimal FeatureBet(int level) => Bets[Math.Max(BetCount(level) - FeatureBetDepth, 0)].Coins;
}
