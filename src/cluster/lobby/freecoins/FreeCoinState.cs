namespace Kavora.Cluster;

internal sealed class FreeCoinState
{
    /// <summary>When each bonus is ready again, in Unix seconds.</summary>
    public Dictionary<uint, long> ReadyAt { get; set; } = [];

    /// <summary>Ball games that count towards the roulette.</summary>
    public int BallGames { get; set; }

    /// <summary>The multiplier's level, from 0.</summary>
    public int Level { get; set; }

    public int Progress { get; set; }
}
