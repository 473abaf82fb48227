namespace Kavora.Cluster;

/// <summary>Numbers to draw from, and how often each comes.</summary>
internal sealed record WeightedNumbers(IReadOnlyList<int> Numbers, IReadOnlyList<int> Weights)
{
    public int Draw(Draws draws, string name) => Numbers[draws.Weighted(name, Weights)];
}
