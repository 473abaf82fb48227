namespace Kavora.Cluster;

/// <summary>A wheel's slices and those among them whose key opens the next wheel.</summary>
internal sealed record RouletteWheel(IReadOnlyList<int> Prizes, IReadOnlyList<int> Keys)
{
    public int Pays(int hit, bool isPremium) => Prizes[hit] + (isPremium ? Prizes[Before(hit)] : 0);

    public bool Opens(int hit, bool isPremium) => Keys.Contains(hit) || (isPremium && Keys.Contains(Before(hit)));

    /// <summary>Where the second pointer of the bought game stands.</summary>
    private int Before(int hit) => (hit + Prizes.Count - 1) % Prizes.Count;
}
