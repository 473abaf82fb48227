namespace Kavora.Cluster.G035;

internal sealed record G035Table : RespinTable
{
    /// <summary>The respin's rounds from the second third of the player's bets on.</summary>
    public required int HighBetRounds { get; init; }

    /// <summary>By id: the symbols that come more often in free games.</summary>
    public required IReadOnlyDictionary<int, int> FreeWeights { get; init; }

    /// <summary>GRAND, twice, MAXI, three times, MAJOR, five times.</summary>
    public required IReadOnlyList<int> WheelWeights { get; init; }
}
