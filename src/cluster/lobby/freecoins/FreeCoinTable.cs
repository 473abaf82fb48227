namespace Kavora.Cluster;

/// <summary>The bonuses of the lobby. Odds are multiples of the player's usual bet.</summary>
internal sealed record FreeCoinTable(TimedBonus Timed, TimedBonus ThreeHours, BallGame Ball, Roulette Roulette, MultiplierRow Multiplier);
