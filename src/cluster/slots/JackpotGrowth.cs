namespace Kavora.Cluster;

/// <summary>Jackpots grow as long as a player sits at a machine, just as the client's displays climb. What they show is what is paid.</summary>
/// <param name="Speed">In parts of the base value a second.</param>
/// <param name="Most">Where the displays begin anew.</param>
internal sealed record JackpotGrowth(decimal Speed, decimal Most)
{
    /// <summary>The displays climb on while the reels turn, up to the moment in which a jackpot is shown.</summary>
    private const int SecondsUntilShown = 10;

    /// <summary>A factor, rounded up so that no prize is below its display.</summary>
    public decimal After(TimeSpan time) =>
        1 + Math.Min(Most, decimal.Ceiling(Speed * ((decimal)time.TotalSeconds + SecondsUntilShown) * 100_000) / 100_000);
}
