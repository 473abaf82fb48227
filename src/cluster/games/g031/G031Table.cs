namespace Kavora.Cluster.G031;

internal sealed record G031Table : MintTable
{
    /// <summary>How seldom a coin falls into a cell of MINI and of MINOR in each round, beside those that land anywhere.</summary>
    public required IReadOnlyList<int> FallsOneIn { get; init; }
}
