/*
 * Turns one wheel to a given slice and plays what follows. Spin tweens the slice group and ends in
 * Stop, which lights the result and then calls back, at once or after the key has flown to the
 * next wheel. Init has to run before a new game, since it sets the angle to 0 and clears the
 * lights. Upgrade colours the second pointer, and Stop reads that state to choose one light or
 * two. All timed waits go through Timed and share m_EasingTimer.
 */
namespace Kavora.Client;

/// <summary>One of the three wheels: it turns until a given slice stands below the first pointer, and may send a key to the next wheel.</summary>
public sealed partial class TrinomenRoulette
{
    public int m_SliceCount;
    public int m_RotateCount = 6;
    public float m_RotateTime = 6;
    public float ONE_TURN_DEGREE = 360;
    public Node m_SliceGroup;
    public Btn_RouletteSpin m_BtnSpin;
    public Node m_WinFrameFX_1;
    public Node m_WinFrameFX_2;
    public Node m_PointerBlinkFX;
    public TrinomenPointer m_Pointer_1;

    /// <summary>The second pointer, one slice back; it counts in the premium game.</summary>
    public TrinomenPointer m_Pointer_2;
    public EasingTimer m_EasingTimer;
    public SoundSys_Trinomen m_SoundSys_Trinomen;
    public float m_FlyingSecond = 1;

    /// <summary>A short swing into motion, then slower and slower.</summary>
    public Func<float, float> m_AnimationCurve = static t => t < .08f ? t * t * 9 : 1 - .9424f * MathF.Pow((1 - t) / .92f, 2.6f);

    public void Init(bool bIsPurchase)
    {
        m_Pointer_1.SetColored();
        // After a purchase the second pointer is left as it is, so a colour given by Upgrade
        // survives the reset.
        if (!bIsPurchase)
        {
            m_Pointer_2.SetGrey();
        }

        m_WinFrameFX_1.Active = m_WinFrameFX_2.Active = m_PointerBlinkFX.Active = false;
        _lights[0].Active = _lights[1].Active = false;
        // Spin registers its tween under m_SliceGroup, so this stops a turn under way, which would
        // otherwise overwrite the angle set next.
        World.Tweens.Kill(m_SliceGroup);
        m_SliceGroup.Angle = 0;
    }

    public void Spin(int hitCellIndex, Action? OnComplete, bool hasKey)
    {
        float angle = m_SliceGroup.Angle;
        // The target is absolute, not added to the present angle. With 12 slices and index 3 it is
        // 30 * 3 - 360 * 6 = -2070, which looks like 90 degrees after 5.75 turns from 0. From an
        // angle left by an earlier spin the way would be much shorter, so the full turns depend on
        // Init's reset.
        float target = ONE_TURN_DEGREE / m_SliceCount * hitCellIndex - ONE_TURN_DEGREE * m_RotateCount;
        World.Tweens.To(() => angle, value => m_SliceGroup.Angle = angle = value, target, m_RotateTime, m_SliceGroup)
            .Curved(m_AnimationCurve)
            .OnComplete(() => Stop(OnComplete, hasKey));
    }

    public void Unlock() => m_BtnSpin.Unlock();

    public void Lock() => m_BtnSpin.Lock();

    public void DisableBtnSpin() => m_BtnSpin.BtnSetInteractable(false);

    public void Upgrade()
    {
        m_Pointer_2.SetColored();
        m_PointerBlinkFX.Active = true;
        Run(WaitPointerBlinkParticleFinished());
    }

    public IEnumerator<Wait> WaitPointerBlinkParticleFinished()
    {
        yield return Wait.For(Timed(2));
        m_PointerBlinkFX.Active = false;
    }

    /// <summary>
    /// With m_FlyingSecond at 1, the callback comes 1 + 1.2 + 1 = 3.2 seconds after the wheel has
    /// stopped.
    /// </summary>
    public IEnumerator<Wait> WaitForShootKey(Action? OnComplete)
    {
        yield return Wait.For(Timed(1));
        m_BtnSpin.ShootKey();
        yield return Wait.For(Timed(1.2f));
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_LightPoint);
        yield return Wait.For(Timed(m_FlyingSecond));
        OnComplete?.Invoke();
    }

    private void Stop(Action? then, bool hasKey)
    {
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_Wining);
        m_WinFrameFX_1.Active = true;
        m_WinFrameFX_2.Active = m_Pointer_2.IsUpgraded;
        // Index 0 holds the light for one pointer, index 1 the one for both, so an upgraded wheel
        // leaves two slices bright.
        _lights[m_Pointer_2.IsUpgraded ? 1 : 0].Active = true;
        if (!hasKey)
        {
            then?.Invoke();
            return;
        }

        Run(WaitForShootKey(() =>
        {
            m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_UnLock);
            then?.Invoke();
        }));
    }

    private IEnumerator<Wait> Timed(float seconds)
    {
        // As an iterator, this sets the timer only when the wait begins, not when Timed is called.
        // There is one timer per wheel, so waits must follow one another: a second one would reset
        // the time the first is waiting for.
        m_EasingTimer.SetInformation(seconds);
        yield return Wait.Until(() => m_EasingTimer.bIsFinish);
    }
}
