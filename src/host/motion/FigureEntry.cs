namespace Kavora.Host;

/// <summary>One playing of a figure's clip.</summary>
public sealed class FigureEntry(Clip clip, bool loops, float delay)
{
    public Clip Clip { get; } = clip;

    public string Name => Clip.Name;

    public bool Loops { get; set; } = loops;

    /// <summary>Seconds after the entry before it at which a queued one takes over; 0 waits for its end.</summary>
    public float Delay { get; set; } = delay;

    public float TimeScale { get; set; } = 1;

    /// <summary>How far the clip has come; below zero the entry waits in its first pose.</summary>
    public float Time { get; set; }

    public float EndTime => Clip.Seconds;

    public bool IsOver => !Loops && Time >= Clip.Seconds;

    /// <summary>Raised at the end of each pass through the clip.</summary>
    public event Action<FigureEntry>? Complete;

    /// <summary>Another entry took over, or all were cleared.</summary>
    public event Action<FigureEntry>? End;

    public event Action<FigureEntry, string>? Event;

    internal void TellComplete() => Complete?.Invoke(this);

    internal void TellEnd() => End?.Invoke(this);

    internal void TellEvent(string name) => Event?.Invoke(this, name);
}
