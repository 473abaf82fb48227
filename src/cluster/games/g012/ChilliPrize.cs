namespace Kavora.Cluster.G012;

/// <summary>A place on the reel that opens a chilli.</summary>
/// <param name="Odds">What it wins for each cell of the chilli.</param>
/// <param name="Jackpot">The jackpot that it wins instead, the smallest is 0.</param>
/// <param name="Cells">Smaller chillis do not have it.</param>
/// <param name="Most">Larger ones do not have it: a giant is worth more than any small one.</param>
internal sealed record ChilliPrize(int Weight, decimal Odds = 0, int? Jackpot = null, int Cells = 1, int Most = int.MaxValue);
