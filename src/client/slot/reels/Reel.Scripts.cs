namespace Kavora.Client;

/// <summary>Scripts feed the plain reel with lists of numbers, and decorate its faces.</summary>
public partial class Reel
{
    /// <summary>A face took a symbol: the face, the reel's number and the place of the face.</summary>
    public Action<ReelFace, int, int>? actExtraForTs;

    public void SetReelFaceInitForTS(List<int> vecId, List<string> vecExtraInfo) => ShowColumn(new SymbolList(null, vecId, vecExtraInfo));

    protected override void Take(ReelFace face, int iFaceNum, in SymbolList symbols, int at)
    {
        base.Take(face, iFaceNum, symbols, at);
        actExtraForTs?.Invoke(face, m_iReelNum, iFaceNum);
    }
}
