using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// What all reels have in common: a strip of faces that slides down, wraps at the line, takes its result face by face and lands.
/// What a face shows is the business of the kinds.
/// </summary>
public abstract class StripReel<TFace, TData>(Node node) : ReelBase(node)
    where TFace : ReelFace
    where TData : ReelData
{
    /// <summary>
    /// The faces from the top; as many as the server sends symbols for this reel. In most machines two are hidden above the window and two below,
    /// so row r is face r + 2.
    /// </summary>
    public List<TFace> m_vecReelFace = [];

    [Scene] public TData m_reelData = null!;

    private float _distance;

    public override ReelData Data
    {
        get => m_reelData;
        set => m_reelData = (TData)value;
    }

    public override IReadOnlyList<ReelFace> Faces => m_vecReelFace;

    protected abstract int ResultCount { get; }

    public override void Spin()
    {
        base.Spin();
        _distance = 0;
        ReelFeel.Rest(this, m_vecReelFace);
    }

    public override void ReelStart()
    {
        bStartStop = false;
        float distance = Feel(m_reelData.m_vecStartDistance[m_iDistanceCount]);
        for (int i = 0; i < m_vecReelFace.Count; i++)
        {
            if (Slide(i, distance))
            {
                ChangeSp(m_vecReelFace[i], i);
            }
        }

        m_iDistanceCount++;
        if (m_iDistanceCount == m_reelData.m_vecStartDistance.Count)
        {
            reelStep = ReelData.ReelStep.Loop;
            m_fLoopDistanceNow = m_reelData.m_fLoopDistanceNormal;
            LoopBegins();
        }
    }

    public override void ReelLoop()
    {
        float distance = Feel(NextDistance());
        for (int i = 0; i < m_vecReelFace.Count; i++)
        {
            if (!Slide(i, distance))
            {
                continue;
            }

            ChangeSp(m_vecReelFace[i], i);
            HasTurned = true;
            if (m_bCanCountChangeSymbol)
            {
                m_iChangeSymbolCount++;
            }
        }
    }

    public override void ReelSetResult()
    {
        float distance = Feel(NextDistance());
        for (int i = 0; i < m_vecReelFace.Count; i++)
        {
            if (Slide(i, distance))
            {
                PlaceNextResult(m_vecReelFace[i], i);
            }
        }

        if (m_iSetResultCount >= ResultCount)
        {
            reelStep = ReelData.ReelStep.WaitStop;
        }
    }

    public override void ReelWaitStop()
    {
        float distance = Feel(NextDistance());
        foreach (var face in m_vecReelFace)
        {
            float height = HeightOf(face) - distance;
            if (height <= m_reelData.m_fStopPosOri)
            {
                bStartStop = true;
                StopReelImmediately();
                return;
            }

            Place(face, height);
        }

        if (bStartStop)
        {
            StopReelImmediately();
        }
    }

    public override void ReelStop()
    {
        float distance = m_reelData.m_vecStopDistance[m_iDistanceCount];
        foreach (var face in m_vecReelFace)
        {
            Place(face, HeightOf(face) - distance);
        }

        m_iDistanceCount++;
        if (m_iDistanceCount == m_reelData.m_vecStopDistance.Count)
        {
            reelStep = ReelData.ReelStep.None;
            m_actStopOver?.Invoke(m_iReelNum);
            m_bReelStop = true;
        }
    }

    public override void StopReelImmediately()
    {
        if (reelStep == ReelData.ReelStep.Stop || m_bReelStop)
        {
            return;
        }

        LandingBegins();
        for (int i = m_vecReelFace.Count - 1; i >= 0; i--)
        {
            Place(m_vecReelFace[i], m_reelData.m_fStopPosOri + (m_vecReelFace.Count - 1 - i) * m_reelData.m_fReelFaceHeight);
            Land(m_vecReelFace[i], i);
        }

        m_iDistanceCount = 0;
        reelStep = ReelData.ReelStep.Stop;
        LandingEnds();
        ReelFeel.Land(this, m_vecReelFace);
        m_actWaitStopOver?.Invoke(m_iReelNum);
    }

    /// <summary>A face wrapped while the strip turns.</summary>
    public abstract void ChangeSp(TFace reelFace, int iFaceNum);

    /// <summary>A face wrapped and takes a symbol of the result.</summary>
    public abstract void SetResult(TFace reelFace, int iFaceNum, int num);

    /// <summary>Place of a symbol among the special ones, or -1.</summary>
    public int CheckSpecialSymbol(int symbolNum) => m_reelData.m_vecSpecialSymbol.IndexOf(symbolNum);

    /// <summary>A face stands at its place of rest and takes its symbol of the result.</summary>
    protected abstract void Land(TFace face, int iFaceNum);

    /// <summary>How far this step of the loop, the placing or the wait moves.</summary>
    protected virtual float NextDistance() => m_fLoopDistanceNow;

    protected virtual void LoopBegins()
    {
    }

    protected virtual void LandingBegins()
    {
    }

    protected virtual void LandingEnds()
    {
    }

    /// <summary>
    /// Gives a face the next symbol of the result, from the lowest up. A second face in the pass that placed the top one takes the top one
    /// again.
    /// </summary>
    protected virtual void PlaceNextResult(TFace face, int iFaceNum)
    {
        int left = ResultCount - 1 - m_iSetResultCount;
        m_iSetResultCount = left <= 0 ? ResultCount : m_iSetResultCount + 1;
        SetResult(face, iFaceNum, Math.Max(0, left));
    }

    /// <summary>Draws lower faces over higher ones again, once a face has come to the top and all others count as one lower.</summary>
    protected void SortFromTop(TFace top)
    {
        foreach (var face in m_vecReelFace)
        {
            if (!ReferenceEquals(face, top))
            {
                face.SetSortingOrder(face.SortingOrder + m_reelData.iFaceOrderBase);
            }
        }

        top.SetSortingOrder(top.m_iDefultOrder + SpecialOrder(top));
    }

    protected void SortAtRest(TFace face, int iFaceNum) =>
        face.SetSortingOrder(face.m_iDefultOrder + iFaceNum * m_reelData.iFaceOrderBase + SpecialOrder(face));

    /// <summary>Lets the faces look as fast as they move.</summary>
    private float Feel(float distance)
    {
        if (distance != _distance)
        {
            _distance = distance;
            ReelFeel.Turn(m_vecReelFace, m_reelData, distance);
        }

        return distance;
    }

    private static float HeightOf(TFace face) => face.m_tfReelFace.LocalPosition.Y;

    private int SpecialOrder(TFace face) =>
        face.m_iReelFaceSpecial < 0 ? 0 : m_reelData.m_vecSpecialSymbolAddOrder[face.m_iReelFaceSpecial];

    /// <summary>Moves a face down; true when it passed the line and went to the top.</summary>
    private bool Slide(int i, float distance)
    {
        float height = HeightOf(m_vecReelFace[i]) - distance;
        bool wraps = height <= m_reelData.m_fStopPosOri;
        if (wraps)
        {
            height += m_reelData.m_fReelFaceHeight * m_vecReelFace.Count;
        }

        Place(m_vecReelFace[i], height);
        return wraps;
    }

    private void Place(TFace face, float height)
    {
        m_v3Temp.Y = height;
        face.m_tfReelFace.LocalPosition = new Vector2(m_v3Temp.X, m_v3Temp.Y);
    }
}
