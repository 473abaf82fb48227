namespace Kavora.Host;

public enum Moves : byte
{
    X,
    Y,
    Scale,
    ScaleX,
    ScaleY,
    Angle,
    Alpha,
}

public readonly record struct KeyPoint(float At, float Value, Ease Ease = Ease.InOut)
{
    public static implicit operator KeyPoint((float At, float Value) point) => new(point.At, point.Value);

    public static implicit operator KeyPoint((float At, float Value, Ease Ease) point) => new(point.At, point.Value, point.Ease);
}

/// <summary>One value of one child over time, found by its name or by a path "a/b"; an empty name means the object that plays. Values count from rest.</summary>
public sealed record Track(string Child, Moves Moves, params KeyPoint[] Points)
{
    public float At(float time)
    {
        if (time <= Points[0].At)
        {
            return Points[0].Value;
        }

        for (int i = 1; i < Points.Length; i++)
        {
            if (time < Points[i].At)
            {
                var a = Points[i - 1];
                var b = Points[i];
                return a.Value + (b.Value - a.Value) * b.Ease.At((time - a.At) / (b.At - a.At));
            }
        }

        return Points[^1].Value;
    }
}

public readonly record struct ClipEvent(float At, string Name)
{
    /// <summary>Whether the moment lies on the way between two times of a clip that comes round every so many seconds, or never where that is 0.</summary>
    internal bool IsPassed(float from, float to, float round)
    {
        float at = round > 0 && from > At ? At + MathF.Ceiling((from - At) / round) * round : At;
        return at >= from && at < to;
    }
}

/// <summary>A named motion of an object and its children.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops = false, params Track[] Tracks)
{
    public ClipEvent[] Events { get; init; } = [];
}
