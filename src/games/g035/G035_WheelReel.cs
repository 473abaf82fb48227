namespace Kavora.Games.G035;

/// <summary>The reel of the wheel, with fewer prizes than faces. They keep their order while it turns, and the result joins them where it fits.</summary>
public sealed class G035_WheelReel(Node node) : Wheel_Reel(node)
{
    private int _top;

    /// <summary>The prize that follows above the highest face.</summary>
    private int Next => m_vecReelFace[_top].m_iReelFaceSymbol is > 0 and var shown ? shown - 1 : m_vecReelFace.Max(face => face.m_iReelFaceSymbol);

    public override void Spin()
    {
        _top = 0;
        base.Spin();
    }

    public override void ChangeSp(Wheel_ReelFace reelFace, int iFaceNum)
    {
        int next = Next;
        Take(reelFace, iFaceNum, new PrizeWithId { Id = next, Prize = m_vecReelFace.Find(face => face.m_iReelFaceSymbol == next)!.m_prize! });
        _top = iFaceNum;
        base.ChangeSp(reelFace, iFaceNum);
    }

    public override void ReelSetResult()
    {
        int lowest = m_vecReelResultPrize[^1].Id;
        if (m_iSetResultCount > 0 || lowest == Next || m_vecReelFace.TrueForAll(face => face.m_iReelFaceSymbol != lowest))
        {
            base.ReelSetResult();
            return;
        }

        SetReelStep(ReelData.ReelStep.Loop);
        ReelLoop();
        SetReelStep(ReelData.ReelStep.SetResult);
    }
}
