namespace Kavora.Cluster;

internal sealed class PromotionState
{
    /// <summary>The day on which the player last got each one.</summary>
    public Dictionary<long, int> Shown { get; set; } = [];

    /// <summary>When the last one was told, in Unix seconds.</summary>
    public long Told { get; set; }
}
