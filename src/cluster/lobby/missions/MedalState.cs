namespace Kavora.Cluster;

internal sealed class MedalState
{
    public int Medals { get; set; }

    /// <summary>The levels whose reward has been collected.</summary>
    public HashSet<uint> Regular { get; set; } = [];

    public HashSet<uint> Premium { get; set; } = [];

    /// <summary>What each reward paid when it was collected.</summary>
    public Dictionary<uint, decimal> RegularPaid { get; set; } = [];

    public Dictionary<uint, decimal> PremiumPaid { get; set; } = [];
}
