namespace Kavora.Client;

/// <summary>
/// A bonus wheel. It turns by an angle each fixed step: start, speeding up, full speed, slowing down to the target, a last swing. The
/// game sets the target once the wheel has made its turns and the server's result is known.
/// </summary>
public class IWheelBase(Node node) : Component(node)
{
    private const float FullTurn = 360;
    private const float Crawl = .1f;

    public enum WheelBonusStep
    {
        None = 0,
        Start = 1,
        SpeedUp = 2,
        Loop = 3,
        WaitToEnd = 4,
        End = 5,
    }

    public WheelBonusStep wheelBonusStep;

    [Scene] public Node wheelTransform = null!;

    /// <summary>Degrees of each step of the start.</summary>
    public List<float> vecWheelStart = [];

    /// <summary>Degrees that each step gains; 0 leaves this phase out.</summary>
    public float fSpeedUp;

    /// <summary>Degrees of a step at full speed.</summary>
    public float fWheelLoop = 5;

    /// <summary>Degrees before the end at which the wheel begins to slow down.</summary>
    public float fWaitSpeedDown = FullTurn;

    /// <summary>Degrees that each step loses while the wheel slows down.</summary>
    public float fSpeedDown = .0347f;

    /// <summary>What would slow the wheel down to nothing exactly at the end.</summary>
    public float CheckMaxSpeedDown;

    /// <summary>Degrees of each step of the last swing.</summary>
    public List<float> vecWheelEnd = [];

    public Action? actWheelFinishCB;

    public bool bCounterclockwise;

    /// <summary>Full turns before the wheel may stop.</summary>
    public int iWheelCanStopRound = 5;

    public float fAddZ;
    public float fUseEulerAngles;
    public int iCurrentCount;
    public float fTotalEnd;

    /// <summary>Degrees to go before the last swing.</summary>
    public float fWaitToEnd;

    public System.Numerics.Vector3 v3Temp;

    private float _endAngle;

    public int iWheelNowRound { get; set; }

    /// <summary>The angle to rest at. Set it right before the phase becomes <see cref="WheelBonusStep.WaitToEnd"/>.</summary>
    public float fEndAngle
    {
        get => _endAngle;
        set
        {
            _endAngle = value;
            float z = wheelTransform.Angle;
            if (bCounterclockwise)
            {
                float target = value - fTotalEnd;
                target += target < 0 ? FullTurn : 0;
                fWaitToEnd = target - z + (z < target ? 0 : FullTurn);
            }
            else
            {
                float target = value + fTotalEnd;
                target -= target > 0 ? FullTurn : 0;
                fWaitToEnd = z - target + (z > target ? 0 : FullTurn);
            }

            fWaitToEnd += MathF.Ceiling(fWaitSpeedDown / FullTurn) * FullTurn;
        }
    }

    private int Way => bCounterclockwise ? 1 : -1;

    public void SetTotalEnd() => fTotalEnd = vecWheelEnd.Sum();

    public void WheelInit() => wheelTransform.Angle = 0;

    public void WheelSpin()
    {
        iCurrentCount = 0;
        iWheelNowRound = 0;
        fAddZ = 0;
        CheckMaxSpeedDown = fWheelLoop * fWheelLoop / (2 * fWaitSpeedDown);
        wheelBonusStep = WheelBonusStep.Start;
    }

    /// <summary>Lets the turning wheel make its full turns and come to rest at an angle.</summary>
    public IEnumerator<Wait> ComeToRest(float angle)
    {
        while (wheelBonusStep != WheelBonusStep.Loop || iWheelNowRound < iWheelCanStopRound)
        {
            yield return Wait.Frame;
        }

        fEndAngle = angle;
        wheelBonusStep = WheelBonusStep.WaitToEnd;
        yield return Wait.Until(() => wheelBonusStep == WheelBonusStep.None);
    }

    /// <summary>Turns the wheel by one fixed step.</summary>
    public void WheelBonusUpdate()
    {
        switch (wheelBonusStep)
        {
            case WheelBonusStep.Start:
                WheelStart();
                break;
            case WheelBonusStep.SpeedUp:
                WheelSpeedUp();
                break;
            case WheelBonusStep.Loop:
                WheelLoop();
                break;
            case WheelBonusStep.WaitToEnd:
                WheelWaitToEnd();
                break;
            case WheelBonusStep.End:
                WheelEnd();
                break;
        }
    }

    public void WheelStart()
    {
        TurnAndCount(vecWheelStart[iCurrentCount]);
        if (++iCurrentCount < vecWheelStart.Count)
        {
            return;
        }

        iCurrentCount = 0;
        fUseEulerAngles = fSpeedUp == 0 ? fWheelLoop : vecWheelStart[^1];
        wheelBonusStep = fSpeedUp == 0 ? WheelBonusStep.Loop : WheelBonusStep.SpeedUp;
    }

    public void WheelSpeedUp()
    {
        fUseEulerAngles = Math.Min(fWheelLoop, fUseEulerAngles + fSpeedUp);
        TurnAndCount(fUseEulerAngles);
        if (fUseEulerAngles == fWheelLoop)
        {
            wheelBonusStep = WheelBonusStep.Loop;
        }
    }

    public void WheelLoop() => TurnAndCount(fWheelLoop);

    public void WheelWaitToEnd()
    {
        if (fWaitToEnd < fWaitSpeedDown)
        {
            fUseEulerAngles -= fSpeedDown;
        }

        if (fUseEulerAngles <= 0)
        {
            World.Log.Info("設定值錯誤，角度小於等於0，將直接設定角度為 0.1，若不希望此時角度為 0.1，請修改設定值", this);
            fUseEulerAngles = Crawl;
        }

        fWaitToEnd -= fUseEulerAngles;
        if (fWaitToEnd < 0)
        {
            fUseEulerAngles += fWaitToEnd;
        }

        Turn(fUseEulerAngles);
        if (fWaitToEnd <= 0)
        {
            wheelBonusStep = WheelBonusStep.End;
        }
    }

    public void WheelEnd()
    {
        Turn(vecWheelEnd[iCurrentCount]);
        if (++iCurrentCount < vecWheelEnd.Count)
        {
            return;
        }

        // Before the callback, which may start the wheel anew.
        wheelBonusStep = WheelBonusStep.None;
        actWheelFinishCB?.Invoke();
    }

    /// <summary>Counts a full turn.</summary>
    public void CheckAngles_Z()
    {
        if (Math.Abs(fAddZ) >= FullTurn)
        {
            fAddZ -= Math.Sign(fAddZ) * FullTurn;
            iWheelNowRound++;
        }
    }

    protected override void OnCreated()
    {
        if (vecWheelStart.Count == 0)
        {
            vecWheelStart.Add(0);
        }

        if (vecWheelEnd.Count == 0)
        {
            vecWheelEnd.Add(0);
        }

        SetTotalEnd();
    }

    private void TurnAndCount(float degrees)
    {
        fAddZ += Way * degrees;
        CheckAngles_Z();
        Turn(degrees);
    }

    private void Turn(float degrees)
    {
        v3Temp.Z = wheelTransform.Angle + Way * degrees;
        wheelTransform.Angle = v3Temp.Z;
    }
}
