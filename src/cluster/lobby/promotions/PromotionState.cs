namespace Kavora.Cluster;

internal sealed class PromotionState
{
    /// <summary>The day on which the player last got each one.</summary>
    public Dictionary<long, int> Shown { get; set; } = [];
}
