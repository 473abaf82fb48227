namespace Kavora.Cluster.G032;

/// <summary>The board of the respin. Cells count reel by reel from the top.</summary>
internal sealed class PrizeBoard
{
    public LockedCoin[] Prizes { get; set; } = [];

    /// <summary>Where the coins stand that have won the respin, until they are collected.</summary>
    public int[] FirstCoins { get; set; } = [];

    public int Played { get; set; }

    public int Rounds { get; set; }

    public decimal Won { get; set; }
}
