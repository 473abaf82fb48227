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

    /// <summary>Below zero it waits in its first pose.</summary>
    public float Time { get; set; }

    public float EndTime => Clip.Seconds;

    public bool IsOver => !Loops && Time >= Clip.Seconds;

    /// <summary>Each pass through the clip.</summary>
    public event Action<FigureEntry>? Complete;

    /// <summary>Another entry took over, or all were cleared.</summary>
    public event Action<FigureEntry>? End;

    public event Action<FigureEntry, string>? Event;

    internal void TellComplete() => Complete?.Invoke(this);

    internal void TellEnd() => End?.Invoke(this);

    internal void TellEvent(string name) => Event?.Invoke(this, name);
}

/// <summary>A few pictures that move together: named clips with a queue.</summary>
public sealed class Figure : Component
{
    private readonly Queue<FigureEntry> _queue = new();
    private readonly ClipPose _pose;
    private ClipSet _clips;

    public Figure(Node node, ClipSet clips, string? start = null, bool loops = true)
        : base(node)
    {
        _clips = clips;
        _pose = new ClipPose(node);
        StartClip = start;
        StartLoops = loops;
    }

    public event Action<FigureEntry>? Started;

    public event Action<FigureEntry>? Interrupted;

    public event Action<FigureEntry>? Completed;

    public event Action<FigureEntry>? Ended;

    public event Action<FigureEntry, string>? Event;

    /// <summary>Swapping them ends what plays.</summary>
    public ClipSet Clips
    {
        get => _clips;
        set
        {
            Clear();
            _clips = value;
        }
    }

    public string? StartClip { get; set; }

    public bool StartLoops { get; set; }

    public float TimeScale { get; set; } = 1;

    public bool Frozen { get; set; }

    public FigureEntry? Current { get; private set; }

    public bool Has(string clip) => _clips.Has(clip);

    public float SecondsOf(string clip) => _clips.Get(clip, this).Seconds;

    /// <summary>Plays at once and drops the queue.</summary>
    public FigureEntry Play(string clip, bool loops = false)
    {
        _queue.Clear();
        var entry = new FigureEntry(_clips.Get(clip, this), loops, 0);
        TakeOver(entry);
        return entry;
    }

    /// <summary>Plays after what runs now.</summary>
    public FigureEntry Queue(string clip, bool loops = false, float delay = 0)
    {
        if (Current is null)
        {
            return Play(clip, loops);
        }

        var entry = new FigureEntry(_clips.Get(clip, this), loops, delay);
        _queue.Enqueue(entry);
        return entry;
    }

    public void Clear()
    {
        _queue.Clear();
        var was = Current;
        Current = null;
        if (was is not null)
        {
            Tell(was);
        }
    }

    /// <summary>Clears and goes back to the form at rest.</summary>
    public void ToRest()
    {
        Clear();
        _pose.Rest();
    }

    protected internal override void OnEnabled()
    {
        if (StartClip is not null && Current is null)
        {
            Play(StartClip, StartLoops);
        }
    }

    protected internal override void OnAnimate()
    {
        if (Current is not { } entry || Frozen)
        {
            return;
        }

        float from = entry.Time;
        entry.Time += World.Delta * TimeScale * entry.TimeScale;
        float length = entry.Clip.Seconds;
        _pose.Put(entry.Clip, entry.Loops ? entry.Time % length : Math.Min(entry.Time, length));
        TellEvents(entry, from);
        if (ReferenceEquals(entry, Current) && (int)(entry.Time / length) > Math.Max(0, (int)(from / length)) && (entry.Loops || from < length))
        {
            entry.TellComplete();
            Completed?.Invoke(entry);
        }

        if (ReferenceEquals(entry, Current) && _queue.TryPeek(out var next) && (next.Delay > 0 ? entry.Time >= next.Delay : entry.Time >= length))
        {
            _queue.Dequeue();
            TakeOver(next);
        }
    }

    private void TellEvents(FigureEntry entry, float from)
    {
        float length = entry.Clip.Seconds;
        foreach (var mark in entry.Clip.Events)
        {
            float at = entry.Loops ? mark.At + MathF.Floor(from / length) * length : mark.At;
            if (at >= from && at < entry.Time)
            {
                entry.TellEvent(mark.Name);
                Event?.Invoke(entry, mark.Name);
            }
        }
    }

    private void TakeOver(FigureEntry entry)
    {
        var before = Current;
        Current = entry;
        _pose.Put(entry.Clip, 0);
        if (before is not null)
        {
            Interrupted?.Invoke(before);
            Tell(before);
        }

        Started?.Invoke(entry);
    }

    private void Tell(FigureEntry entry)
    {
        entry.TellEnd();
        Ended?.Invoke(entry);
    }
}
