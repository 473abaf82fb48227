namespace Kavora.Games.G014;

/// <summary>For scripts: the link, the main game, whether trains are collected, and how the other reels turn.</summary>
public partial class G014_GameManager
{
    public G014_SlotMainGame slotMainGame => (G014_SlotMainGame)FeatureMainGame.Of(Node);

    public G014_Network gameNetwork => (G014_Network)gameNetworkBase;

    /// <summary>The respin or the super game is on.</summary>
    public bool bInBullionexGame { get; set; }

    public ReelData reelDataFree { get => reelMgrFree.Settings; set => reelMgrFree.Settings = value; }

    public ReelData reelData_Voltaris { get => voltarisWinSymbolGroup.Manager.Settings; set => voltarisWinSymbolGroup.Manager.Settings = value; }
}
