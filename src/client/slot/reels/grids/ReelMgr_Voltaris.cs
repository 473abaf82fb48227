namespace Kavora.Client;

public class ReelMgr_Voltaris(Node node) : ReelGrid<Reel>(node)
{
    public void SetReelResultSymbolForTs(int iGroup, int iReel, List<int> vecId, List<string> vecExtraInfo)
    {
        var reel = vecReelGroup[iGroup].vecReel[iReel];
        reel.m_vecReelResultSymbol_Id = vecId;
        reel.m_vecReelResultSymbol_ExtraInfo = vecExtraInfo;
    }
}
