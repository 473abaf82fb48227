namespace Kavora.Cluster.G010;

internal sealed class G010State : CoinMapState
{
    /// <summary>The second board of the respin, where the bet has opened it.</summary>
    public CoinBoard? Second { get; set; }

    /// <summary>What each red moon of the respin is worth.</summary>
    public decimal Moon { get; set; }

    /// <summary>The place of the further spins that were chosen; none before the choice.</summary>
    public int? Selected { get; set; }
}
