/*
 * Maps a share of time to a share of the way for tweens and key points. The curves start at 0 and
 * end at 1, though the Back and Elastic ones leave that range in between.
 */
namespace Kavora.Host;

/// <summary>
/// Out is the zero value, so a tween given no ease runs with it; At serves it through its default
/// arm.
/// </summary>
public enum Ease : byte
{
    Out,
    Linear,
    In,
    InOut,
    OutBack,
    InBack,
    OutCubic,
    InCubic,
    InOutSine,
    OutBounce,
    OutElastic,
}

public static class Easing
{
    private const float Overshoot = 1.70158f;

    /// <summary>How far a motion is at a part of its time, both from 0 to 1.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.In => t * t,
        Ease.InOut => t * t * (3 - 2 * t),
        Ease.OutBack => 1 + (Overshoot + 1) * Cube(t - 1) + Overshoot * (t - 1) * (t - 1),
        Ease.InBack => (Overshoot + 1) * Cube(t) - Overshoot * t * t,
        Ease.OutCubic => 1 + Cube(t - 1),
        Ease.InCubic => Cube(t),
        Ease.InOutSine => .5f - .5f * MathF.Cos(t * MathF.PI),
        Ease.OutBounce => Bounce(t),
        Ease.OutElastic => t is <= 0 or >= 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * (2 * MathF.PI / 3)) + 1,
        _ => 1 - (1 - t) * (1 - t),
    };

    private static float Cube(float t) => t * t * t;

    /// <summary>
    /// Four parabolas, each shifted to its own middle before squaring. For t = 0.5 the second
    /// applies: t becomes about -0.045, giving 0.0156 + 0.75 = 0.766.
    /// </summary>
    private static float Bounce(float t)
    {
        const float N = 7.5625f;
        const float D = 2.75f;
        return t switch
        {
            < 1 / D => N * t * t,
            < 2 / D => N * (t -= 1.5f / D) * t + .75f,
            < 2.5f / D => N * (t -= 2.25f / D) * t + .9375f,
            _ => N * (t -= 2.625f / D) * t + .984375f,
        };
    }
}
