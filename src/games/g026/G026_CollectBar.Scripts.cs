namespace Kavora.Games.G026;

/// <summary>For scripts: the coins as the last reply has them.</summary>
public partial class G026_CollectBar
{
    public void ShowCoinBarCoinImmediately() => SetLightMap(Lit());
}
