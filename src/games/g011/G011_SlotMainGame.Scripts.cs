namespace Kavora.Games.G011;

/// <summary>For scripts: what coins seem to be worth that only pass.</summary>
public partial class G011_SlotMainGame
{
    public decimal RandomCoinMultiSet(bool bHigh) => Hub.Labels.PassingWorthOf(bHigh ? G011_GameManager.HighCoin : G011_GameManager.Coin);
}
