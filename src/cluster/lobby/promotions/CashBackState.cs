namespace Kavora.Cluster;

internal sealed class CashBackState
{
    public CashBackShare Event { get; set; } = new();

    public CashBackShare Item { get; set; } = new();

    /// <summary>What ended events and items have left for the player.</summary>
    public decimal Owed { get; set; }
}
