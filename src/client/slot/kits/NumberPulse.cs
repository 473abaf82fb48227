namespace Kavora.Client;

/// <summary>How a number that counts grows and beats, faster and faster, and how it leaps when it stands. All are parts of its own size.</summary>
public readonly record struct NumberPulse(float Least, float Full, float Leap)
{
    /// <summary>Seconds from the leap until the number rests.</summary>
    public const float Settles = .4f;

    private const float Beat = .07f;

    /// <summary>How large the number is while it counts. It beats once a second at first, three times in the end.</summary>
    public float Counting(float time, float seconds)
    {
        float counted = Math.Clamp(time / seconds, 0, 1);
        float beats = time * (1 + counted);
        return Least + (Full - Least) * counted + Beat * MathF.Exp(-6 * (beats - MathF.Floor(beats)));
    }

    /// <param name="time">Since the count has ended.</param>
    public float Standing(float time) => Full + (Leap - Full) * MathF.Pow(1 - Math.Clamp(time / Settles, 0, 1), 3);
}
