/*
 * Eases one number from fStart to fEnd.
 */
namespace Kavora.Client;

public class EasingFloat : EasingBase
{
    public float fStart;
    public float fEnd;
    public EaseType EasingType;

    private EaseFunction _easingFunc = EaseCurves.Get(EaseType.Linear);

    public override void SetInit()
    {
        // The curve is fetched here, so a change of EasingType counts only after the next SetInit.
        _easingFunc = EaseCurves.Get(EasingType);
        base.SetInit();
    }

    public void SetInformation(float time, float start, float end, EaseType ease = EaseType.Linear)
    {
        fTotalTime = time;
        fStart = start;
        fEnd = end;
        EasingType = ease;
        SetInit();
    }

    /// <summary>
    /// Not a mere read: each call moves the time one frame on.
    /// </summary>
    public float FloatUpdate() => _easingFunc(fStart, fEnd, Advance());
}
