namespace Kavora.Games.G035;

/// <summary>For scripts: the numbers of the greatest jackpots, the link, the main game, and the cells of the respin and how they turn.</summary>
public partial class G035_GameManager
{
    public const int JP_MAXI_ID = 4;
    public new const int JP_GRAND_ID = 5;

    /// <summary>The cells of the respin.</summary>
    [Scene] public Text_ReelMgr_Titanex reelMgrTNX = null!;
    [Scene] public G035_Network gameNetwork = null!;
    [Scene] public G035_SlotMainGame slotMainGame = null!;

    public ReelData reelDataTNX { get => reelMgrTNX.Settings; set => reelMgrTNX.Settings = value; }
}
