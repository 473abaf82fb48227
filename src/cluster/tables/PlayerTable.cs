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

    /// <summary>The feature bet is the lowest of this many highest ones.</summary>
    public required int FeatureBetDepth { get; init; }

    public required IReadOnlyList<BetRow> Bets { get; init; }

    public bool IsLast(int level) => level >= Levels.Last;

    /// <summary>The experience that leads from this level to the next. A coin bet is one point, up to the feature bet.</summary>
    public decimal ExperienceOf(int level) => decimal.Floor(FeatureBet(level) * SpinsOf(level));

    /// <summary>The experience since the last level, as the player is told it. The last level leads nowhere, so its bar is full.</summary>
    public decimal ExperienceOf(Account account) => IsLast(account.Level) ? ExperienceOf(account.Level) : account.Experience;

    /// <summary>Higher bets than the feature bet bring only a little more, so that nobody leaps over the levels.</summary>
    public decimal ExperienceFrom(decimal bet, int level)
    {
        decimal feature = FeatureBet(level);
        return bet <= feature ? bet : feature * (1 + (Levels.MoreExperience * Bets.Count(row => row.Coins > feature && row.Coins <= bet)));
    }

    /// <summary>The coins for reaching this level.</summary>
    public decimal CoinsFor(Account account, int level) =>
        Coins.Times(Stake(account, level), Levels.RewardBets * (level % Levels.BigEvery == 0 ? Levels.BigTimes : 1));

    /// <summary>What gifts and rewards are multiples of: the bet that the player is used to, and at least the feature bet.</summary>
    public decimal Stake(Account account) => account.OfferedStake ?? Stake(account, account.Level);

    public int BetCount(int level) => _betCounts.GetOrAdd(level, static (level, bets) => bets.Count(bet => bet.Level <= level), Bets);

    /// <summary>What a player of this level is expected to bet at least.</summary>
    public decimal FeatureBet(int level) => Bets[Math.Max(BetCount(level) - FeatureBetDepth, 0)].Coins;

    /// <summary>The lowest bet that opens meters and maps.</summary>
    public decimal OpeningBet(Account account) =>
        account.Read<UsualBet>(UsualBet.Record).Opening is > 0 and var opening ? opening : FeatureBet(account.Level);

    /// <summary>
    /// The lowest bet that opens meters and maps. It rises with the level, but not above what the player has been used to: no level shuts what
    /// was open to him.
    /// </summary>
    public decimal OpeningBet(int level, UsualBet usual) =>
        Math.Min(FeatureBet(level), Bets.LastOrDefault(row => row.Coins <= usual.Most)?.Coins ?? Bets[0].Coins);

    private decimal Stake(Account account, int level)
    {
        decimal usual = account.Read<UsualBet>(UsualBet.Record).Nearly;
        return Math.Max(FeatureBet(level), Bets.LastOrDefault(row => row.Coins <= usual)?.Coins ?? 0);
    }

    private decimal SpinsOf(int level) => Levels.Spins + (Levels.MoreSpins * (level - 1));
}
