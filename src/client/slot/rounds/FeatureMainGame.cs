using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine with free games and a respin that locks coins.</summary>
public abstract class FeatureMainGame(Node node) : ReturningGame(node)
{
    protected const int Rows = 3;

    /// <summary>The faces of the visible rows.</summary>
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;

    /// <summary>Reels that show the machine's symbols.</summary>
    protected virtual int SymbolReels => Reels.Count;

    protected override FeatureHub Hub => (FeatureHub)slotGameManager;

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

    public Text_ReelFace FaceAt(int reel, int row) => Hub.reelMgr.m_vecReel[reel].m_vecReelFace[GetWinFacePosByNum(row)];

    /// <summary>Visible faces with such a symbol, and their cells' places, reel by reel from the top.</summary>
    public List<(Text_ReelFace Face, int Place)> Find(Func<int, bool> symbol) =>
    [
        .. from place in Enumerable.Range(0, SymbolReels * Rows)
           let face = FaceAt(place / Rows, place % Rows)
           where symbol(face.m_iReelFaceSymbol)
           select (face, place),
    ];

    /// <summary>Writes on a face what its symbol carries.</summary>
    public abstract void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum);

    /// <summary>A feature that spun the main reels gives them back.</summary>
    public virtual void SetBaseReelCB()
    {
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB);
        foreach (var reel in Hub.reelMgr.m_vecReel.Take(SymbolReels))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetBaseReelCB();
    }
}
