/*
 * Keeps easing curves as tables of 60 samples and finds them by CurveMethod, with room for custom
 * tables. The arrays are shared, so writing into one changes the curve for every user.
 */
namespace Kavora.Client;

/// <summary>Sampled curves from 0 to 1.</summary>
public static class CurveValue
{
    private const int Samples = 60;

    public static readonly float[] LinearValue = Sample(static t => t);
    public static readonly float[] EaseInValue = Sample(static t => t * t);
    public static readonly float[] EaseOutValue = Sample(static t => 1 - (1 - t) * (1 - t));
    public static readonly float[] EaseInOutValue = Sample(static t => t * t * (3 - 2 * t));
    public static readonly List<float[]> CustomValues = [];

    public static float[] GetValue(CurveMethod valueType)
    {
        ArgumentOutOfRangeException.ThrowIfNegative((int)valueType, nameof(valueType));
        // With four named curves, value 4 is custom table 0 and 5 is table 1. A number past the
        // last table gives an empty array, and a negative one has thrown above.
        int custom = (int)valueType - GetEnumCount<CurveMethod>();
        return valueType switch
        {
            CurveMethod.Linear => LinearValue,
            CurveMethod.EaseIn => EaseInValue,
            CurveMethod.EaseOut => EaseOutValue,
            CurveMethod.EaseInOut => EaseInOutValue,
            _ => custom < CustomValues.Count ? CustomValues[custom] : [],
        };
    }

    public static int GetEnumCount<T>() =>
        typeof(T).IsEnum ? Enum.GetNames(typeof(T)).Length : throw new ArgumentException("丟入Type必須為列舉Type");

    private static float[] Sample(Func<float, float> curve) =>
        [.. Enumerable.Range(0, Samples).Select(i => curve(i / (float)(Samples - 1)))];
}
