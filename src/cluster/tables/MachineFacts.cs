namespace Kavora.Cluster;

/// <summary>The numbers of a machine that others need beside its own rules: the core, the lobby and the player's screen.</summary>
internal sealed class MachineFacts
{
    /// <summary>Jackpots as multiples of the bet, the smallest first.</summary>
    public IReadOnlyList<decimal> Jackpots { get; init; } = [10, 30, 150, 1000];

    /// <summary>A second row of jackpots as multiples of the bet, won by the number of a symbol on the reels.</summary>
    public IReadOnlyList<decimal> RapidJackpots { get; init; } = [];

    /// <summary>Wins as multiples of the bet from which each big-win show runs.</summary>
    public IReadOnlyList<int> BigWins { get; init; } = [10, 25, 50, 100];

    public IReadOnlyList<int> BigWinSeconds { get; init; } = [6, 8, 10, 12];

    public int MiniBet { get; init; } = 1;

    /// <summary>Positions in the bet list, from 1, that open each jackpot.</summary>
    public IReadOnlyList<int> JackpotBets { get; init; } = [];

    /// <summary>
    /// The lengths of a new player's first steps along the machine's way, as shares of the usual one. It begins short, and makes up for that in
    /// the steps that follow.
    /// </summary>
    public IReadOnlyList<decimal> FirstWay { get; init; } = [];

    /// <summary>The lamps that a new player finds lit, by no bet or by the least one that lights any.</summary>
    public int FirstLights { get; init; }

    /// <summary>How great a win is for a bet: 0 for none of <see cref="BigWins"/>, then their place.</summary>
    public int TierOf(decimal win, decimal bet) => bet == 0 ? 0 : BigWins.Count(odds => win >= odds * bet);
}
