namespace Kavora.Games.G022;

/// <summary>For scripts: the reels of super free games, and how those of the respin turn.</summary>
public partial class G022_GameManager
{
    /// <summary>The high reels, which exist only while super free games run.</summary>
    public Text_ReelMgr? SFGreelMgr => bInSuperFreeGame ? reelMgr : null;

    public ReelData reelData_Brimlock { get => brimlock.Grid.Manager.Settings; set => brimlock.Grid.Manager.Settings = value; }
}
