namespace Kavora.Client;

/// <summary>Scripts change single symbols of a result, and count those that are shown.</summary>
public partial class Text_ReelMgr_Titanex
{
    /// <summary>Sets one symbol of a cell's result; a cell without a result first gets one of blank symbols.</summary>
    public void SetReelFaceResultSymbol(int iGroup, int iReel, int iFace, Gs.ReelSymbol reelSymbol)
    {
        var reel = vecReelGroup[iGroup].vecReel[iReel];
        if (reel.m_vecReelResultSymbol is not { Count: > 0 })
        {
            reel.m_vecReelResultSymbol = [.. reel.m_vecReelFace.Select(_ => new Gs.ReelSymbol())];
        }

        reel.m_vecReelResultSymbol[iFace] = reelSymbol;
    }

    /// <summary>Faces that show a symbol now, without so many at the top and at the foot of each cell.</summary>
    public int TotalNumberOfSymbol(int id, int iIgnore) => vecReelGroup
        .SelectMany(group => group.vecReel)
        .Sum(reel => reel.m_vecReelFace.Skip(iIgnore).SkipLast(iIgnore).Count(face => face.m_iReelFaceSymbol == id));
}
