/*
 * Eases two numbers over one shared time, with a curve for each.
 */
using System.Numerics;

namespace Kavora.Client;

public class EasingVector2 : EasingBase
{
    public Vector2 v2Start;
    public Vector2 v2End;
    public EaseType XType;
    public EaseType YType;

    private EaseFunction _xFunc = EaseCurves.Get(EaseType.Linear);
    private EaseFunction _yFunc = EaseCurves.Get(EaseType.Linear);

    public override void SetInit()
    {
        // Curves are fetched here, so new types count only after the next SetInit.
        _xFunc = EaseCurves.Get(XType);
        _yFunc = EaseCurves.Get(YType);
        base.SetInit();
    }

    public void SetInformation(float time, Vector2 start, Vector2 end, EaseType x, EaseType y)
    {
        fTotalTime = time;
        v2Start = start;
        v2End = end;
        XType = x;
        YType = y;
        // Comes last, since it reads the types just stored and replaces a zero time.
        SetInit();
    }

    public Vector2 Vector2Update()
    {
        // Called once for both axes, because each call moves the time on.
        float t = Advance();
        return new Vector2(_xFunc(v2Start.X, v2End.X, t), _yFunc(v2Start.Y, v2End.Y, t));
    }
}
