namespace Kavora.Games.G027;

/// <summary>For scripts: numbers of eggs and frames, the link, and how the reels of super free games turn.</summary>
public partial class G027_GameManager
{
    /// <summary>Kinds of eggs.</summary>
    public const int EGGSYMBOL_AMOUNT = 3;

    public const int LOCKFRAMEA_LEVEL = 1;
    public const int LOCKFRAMEB_LEVEL = 2;

    [Scene] public G027_Network gameNetwork = null!;

    public ReelData reelDataSFG { get => reelMgrSFG.Settings; set => reelMgrSFG.Settings = value; }
}
