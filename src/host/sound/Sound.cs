namespace Kavora.Host;

/// <summary>A sound by name. Its length is a baked number; its samples are read when it is first heard.</summary>
public sealed class Sound(string name, float seconds, bool loops, Func<Stream> open)
{
    public string Name { get; } = name;

    public float Seconds { get; } = seconds;

    /// <summary>Whether the piece is made to run round and round.</summary>
    public bool Loops { get; } = loops;

    /// <summary>Host time at which the sound last began to be heard.</summary>
    internal double HeardAt { get; set; } = double.NegativeInfinity;

    /// <summary>Ogg Vorbis, 44.1 kHz, stereo.</summary>
    public Stream Open() => open();
}
