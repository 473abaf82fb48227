using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>A count that remembers the bets it was made with.</summary>
internal sealed class BetMeter
{
    public int Count { get; set; }

    public decimal Bets { get; set; }

    [JsonIgnore]
    public decimal AverageBet => Count == 0 ? 0 : decimal.Floor(Bets / Count);

    public void Add(decimal bet, int count = 1)
    {
        Count += count;
        Bets += bet * count;
    }
}
