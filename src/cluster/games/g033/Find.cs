namespace Kavora.Cluster.G033;

/// <summary>What lies under a mushroom, and the rung that a butterfly wins or a level-up leads to.</summary>
internal sealed record Find(int Symbol, int Rung);
