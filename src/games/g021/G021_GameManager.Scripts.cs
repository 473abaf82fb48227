namespace Kavora.Games.G021;

/// <summary>For scripts: pieces of the respin and the wheel, and how the reels of the respin turn.</summary>
public partial class G021_GameManager
{
    [Scene] public G021_VoltarisUI voltarisUI = null!;
    [Scene] public SceneCover glassShoesTransition = null!;

    public bool bInWheelGame { get; set; }

    public ReelData reelData_VoltarisBot { get => voltaris.Lower.Manager.Settings; set => voltaris.Lower.Manager.Settings = value; }

    public ReelData reelData_VoltarisTop { get => voltaris.Upper.Manager.Settings; set => voltaris.Upper.Manager.Settings = value; }
}
