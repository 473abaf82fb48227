namespace Kavora.Games.G023;

/// <summary>For scripts: names and numbers of the jackpots, the link, and how the reels of super free games turn.</summary>
public partial class G023_GameManager
{
    public const string FAST_JP_NULL = JPTYPE_NULLJP;
    public const string FAST_JP_MINI = JPTYPE_MINI;
    public const string FAST_JP_MINOR = JPTYPE_MINOR;
    public const string FAST_JP_MAJOR = JPTYPE_MAJOR;
    public const string FAST_JP_GRAND = JPTYPE_GRAND;
    public const int FAST_JP_NULL_ID = JP_NULL_ID;
    public const int FAST_JP_MINI_ID = JP_MINI_ID;
    public const int FAST_JP_MINOR_ID = JP_MINOR_ID;
    public const int FAST_JP_MAJOR_ID = JP_MAJOR_ID;
    public const int FAST_JP_GRAND_ID = JP_GRAND_ID;

    [Scene] public G023_Network gameNetwork = null!;

    public ReelData reelDataSFG { get => reelMgrSFG.Settings; set => reelMgrSFG.Settings = value; }

    /// <summary>For scripts alone: nothing in the machine goes by it.</summary>
    public bool bInWheelGame { get; set; }

    public void ResetFastJpResult() => iFastJpResult = 0;
}
