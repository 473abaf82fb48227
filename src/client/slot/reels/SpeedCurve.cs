namespace Kavora.Client;

/// <summary>A speed over seconds, straight between its keys and level beyond them.</summary>
public sealed class SpeedCurve(params (float Time, float Value)[] keys)
{
    public static readonly SpeedCurve Flat = new((0, 1), (1, 1));

    /// <summary>Time of the last key.</summary>
    public float End => keys[^1].Time;

    public float At(float time)
    {
        if (time <= keys[0].Time)
        {
            return keys[0].Value;
        }

        for (int i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
            {
                float part = (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time);
                return keys[i - 1].Value + (keys[i].Value - keys[i - 1].Value) * part;
            }
        }

        return keys[^1].Value;
    }
}
