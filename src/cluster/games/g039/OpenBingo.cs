namespace Kavora.Cluster.G039;

/// <summary>A bingo through the middle of the card, whose wheels are not all collected yet.</summary>
internal sealed class OpenBingo
{
    /// <summary>Where each wheel stops, and what it pays.</summary>
    public List<int> Stops { get; set; } = [];

    public List<decimal> Wins { get; set; } = [];

    public int Collected { get; set; }

    /// <summary>What the spin has won before its wheels.</summary>
    public decimal Won { get; set; }

    public decimal WonOnLines { get; set; }

    /// <summary>The reply to the spin; those to its wheels repeat much of it.</summary>
    public byte[] Spin { get; set; } = [];
}
