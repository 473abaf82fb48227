namespace Kavora.Cluster;

internal sealed class VipState
{
    /// <summary>The level whose rise the player has been shown.</summary>
    public uint Level { get; set; } = 1;
}
