namespace Kavora.Games.G032;

/// <summary>For scripts: the link, the reels of both games and how they turn, and the numbers of the jackpots.</summary>
public partial class G032_GameManager
{
    [Scene] public G032_Network gameNetwork = null!;

    /// <summary>How each of the main reels turns.</summary>
    public List<ReelData> listReelData => reelMgr.m_vecReel.ConvertAll(reel => reel.Data);

    /// <summary>The reels of the coin respin.</summary>
    public Text_ReelMgr reelMgrCR => winSymbolSystemCR.reelMgrCR;

    public ReelData reelDataCR { get => reelMgrCR.Settings; set => reelMgrCR.Settings = value; }

    /// <summary>The number of a jackpot by its name: 0 for none of them, -1 for a name that is unknown.</summary>
    public int ReturnJpResult(string jpPrize) => NumberOf(jpPrize);
}
