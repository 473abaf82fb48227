using System.Globalization;

namespace Kavora.Games.G005;

/// <summary>For scripts: what coins seem to be worth that only pass.</summary>
public partial class G005_SlotMainGame
{
    public string RandomCoinMultiSet(Text_ReelFace face, bool bHigh) =>
        Hub.Labels.PassingWorthOf(bHigh ? HighCoin : Coin).ToString(CultureInfo.InvariantCulture);
}
