/*
 * Eases three numbers over one shared time, each along its own curve.
 */
using System.Numerics;

namespace Kavora.Client;

public class EasingVector3 : EasingBase
{
    public Vector3 v3Start;
    public Vector3 v3End;
    public EaseType XType;
    public EaseType YType;
    public EaseType ZType;

    private EaseFunction _xFunc = EaseCurves.Get(EaseType.Linear);
    private EaseFunction _yFunc = EaseCurves.Get(EaseType.Linear);
    private EaseFunction _zFunc = EaseCurves.Get(EaseType.Linear);

    public override void SetInit()
    {
        // Changing a type during a run has no effect until SetInit runs again.
        _xFunc = EaseCurves.Get(XType);
        _yFunc = EaseCurves.Get(YType);
        _zFunc = EaseCurves.Get(ZType);
        base.SetInit();
    }

    public void SetInformation(float time, Vector3 start, Vector3 end, EaseType x, EaseType y, EaseType z)
    {
        fTotalTime = time;
        v3Start = start;
        v3End = end;
        XType = x;
        YType = y;
        ZType = z;
        SetInit();
    }

    public Vector3 Vector3Update()
    {
        // One step serves all three axes. With a time of 2 seconds, .5 seconds in, t is .25, and a
        // linear x from 0 to 10 stands at 2.5.
        float t = Advance();
        return new Vector3(_xFunc(v3Start.X, v3End.X, t), _yFunc(v3Start.Y, v3End.Y, t), _zFunc(v3Start.Z, v3End.Z, t));
    }
}
