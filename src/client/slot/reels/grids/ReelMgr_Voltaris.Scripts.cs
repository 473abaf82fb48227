namespace Kavora.Client;

/// <summary>Scripts give plain cells their results as lists of numbers.</summary>
public partial class ReelMgr_Voltaris
{
    public void SetReelResultSymbolForTs(int iGroup, int iReel, List<int> vecId, List<string> vecExtraInfo)
    {
        var reel = vecReelGroup[iGroup].vecReel[iReel];
        reel.m_vecReelResultSymbol_Id = vecId;
        reel.m_vecReelResultSymbol_ExtraInfo = vecExtraInfo;
    }
}
