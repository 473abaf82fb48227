namespace Kavora.Cluster;

/// <param name="OneIn">How rarely a spin with the machine's collected symbol opens the jackpot match.</param>
/// <param name="Weights">How often each jackpot is won, the smallest first.</param>
internal sealed record MatchRow(int OneIn, IReadOnlyList<int> Weights);
