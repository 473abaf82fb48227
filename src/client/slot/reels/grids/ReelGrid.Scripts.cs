namespace Kavora.Client;

/// <summary>Scripts ask whether the grid rests, and what it hides.</summary>
public abstract partial class ReelGrid<TReel>
{
    /// <summary>The last cell of the last column; when it rests, the spin is over.</summary>
    public TReel? finalReel;

    public bool CheckFinalReelStop()
    {
        finalReel ??= vecReelGroup[^1].vecReel[^1];
        return finalReel.m_bReelStop;
    }

    public bool IsReelFaceHidden(int reelNo, int reelFaceNo)
    {
        var faces = At(reelNo, reelFaceNo).Faces;
        return !faces[0].Node.Active && !faces[1].Node.Active;
    }

    protected override void OnCreated() => finalReel = vecReelGroup[^1].vecReel[^1];
}
