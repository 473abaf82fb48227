/*
 * Drives the faces of a prize wheel through the hooks of StripReel. While it turns, faces keep
 * their prizes and only their order is renewed; once a result is due, SetResult and Land fill them
 * from m_vecReelResultPrize, which must be set before. Take is the one place where a face receives
 * a prize.
 */
using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>A prize wheel seen from its edge: faces keep their prizes while it turns and take the ordered result when it stops.</summary>
public class Wheel_Reel(Node node) : StripReel<Wheel_ReelFace, Wheel_ReelData>(node)
{
    /// <summary>One prize for each face.</summary>
    public RepeatedField<PrizeWithId> m_vecReelResultPrize = [];

    public Action<ReelFace, PrizeWithId, int>? actExtra;

    public float curveLoopDeltaTime;
    public float curveStopDeltaTime;

    protected override int ResultCount => m_vecReelResultPrize.Count;

    /// <summary>Does nothing: a wheel has no symbols.</summary>
    public override void SetReelFaceInit(RepeatedField<Gs.ReelSymbol> symbolnum)
    {
    }

    /// <summary>
    /// The list needs at least one prize for each face, in the order of the faces; a shorter one
    /// throws.
    /// </summary>
    public void SetReelFaceInit(RepeatedField<PrizeWithId> prizeNum)
    {
        for (int i = 0; i < m_vecReelFace.Count; i++)
        {
            Take(m_vecReelFace[i], i, prizeNum[i]);
            SortAtRest(m_vecReelFace[i], i);
        }
    }

    public override void ChangeSp(Wheel_ReelFace reelFace, int iFaceNum)
    {
        reelFace.m_iReelFaceSpecial = CheckSpecialSymbol(reelFace.m_iReelFaceSymbol);
        SortFromTop(reelFace);
    }

    /// <summary>
    /// Here num picks the prize from the result, while iFaceNum only tells which face takes it; in
    /// Land one index serves for both.
    /// </summary>
    public override void SetResult(Wheel_ReelFace reelFace, int iFaceNum, int num)
    {
        Take(reelFace, iFaceNum, m_vecReelResultPrize[num]);
        SortFromTop(reelFace);
    }

    protected override void Land(Wheel_ReelFace face, int iFaceNum)
    {
        Take(face, iFaceNum, m_vecReelResultPrize[iFaceNum]);
        SortAtRest(face, iFaceNum);
    }

    protected override void LoopBegins() => curveLoopDeltaTime = curveStopDeltaTime = 0;

    /// <summary>
    /// Each phase has its own clock, advanced by World.Step before its curve is read; the curve's
    /// value scales the current loop distance. Any step other than Loop uses the waiting curve.
    /// </summary>
    protected override float NextDistance()
    {
        if (reelStep == ReelData.ReelStep.Loop)
        {
            curveLoopDeltaTime += World.Step;
            return m_reelData.m_reelLoopCurve.At(curveLoopDeltaTime) * m_fLoopDistanceNow;
        }

        curveStopDeltaTime += World.Step;
        return m_reelData.m_reelWaitStopCurve.At(curveStopDeltaTime) * m_fLoopDistanceNow;
    }

    protected void Take(Wheel_ReelFace face, int iFaceNum, PrizeWithId prize)
    {
        // The id is also the index into the pictures, so it must lie within that list. The
        // callback comes last, when the face already holds its new prize.
        face.m_iReelFaceSymbol = prize.Id;
        face.m_spSymbol.Picture = m_reelData.m_vecReelSprite[prize.Id];
        face.m_iReelFaceSpecial = CheckSpecialSymbol(prize.Id);
        face.m_prize = prize.Prize;
        actExtra?.Invoke(face, prize, iFaceNum);
    }
}
