namespace Kavora.Client;

/// <summary>The plain reel; the scripts can feed and decorate it too.</summary>
public class Reel(Node node) : SymbolReel<ReelFace, ReelData>(node)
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
