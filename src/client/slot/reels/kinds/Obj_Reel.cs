namespace Kavora.Client;

/// <summary>
/// Symbols that may carry a small picture: by chance while the reel turns, and exactly on the marked rows when it lands.
/// </summary>
public class Obj_Reel(Node node) : SymbolReel<Obj_ReelFace, ReelData>(node)
{
    /// <summary>The marks of the visible rows, from the top.</summary>
    public bool[]? coinOpenArray;

    public int reelShowObjCount = 3;

    /// <summary>Faces above the first visible row.</summary>
    public int reelInvisibleSymbolCount = 2;

    /// <summary>One wrapped face in so many shows the small picture.</summary>
    public int objAppearProbability = 5;

    public bool showSubObj = true;

    public override void ChangeSp(Obj_ReelFace reelFace, int iFaceNum)
    {
        base.ChangeSp(reelFace, iFaceNum);
        if (reelFace.Exists())
        {
            reelFace.m_spSubSymbol.Enabled = showSubObj && World.Random.Range(0, objAppearProbability) == 0;
        }
    }

    public override void SetResult(Obj_ReelFace reelFace, int iFaceNum, int num)
    {
        base.SetResult(reelFace, iFaceNum, num);
        reelFace.m_spSubSymbol.Enabled = IsMarked(num);
    }

    protected override void Land(Obj_ReelFace face, int iFaceNum)
    {
        base.Land(face, iFaceNum);
        face.m_spSubSymbol.Enabled = IsMarked(iFaceNum);
    }

    /// <summary>Logs that there is no tape. Only a reel that a game has switched on again hears of frames.</summary>
    protected override void OnFrame()
    {
        if (m_pbReelSymbolGridle is null)
        {
            World.Log.Error("空了", this);
        }
    }

    private bool IsMarked(int symbol)
    {
        int row = symbol - reelInvisibleSymbolCount;
        return coinOpenArray is not null && row >= 0 && row < coinOpenArray.Length && coinOpenArray[row];
    }
}
