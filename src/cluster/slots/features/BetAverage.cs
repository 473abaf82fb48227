namespace Kavora.Cluster;

/// <summary>The bets with which a player has filled a meter; what it leads to is played with their average.</summary>
internal sealed class BetAverage
{
    public decimal Sum { get; set; }

    public int Count { get; set; }

    public void Add(decimal bet)
    {
        Sum += bet;
        Count++;
    }

    public decimal Or(decimal bet) => Count == 0 ? bet : decimal.Floor(Sum / Count);
}
