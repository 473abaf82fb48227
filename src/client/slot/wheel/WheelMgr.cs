using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// A prize wheel drawn as one reel. The game spins it, hands over the prizes with the one that was won, and hears when it rests.
/// </summary>
public sealed class WheelMgr(Node node) : Component(node)
{
    private const float SettlePart = 5f / 6;
    private const float ShiftPart = 1f / 6;

    public enum Direction
    {
        Upward = 0,
        Downward = 1,
    }

    public enum WheelState
    {
        WaitSpin = 0,
        WaitStop = 1,
        ShowResult = 2,
    }

    /// <summary>What turns the wheel. It is found below this object, with its settings and reels, unless the scene sets them.</summary>
    public Wheel_ReelMgr reelMgr = null!;
    public Wheel_ReelData reelData = null!;
    public List<Wheel_Reel> vecReel = [];

    public int m_iCanShowStopTimes;
    public int m_iFirstStopTimes;
    public int m_iRestStopTimes;

    /// <summary>Pictures of the sectors by their id.</summary>
    public List<Picture> m_vecReelSprite = [];

    public float m_fReelFaceHeight;
    public float m_fLoopDistanceNormal;
    public float m_fStopPosOri;
    public SpeedCurve m_reelStartCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelLoopCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelWaitStopCurve = SpeedCurve.Flat;
    public SpeedCurve m_reelStopCurve = SpeedCurve.Flat;
    public Direction m_reelStopDirection = Direction.Downward;

    /// <summary>How far the wheel settles at the end; 0 or less stands for one face.</summary>
    public float m_reelStopDistance;

    public WheelState m_currentState;
    public Action<int>? m_actWaitStopOver;
    public Action<int>? m_actStopOver;
    public Action<ReelFace, PrizeWithId, int>? m_actExtra;

    public bool bSpinClicked { get; set; }

    public bool bStopClicked { get; set; }

    public bool bReceiveSpinResponse { get; set; }

    public void SetReelCB(Action<int>? waitStopCB, Action<int>? stopOverCB, Action<ReelFace, PrizeWithId, int>? extraCB)
    {
        m_actWaitStopOver = waitStopCB;
        m_actStopOver = stopOverCB;
        m_actExtra = extraCB;
    }

    /// <summary>Sets from which side the wheel settles.</summary>
    public void SetStopDirection(Direction direction)
    {
        m_reelStopDirection = direction;
        if (m_reelStopDistance <= 0)
        {
            m_reelStopDistance = m_fReelFaceHeight;
        }

        var samples = Sample(m_reelStopCurve);
        float sum = samples.Sum();
        float scale = (direction == Direction.Downward ? -1 : 1) * m_reelStopDistance * SettlePart / (sum > 0 ? sum : World.Step);
        reelData.m_vecStopDistance = samples.ConvertAll(sample => sample * scale);
    }

    /// <summary>Shows prizes at once, for a wheel that has been played.</summary>
    public void SetReelFace(RepeatedField<PrizeWithId> prizeList)
    {
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.SetReelFaceInit(prizeList);
        }
    }

    public void SetReelTape(RepeatedField<Gs.ReelTape> reelTapeList)
    {
        for (int i = 0; i < reelMgr.m_vecReel.Count; i++)
        {
            reelMgr.m_vecReel[i].TakeTape(reelTapeList[i]);
        }
    }

    public void BtnCB_Spin()
    {
        if (m_currentState != WheelState.WaitSpin || bSpinClicked)
        {
            return;
        }

        bSpinClicked = true;
        bStopClicked = false;
        reelMgr.m_iReelStopCount = 0;
        reelMgr.m_iNextChangeSymbolCount = m_iFirstStopTimes;
        reelMgr.iStopFinishReel = reelMgr.Count;
        reelMgr.m_bWaitShowFocusReel = false;
        reelMgr.ReelDistanceInit();
        reelMgr.SpinReel();
    }

    /// <summary>Hands over the server's result: the prizes in its order, the one that was won, and where it should stand; -1 lets the wheel choose.</summary>
    public void SetReelResultSymbol(int iReelNum, RepeatedField<PrizeWithId> prizes, int iHitIndex, int iTargetIndex)
    {
        reelMgr.SetReelResultSymbol(iReelNum, ReturnPermutedPrizesWithFake(prizes, iHitIndex, iTargetIndex));
        bReceiveSpinResponse = true;
    }

    /// <summary>Lands the wheel at once. Before it has been ordered to stop there is nothing to land on.</summary>
    public void BtnCB_SpinStop()
    {
        if (reelMgr.m_iReelStopCount == 0)
        {
            return;
        }

        bStopClicked = true;
        reelMgr.StopReelImmediately();
    }

    /// <summary>Puts the last of the reordered prizes again in front and the first one again behind, so that the wheel looks endless.</summary>
    public RepeatedField<PrizeWithId> ReturnPermutedPrizesWithFake(RepeatedField<PrizeWithId> prizes, int iHitIndex, int iTargetIndex)
    {
        int count = prizes.Count;
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(iTargetIndex, count);
        if (iTargetIndex < 0)
        {
            iTargetIndex = (count / 2 - (m_reelStopDirection == Direction.Upward ? 2 : 0) + count) % count;
        }

        var ordered = ReturnPermutedPrizes(prizes, iHitIndex, iTargetIndex);
        return [ordered[^1], .. ordered, ordered[0]];
    }

    /// <summary>Turns a copy of the list until the prize that was won stands at the target.</summary>
    public RepeatedField<PrizeWithId> ReturnPermutedPrizes(RepeatedField<PrizeWithId> prizes, int iHitIndex, int iTargetIndex)
    {
        int first = (iHitIndex - iTargetIndex + prizes.Count) % prizes.Count;
        return [.. prizes.Skip(first), .. prizes.Take(first)];
    }

    protected override void OnCreated()
    {
        reelMgr ??= Node.Find<Wheel_ReelMgr>()!;
        reelData ??= Node.Find<Wheel_ReelData>()!;
        if (vecReel.Count == 0)
        {
            vecReel = Node.FindAll<Wheel_Reel>();
        }

        reelMgr.m_iCanShowStopTimes = m_iCanShowStopTimes;
        reelMgr.m_iFirstStopTimes = m_iFirstStopTimes;
        reelMgr.m_iRestStopTimes = m_iRestStopTimes;
        reelData.m_vecReelSprite = m_vecReelSprite;
        reelData.m_fReelFaceHeight = m_fReelFaceHeight;
        reelData.m_fLoopDistanceNormal = m_fLoopDistanceNormal;
        reelData.m_fStopPosOri = m_fStopPosOri;
        reelData.m_reelStartCurve = m_reelStartCurve;
        reelData.m_reelLoopCurve = m_reelLoopCurve;
        reelData.m_reelWaitStopCurve = m_reelWaitStopCurve;
        reelData.m_reelStopCurve = m_reelStopCurve;
        reelData.m_vecStartDistance = Sample(m_reelStartCurve).ConvertAll(sample => sample * m_fLoopDistanceNormal);
        SetStopDirection(m_reelStopDirection);
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = number => m_actWaitStopOver?.Invoke(number);
            reel.m_actStopOver = Rest;
            reel.actExtra = (face, prize, i) => m_actExtra?.Invoke(face, prize, i);
        }
    }

    protected override void OnFixed()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        reelMgr.ReelUpdate();
        switch (m_currentState)
        {
            case WheelState.WaitSpin when bSpinClicked:
                bSpinClicked = false;
                m_currentState = WheelState.WaitStop;
                break;
            case WheelState.WaitStop:
                WaitStop();
                break;
            case WheelState.ShowResult:
                bSpinClicked = false;
                m_currentState = WheelState.WaitSpin;
                break;
        }
    }

    private static List<float> Sample(SpeedCurve curve)
    {
        var samples = new List<float>();
        for (int i = 0; i * World.Step < curve.End; i++)
        {
            samples.Add(curve.At(i * World.Step));
        }

        return samples;
    }

    private void WaitStop()
    {
        int reel = reelMgr.m_iReelStopCount;
        if (bStopClicked || reel == reelMgr.Count || !bReceiveSpinResponse || reelMgr.At(reel).m_iChangeSymbolCount < reelMgr.m_iNextChangeSymbolCount)
        {
            return;
        }

        reelMgr.SetReelResultAndStop(reel);
        reelMgr.m_iReelStopCount = ++reel;
        if (reel < reelMgr.Count)
        {
            reelMgr.At(reel).m_bCanCountChangeSymbol = true;
        }

        reelMgr.m_iNextChangeSymbolCount = m_iRestStopTimes;
        reelData.m_fStopPosOri = m_fStopPosOri + m_fReelFaceHeight * ShiftPart * (m_reelStopDirection == Direction.Downward ? 1 : -1);
        bStopClicked = true;
        bReceiveSpinResponse = false;
        m_currentState = WheelState.ShowResult;
    }

    private void Rest(int reel)
    {
        reelData.m_fStopPosOri = m_fStopPosOri;
        m_actStopOver?.Invoke(reel);
    }
}
