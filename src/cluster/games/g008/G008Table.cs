namespace Kavora.Cluster.G008;

/// <summary>In free games the outer reels and the joined ones have symbols and coins of their own.</summary>
internal sealed record G008Table : RespinTable
{
    public required FreeReelRow Outer { get; init; }

    public required FreeReelRow Joined { get; init; }
}
