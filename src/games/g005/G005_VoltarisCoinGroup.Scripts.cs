namespace Kavora.Games.G005;

/// <summary>For scripts: to take all coins off at once.</summary>
public partial class G005_VoltarisCoinGroup
{
    public void CoinAniInit() => listCoinAni.ForEach(coin => coin.HideCoin());
}
