namespace Kavora.Cluster;

internal sealed class LuckySevensState
{
    /// <summary>The end of the event to which the spins belong, in Unix seconds.</summary>
    public long Ends { get; set; }

    public int Spins { get; set; }

    /// <summary>The highest usual bet by which the player was told the prize.</summary>
    public decimal Bet { get; set; }
}
