/*
 * Eases one number: SetInformation stores a run and restarts it, then each FloatUpdate moves it on
 * by a frame and returns the value.
 */
namespace Kavora.Client;

public class EasingFloat : EasingBase
{
    public float fStart;
    public float fEnd;
    public EaseType EasingType;

    private EaseFunction EasingFunc = EaseCurves.Get(EaseType.Linear);

    public override void SetInit()
    {
        // A changed EasingType counts only from here on.
        EasingFunc = EaseCurves.Get(EasingType);
        base.SetInit();
    }

    public void SetInformation(float time, float start, float end, EaseType ease)
    {
        fTotalTime = time;
        fStart = start;
        fEnd = end;
        EasingType = ease;
        SetInit();
    }

    public float FloatUpdate() => EasingFunc(fStart, fEnd, Advance());
}
