namespace Kavora.Cluster.G027;

/// <param name="Eggs">So many start the game, and add rounds in it.</param>
/// <param name="EggWeight">How often the egg stands on its strips.</param>
/// <param name="GoldOdds">What an egg in a golden frame can pay at once, in bets.</param>
/// <param name="Odds">For each level of a frame what it can be worth in the end, in bets.</param>
/// <param name="JackpotWeights">How likely a golden frame holds coins, and each jackpot.</param>
internal sealed record LockUpRow(
    int Eggs,
    int Rounds,
    int MoreRounds,
    int EggWeight,
    IReadOnlyList<decimal> GoldOdds,
    IReadOnlyList<IReadOnlyList<decimal>> Odds,
    IReadOnlyList<int> JackpotWeights);
