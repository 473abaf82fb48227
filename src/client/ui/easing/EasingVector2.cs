/*
 * Eases a point with a curve of its own for each axis but one shared time. SetInformation restarts
 * the run; Vector2Update is meant for one call a frame.
 */
using System.Numerics;

namespace Kavora.Client;

public class EasingVector2 : EasingBase
{
    public Vector2 v2Start;
    public Vector2 v2End;
    public EaseType XType;
    public EaseType YType;

    private EaseFunction XFunc = EaseCurves.Get(EaseType.Linear);
    private EaseFunction YFunc = EaseCurves.Get(EaseType.Linear);

    public override void SetInit()
    {
        XFunc = EaseCurves.Get(XType);
        YFunc = EaseCurves.Get(YType);
        base.SetInit();
    }

    public void SetInformation(float time, Vector2 start, Vector2 end, EaseType x, EaseType y)
    {
        fTotalTime = time;
        v2Start = start;
        v2End = end;
        XType = x;
        YType = y;
        SetInit();
    }

    public Vector2 Vector2Update()
    {
        // Called once, as each call moves time on, and before the curves are read, because it may
        // run SetInit, which loads them.
        float t = Advance();
        return new Vector2(XFunc(v2Start.X, v2End.X, t), YFunc(v2Start.Y, v2End.Y, t));
    }
}
