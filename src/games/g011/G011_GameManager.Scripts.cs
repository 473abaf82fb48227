namespace Kavora.Games.G011;

/// <summary>For scripts: pieces of the screen, the closed pages of houses, and how the cells turn.</summary>
public partial class G011_GameManager
{
    [Scene] public Node tfFoxGroup = null!;

    public Image spRenderBG => Stage.Sky;

    public Node tfHouseBtnGroup => green.House.Node;

    public Node tfBaseWinSymGroup => winSymbolAniSystem.Figures.Node;

    /// <summary>Darkens what lies behind a board.</summary>
    public Node spDark => Boards.Node.Child("mask")!.Child("dim")!;

    /// <summary>The pages of houses that are still closed.</summary>
    public IList<bool> listPageLock => gameData.Houses.PageLocker;

    /// <summary>The respin turns the cells of the base game.</summary>
    public ReelData reelData_BG_VTX { get => reelData; set => reelData = value; }
}
