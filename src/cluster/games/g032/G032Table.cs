namespace Kavora.Cluster.G032;

/// <summary>The respin counts reels with boots or coins; each further scatter adds more games.</summary>
internal sealed record G032Table : RespinTable
{
    /// <summary>How many respins are added when coins stand on the least number of reels, on one more, and so on.</summary>
    public required IReadOnlyList<int> MoreRespins { get; init; }

    /// <summary>How often what lands in the respin is a chest.</summary>
    public required int ChestOneIn { get; init; }

    public required int FreeWildWeight { get; init; }
}
