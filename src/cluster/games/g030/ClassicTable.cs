namespace Kavora.Cluster.G030;

/// <summary>The little machines. Lists by kind begin with the smallest; the first prize is the jackpot.</summary>
/// <param name="Factors">What the prizes of each kind are multiplied with.</param>
internal sealed record ClassicTable(
    int Least,
    IReadOnlyList<int> JackpotWeights,
    int NothingWeight,
    IReadOnlyList<decimal> Factors,
    IReadOnlyList<LinePrize> Prizes);
