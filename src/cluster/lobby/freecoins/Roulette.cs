namespace Kavora.Cluster;

/// <summary>Three wheels, opened after some ball games.</summary>
internal sealed record Roulette(int BallGames, decimal Odds, decimal PremiumOdds, IReadOnlyList<RouletteWheel> Wheels);
