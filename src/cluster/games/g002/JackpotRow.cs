namespace Kavora.Cluster.G002;

/// <param name="OneIn">How rarely a spin with a sun coin spills the bowl.</param>
/// <param name="Weights">How often each jackpot is won, the smallest first.</param>
internal sealed record JackpotRow(int OneIn, IReadOnlyList<int> Weights);
