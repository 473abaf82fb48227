namespace Kavora.Cluster;

internal sealed class LuckySevensState
{
    /// <summary>The end of the event to which the spins belong, in Unix seconds.</summary>
    public long Ends { get; set; }

    public int Spins { get; set; }
}
