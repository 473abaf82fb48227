namespace Kavora.Client;

/// <summary>Scripts give plain reels their results as lists of numbers.</summary>
public partial class ReelMgr
{
    public float m_StartReelDelayTime;

    public void SetReelResultSymbolForTs(int iReel, List<int> vecId, List<string> vecExtraInfo)
    {
        m_vecReel[iReel].m_vecReelResultSymbol_Id = vecId;
        m_vecReel[iReel].m_vecReelResultSymbol_ExtraInfo = vecExtraInfo;
    }
}
