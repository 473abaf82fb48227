namespace Kavora.Cluster.G025;

internal sealed record G025Table : LightWheelTable
{
    /// <summary>What each meter holds when super free games begin.</summary>
    public required int SuperSticks { get; init; }

    /// <summary>How many bets free games win together at least, then super free games.</summary>
    public required IReadOnlyList<decimal> LeastWin { get; init; }
}
