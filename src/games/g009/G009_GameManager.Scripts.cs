namespace Kavora.Games.G009;

/// <summary>For scripts: the link, the ingots on the board of the respin, and the way to its house.</summary>
public partial class G009_GameManager
{
    public G009_Network gameNetwork => (G009_Network)gameNetworkBase;

    [Scene] public G009_VoltarisIngotGroup voltarisIngotGroup = null!;

    /// <summary>Goes to the respin's place.</summary>
    /// <param name="sCoinCollectNum">Has no bearing.</param>
    public void VoltarisUiRecover(string sCoinCollectNum) => mainUICtrl.SwitchBG(G009_UICtrl.GameType.VOLTARIS);
}
