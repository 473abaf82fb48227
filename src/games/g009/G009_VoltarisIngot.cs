using static Kavora.Games.G009.G009_SymbolEnum;

namespace Kavora.Games.G009;

/// <summary>For scripts: an ingot on the board of the respin.</summary>
public sealed class G009_VoltarisIngot(GridCoin coin, G009_GameManager hub)
{
    /// <summary>What the server says of the ingot; read when it is shown.</summary>
    public string extraInfo = "";

    public int iCoinId => coin.Symbol;

    public decimal decCoinNum => coin.Worth;

    public void ShowIngot(int id)
    {
        bool isBlank = (G009_SymbolEnum)id is INGOT_LOW or INGOT_HIGH && SymbolInfo.Read(extraInfo).Text("Coins").Length == 0;
        if (isBlank)
        {
            hub.World.Log.Error(CoinLabels.UsualComplaint, hub);
        }

        coin.Lock(id, CoinLabels.WorthOf(extraInfo), isBlank ? "" : hub.Ingots.TextOf(id, extraInfo));
    }

    public void HideCoin() => coin.Clear();

    public string CheckCoinNumShow(decimal rDecNum) => hub.Ingots.Shorten(rDecNum);
}
