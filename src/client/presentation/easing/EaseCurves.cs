/*
 * Turns an EaseType into a function that blends two numbers. The curves are written as parts from
 * 0 to 1, and Of stretches such a part between start and end. Family and InOut derive the out and
 * in-out forms from the in form, so a curve needs only one formula.
 */
namespace Kavora.Client;

/// <summary>From a start to an end; t runs from 0 to 1.</summary>
public delegate float EaseFunction(float start, float end, float t);

/// <summary>The function behind each <see cref="EaseType"/>.</summary>
public static class EaseCurves
{
    private const float Pi = MathF.PI;
    private const float Overshoot = 1.70158f;
    private const float Period = .3f;

    /// <summary>
    /// The position is the numeric value of the EaseType, so order matters: 0 is linear, 1 the
    /// spring, 2 to 4 the square in, out and in-out. Each Family or Power fills three places.
    /// </summary>
    private static readonly EaseFunction[] Functions =
    [
        Of(t => t),
        Of(Spring),
        .. Power(2),
        .. Power(3),
        .. Power(4),
        .. Power(5),
        Of(t => 1 - MathF.Cos(t * Pi / 2)),
        Of(t => MathF.Sin(t * Pi / 2)),
        Of(t => .5f - .5f * MathF.Cos(t * Pi)),
        .. Family(t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1))),
        .. Family(t => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t))),
        .. Family(t => 1 - Bounce(1 - t)),
        Of(t => Back(t, Overshoot)),
        Of(t => 1 - Back(1 - t, Overshoot)),
        Of(InOut(t => Back(t, Overshoot * 1.525f))),
        Of(ElasticIn),
        Of(t => 1 - ElasticIn(1 - t)),
        Of(InOut(ElasticIn)),
    ];

    /// <summary>
    /// A value outside the table throws.
    /// </summary>
    public static EaseFunction Get(EaseType type) => Functions[(int)type];

    /// <summary>
    /// The part is not clamped, so curves such as Back may leave the range between start and end.
    /// </summary>
    private static EaseFunction Of(Func<float, float> part) => (start, end, t) => start + (end - start) * part(t);

    /// <summary>
    /// For the square, t = .25 gives .5 * .5 / 2 = .125 and t = .75 gives 1 - .125 = .875.
    /// </summary>
    private static Func<float, float> InOut(Func<float, float> ease) => t => t < .5f ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

    /// <summary>In, out and in-out of one curve.</summary>
    private static EaseFunction[] Family(Func<float, float> ease) => [Of(ease), Of(t => 1 - ease(1 - t)), Of(InOut(ease))];

    private static EaseFunction[] Power(int power) => Family(t =>
    {
        float product = t;
        for (int i = 1; i < power; i++)
        {
            product *= t;
        }

        return product;
    });

    private static float Spring(float t)
    {
        // Beyond 1 the power below would have a negative base and give NaN.
        t = Math.Clamp(t, 0, 1);
        return (MathF.Sin(t * Pi * (.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t) * (1 + 1.2f * (1 - t));
    }

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    /// <summary>
    /// The ends are returned as they are, because the formula gives about -.0005 at 0.
    /// </summary>
    private static float ElasticIn(float t) =>
        t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - Period / 4) * 2 * Pi / Period);

    private static float Bounce(float t)
    {
        const float Strength = 7.5625f;
        const float Width = 2.75f;
        // Each arm shifts t before squaring it: t = .5 falls in the second, becomes about -.045
        // and gives .0156 + .75 = .7656.
        return t switch
        {
            < 1 / Width => Strength * t * t,
            < 2 / Width => Strength * (t -= 1.5f / Width) * t + .75f,
            < 2.5f / Width => Strength * (t -= 2.25f / Width) * t + .9375f,
            _ => Strength * (t -= 2.625f / Width) * t + .984375f,
        };
    }
}
