namespace Kavora.Client;

/// <summary>For a machine whose symbols can have a worth written on them, see <see cref="FeatureHub"/>.</summary>
public abstract partial class FeatureMainGame
{
    protected const int Rows = 3;

    /// <summary>The faces of the visible rows.</summary>
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;

    /// <summary>Reels that show the machine's symbols.</summary>
    protected virtual int SymbolReels => Reels.Count;

    private List<Text_Reel> TextReels => ((FeatureHub)Hub).reelMgr.m_vecReel;

    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2];
        if (iNum >= 0 && iNum < faces.Length)
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    /// <summary>Writes on a face what its symbol carries.</summary>
    public virtual void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
    }

    /// <summary>A feature that spun the main reels gives them back.</summary>
    public virtual void SetBaseReelCB()
    {
        TextReels.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB);
        foreach (var reel in TextReels.Take(SymbolReels))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Hub is FeatureHub)
        {
            SetBaseReelCB();
        }
    }
}
