namespace Kavora.Client;

public class ReelMgr(Node node) : ReelRow<Reel>(node)
{
    public float m_StartReelDelayTime;

    public void SetReelResultSymbolForTs(int iReel, List<int> vecId, List<string> vecExtraInfo)
    {
        m_vecReel[iReel].m_vecReelResultSymbol_Id = vecId;
        m_vecReel[iReel].m_vecReelResultSymbol_ExtraInfo = vecExtraInfo;
    }
}
