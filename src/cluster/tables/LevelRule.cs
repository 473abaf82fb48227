namespace Kavora.Cluster;

/// <summary>How levels follow each other.</summary>
/// <param name="Spins">Spins at the feature bet that lead from the first level to the second.</param>
/// <param name="MoreSpins">How many more each further level takes.</param>
/// <param name="MoreExperience">What each bet above the feature bet adds to a spin's experience, as a share of it.</param>
/// <param name="RewardBets">What a level is worth, in bets of the player's.</param>
/// <param name="BigTimes">So many times more at a big level.</param>
internal sealed record LevelRule(
    int Last,
    decimal Spins,
    decimal MoreSpins,
    decimal MoreExperience,
    decimal RewardBets,
    int VipPoints,
    int BigEvery,
    int BigTimes);
