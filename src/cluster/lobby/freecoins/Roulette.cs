namespace Kavora.Cluster;

/// <summary>Three wheels, opened after some ball games.</summary>
internal sealed record Roulette(int BallGames, decimal Odds, decimal PremiumOdds, IReadOnlyList<RouletteWheel> Wheels)
{
    /// <summary>The most that the bought game can add up to: a wheel counts only after a key on the one before.</summary>
    public int HighestPremium() => Wheels.Reverse().Aggregate(
        0, (later, wheel) => Enumerable.Range(0, wheel.Prizes.Count).Max(hit => wheel.Pays(hit, true) + (wheel.Opens(hit, true) ? later : 0)));
}
