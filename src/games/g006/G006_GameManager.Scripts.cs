namespace Kavora.Games.G006;

/// <summary>For scripts: where the visible rows are, the link, the sky behind the reels, and how the reels of the respin turn.</summary>
public partial class G006_GameManager
{
    /// <summary>The faces of the visible rows.</summary>
    public const int iReelWinFacePos_0 = FacesAbove;
    public const int iReelWinFacePos_1 = FacesAbove + 1;
    public const int iReelWinFacePos_2 = FacesAbove + 2;
    public const int iReelWinFacePos_3 = FacesAbove + 3;
    public const int iReelWinFacePos_4 = FacesAbove + 4;
    public const int iReelWinFacePos_5 = FacesAbove + 5;

    public G006_Network gameNetwork => (G006_Network)gameNetworkBase;

    public Image spRenderBG => Stage.Sky;

    public ReelData reelData_Respin { get => respinGame.reelMgr.Settings; set => respinGame.reelMgr.Settings = value; }
}
