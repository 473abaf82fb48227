namespace Kavora.Games.G017;

/// <summary>For scripts: what they keep here, and how the reels of the tower turn.</summary>
public partial class G017_GameManager
{
    public List<bool> listScatterSound = [false, false, false, false, false];
    public List<bool> listCoinSound = [false, false, false, false, false];
    public int iScatterSoundCount;

    public bool bFirstInSuperGame { get; set; }

    public ReelData reelData_StepGame { get => stepGame.reelMgr.Settings; set => stepGame.reelMgr.Settings = value; }
}
