namespace Kavora.Games.G031;

/// <summary>For scripts: the link, the lions, whether a power reel turns, and how the reels of the respin do.</summary>
public partial class G031_GameManager
{
    [Scene] public G031_Network gameNetwork = null!;
    [Scene] public IReadOnlyList<Mascot> listRockLionAniCtrl = null!;

    /// <summary>No power reel turns.</summary>
    public bool IsLightningSymbolPlayed => !winSymbolAniSystem.listBG_LightningSymbolTemp.Exists(power => power.IsTurning);

    public ReelData reelData_voltaris { get => voltaris.Settings; set => voltaris.Settings = value; }
}
