namespace Kavora.Cluster;

/// <summary>The numbers of a machine whose free games the player chooses.</summary>
/// <param name="Power">How often a choice stays as it is, gets more games, or more games and wilds, when the meter does not decide it.</param>
/// <param name="Lights">The last light of the meter brings more games and wilds, those of <paramref name="MegaLights"/> more games.</param>
/// <param name="StackOneIn">
/// A reel of a free game shows a stack as often as there are wilds in so many, told for each dozen of wilds; more of them take the last. It keeps
/// few games with many wilds worth as much as many games with few.
/// </param>
internal sealed record OptionTable(
    IReadOnlyList<FreeOption> Options,
    WeightedNumbers MysteryGames,
    WeightedNumbers MysteryWilds,
    WeightedNumbers AddedGames,
    WeightedNumbers AddedWilds,
    IReadOnlyList<int> Power,
    int Lights,
    IReadOnlyList<int> MegaLights,
    IReadOnlyList<int> StackOneIn);
