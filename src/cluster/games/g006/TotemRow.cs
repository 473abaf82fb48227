namespace Kavora.Cluster.G006;

/// <param name="FirstLandsOneIn">How often something lands on a cell whose column is still bare.</param>
/// <param name="LeastWin">In bets; the respin goes on until its totems pay that.</param>
/// <param name="BallOneIn">How often what lands is a magic ball.</param>
/// <param name="SpecialWeights">How likely a ball is a bomb, a jackpot, a higher level or an extra row.</param>
/// <param name="Pays">By the totems' level.</param>
internal sealed record TotemRow(
    int OneIn,
    int OneInWithFeatureBet,
    int Rounds,
    int LandsOneIn,
    int FirstLandsOneIn,
    decimal LeastWin,
    int BallOneIn,
    IReadOnlyList<int> SpecialWeights,
    IReadOnlyList<IReadOnlyList<decimal>> Pays);
