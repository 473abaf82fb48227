namespace Kavora.Games.G007;

/// <summary>For scripts: which feature runs or has been collected, the number on the sign, and a count that they keep here.</summary>
public partial class G007_GameManager
{
    [Scene] public Label txtFreeSpinsRemainingCount = null!;

    public int iFlashFocusTimes = 64;

    /// <summary>Off while super free games run, and on once their win has been collected.</summary>
    public bool bSuperFreeCollectedCanShowWin { get; set; }

    public bool bVoltarisCollectedCanShowWin { get; set; }

    public bool bInVoltarisGame { get; set; }
}
