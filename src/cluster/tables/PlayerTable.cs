namespace Kavora.Cluster;

/// <summary>What a new player gets, the levels and the bets.</summary>
internal sealed class PlayerTable
{
    decimal[]? m_experience;

    public required decimal StartCoins { get; init; }

    public required LevelRule Levels { get; init; }

    /// <summary>Meters and maps are open from this many bets below the highest one.</summary>
    public required int FeatureBetDepth { get; init; }

    public required IReadOnlyList<BetRow> Bets { get; init; }

    /// <summary>The experience that leads from this level to the next.</summary>
    public decimal ExperienceOf(int level)
    {
        m_experience ??= Grow();
        return m_experience[Math.Min(level, Levels.Last) - 1];
    }

    /// <summary>The coins for reaching this level.</summary>
    public long CoinsFor(int level) => (long)(ExperienceOf(Math.Max(level - 1, 1)) * Levels.CoinsPerExperience);

    public int BetCount(int level) => Bets.Count(bet => bet.Level <= level);

    public decimal FeatureBet(int level) => Bets[Math.Max(BetCount(level) - FeatureBetDepth, 0)].Coins;

    decimal[] Grow()
    {
        var table = new decimal[Levels.Last];
        var next = Levels.FirstExperience;
        for (var i = 0; i < table.Length; i++)
        {
            table[i] = decimal.Floor(next);
            next *= Levels.Growth;
        }

        return table;
    }
}
