namespace Kavora.Client;

/// <summary>A sampled curve; numbers from 4 on stand for custom tables.</summary>
public enum CurveMethod
{
    Linear = 0,
    EaseIn = 1,
    EaseOut = 2,
    EaseInOut = 3,
}
