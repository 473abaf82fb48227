namespace Kavora.Cluster;

internal sealed class PromotionState
{
    /// <summary>The day on which the player last got each piece of news.</summary>
    public Dictionary<long, int> Shown { get; set; } = [];

    /// <summary>When the player last got any news, in Unix seconds.</summary>
    public long Told { get; set; }
}
