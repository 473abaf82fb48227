using Kavora.Cluster;

namespace Kavora.Benchmarks;

/// <summary>What an hour of play consists of: spins, and boards that cover the reels.</summary>
internal sealed class Pace
{
    // As long as they take when nobody presses.
    private const double SecondsOfLevelUp = 15;
    private const double SecondsOfMission = 16;

    public double Seconds { get; private set; }

    public double BoardSeconds { get; private set; }

    public int Boards { get; private set; }

    public int Rounds { get; private set; }

    public int Levels { get; private set; }

    /// <summary>How many of his bets the player has at the end of the hour.</summary>
    public double Purse { get; set; }

    public void Add(PlayerTable players, int levelBefore, int level, bool hasMission)
    {
        Rounds++;
        Levels += level - levelBefore;
        Seconds += Guest.SecondsOfRound;
        int every = players.Levels.BigEvery;
        if (levelBefore / every < level / every)
        {
            Cover(SecondsOfLevelUp);
        }

        if (hasMission)
        {
            Cover(SecondsOfMission);
        }
    }

    private void Cover(double seconds)
    {
        Boards++;
        BoardSeconds += seconds;
        Seconds += seconds;
    }
}
