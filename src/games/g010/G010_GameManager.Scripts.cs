namespace Kavora.Games.G010;

/// <summary>For scripts: the link, the red moon, which feature runs or has been collected, and jackpots that stand.</summary>
public partial class G010_GameManager
{
    public G010_Network gameNetwork => (G010_Network)gameNetworkBase;

    [Scene] public G010_RedMoonBar redMoonBar = null!;

    public Text_ReelMgr mainReelMgr => reelMgr;

    public bool bInVoltarisGame { get; set; }

    /// <summary>No respin is played or waits to be collected.</summary>
    public bool bVoltarisCollectedCanShowWin { get => !bInVoltarisGame; set => bInVoltarisGame = !value; }

    /// <summary>All free games are collected in the same way.</summary>
    public bool bSuperFreeCollectedCanShowWin { get => bFreeCollectedCanShowWin; set => bFreeCollectedCanShowWin = value; }

    /// <summary>In a respin the jackpots stand on what they will pay.</summary>
    public void ChangeJpUi(bool isTNX)
    {
        if (isTNX)
        {
            FreezeJackpots();
        }
        else
        {
            RestartJackpots([]);
        }
    }
}
