namespace Kavora.Cluster.G031;

/// <summary>What the machine remembers of a player's round.</summary>
internal sealed class G031State
{
    /// <summary>The cells of all grids, from MINI to GRAND and in each row by row.</summary>
    public CoinBoard? Board { get; set; }
}
