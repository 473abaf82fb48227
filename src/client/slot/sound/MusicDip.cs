namespace Kavora.Client;

/// <summary>How music makes room for something else.</summary>
/// <param name="Level">The part of its own volume that is left.</param>
/// <param name="Down">Seconds in which it sinks.</param>
/// <param name="Up">Seconds in which it comes back.</param>
public readonly record struct MusicDip(float Level, float Down = 0, float Up = 0)
{
    /// <summary>The music is gone at once, and back at once.</summary>
    public static MusicDip Silence => new(0);

    /// <summary>The music sinks and rises in the time of a usual fade.</summary>
    public static MusicDip Slowly(float level) => new(level, MachineSounds.FadeTime, MachineSounds.FadeTime);
}
