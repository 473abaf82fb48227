namespace Kavora.Cluster;

/// <summary>A slice of a wheel and how often it is hit.</summary>
/// <param name="Odds">Its coins as a multiple of the bet, or the number that stands on it.</param>
/// <param name="Jackpot">The jackpot that it wins, 0 the smallest.</param>
/// <param name="Tag">Where it leads.</param>
/// <param name="Request">The number of the feature that it wins.</param>
/// <param name="Games">The free games that it wins, alone or besides a jackpot.</param>
internal sealed record WheelSlice(int Weight, decimal Odds = 0, int? Jackpot = null, string? Tag = null, int Request = 0, int Games = 0);
