namespace Kavora.Host;

/// <summary>A few pictures that move together: named clips on numbered tracks, each with a queue. Where two move the same, the higher wins.</summary>
public sealed class Figure : Component
{
    private readonly List<Lane> _tracks = [];
    private ClipSet _clips;

    public Figure(Node node, ClipSet clips, string? start = null, bool loops = true)
        : base(node)
    {
        _clips = clips;
        StartClip = start;
        StartLoops = loops;
        World.Order.Changed();
    }

    public event Action<FigureEntry>? Started;

    public event Action<FigureEntry>? Interrupted;

    public event Action<FigureEntry>? Completed;

    public event Action<FigureEntry>? Ended;

    /// <summary>The last that is heard of an entry.</summary>
    public event Action<FigureEntry>? Disposed;

    public event Action<FigureEntry, string>? Event;

    /// <summary>The motions that the figure knows. Swapping them ends what plays.</summary>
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

    /// <summary>Multiplies the colours of the figure's parts, which keep their own.</summary>
    public Color Tint { get; set; } = Color.White;

    public Material Material { get; set; } = Material.Plain;

    /// <summary>What plays on track 0.</summary>
    public FigureEntry? Current => CurrentOn(0);

    /// <summary>The figure that this one is a part of.</summary>
    internal Figure? Outer { get; set; }

    public FigureEntry? CurrentOn(int track) => track < _tracks.Count ? _tracks[track].Current : null;

    public float SecondsOf(string clip) => _clips.Get(clip, this).Seconds;

    /// <summary>Plays at once and drops the track's queue.</summary>
    public FigureEntry Play(string clip, bool loops = false, int track = 0)
    {
        while (_tracks.Count <= track)
        {
            _tracks.Add(new Lane(new ClipPose(Node)));
        }

        _tracks[track].Queue.Clear();
        var entry = new FigureEntry(_clips.Get(clip, this), loops, 0);
        TakeOver(_tracks[track], entry);
        return entry;
    }

    /// <summary>Plays after what runs on the track now.</summary>
    public FigureEntry Queue(string clip, bool loops = false, float delay = 0, int track = 0)
    {
        if (CurrentOn(track) is null)
        {
            return Play(clip, loops, track);
        }

        var entry = new FigureEntry(_clips.Get(clip, this), loops, delay);
        _tracks[track].Queue.Enqueue(entry);
        return entry;
    }

    /// <summary>Ends what plays on all tracks; the pose stays.</summary>
    public void Clear()
    {
        for (int track = 0; track < _tracks.Count; track++)
        {
            ClearTrack(track);
        }
    }

    public void ClearTrack(int track)
    {
        if (CurrentOn(track) is { } was)
        {
            _tracks[track].Queue.Clear();
            _tracks[track].Current = null;
            TellEnd(was);
        }
    }

    /// <summary>Clears and goes back to the form at rest.</summary>
    public void ToRest()
    {
        Clear();
        _tracks.ForEach(static track => track.Pose.Rest());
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
        for (int track = 0; track < _tracks.Count && !Frozen; track++)
        {
            Advance(_tracks[track]);
        }
    }

    private void Advance(Lane track)
    {
        if (track.Current is not { } entry)
        {
            return;
        }

        float from = entry.Time;
        entry.Time += World.Delta * TimeScale * entry.TimeScale;
        float length = entry.Clip.Seconds;
        track.Put();
        foreach (var mark in entry.Clip.Events)
        {
            if (mark.IsPassed(from, entry.Time, entry.Loops ? length : 0))
            {
                entry.TellEvent(mark.Name);
                Event?.Invoke(entry, mark.Name);
            }
        }

        if (ReferenceEquals(entry, track.Current) && (int)(entry.Time / length) > Math.Max(0, (int)(from / length)) && (entry.Loops || from < length))
        {
            entry.TellComplete();
            Completed?.Invoke(entry);
        }

        if (ReferenceEquals(entry, track.Current) && track.Queue.TryPeek(out var next) && entry.Time >= (next.Delay > 0 ? next.Delay : length))
        {
            TakeOver(track, track.Queue.Dequeue());
        }
    }

    private void TakeOver(Lane track, FigureEntry entry)
    {
        var before = track.Current;
        track.Current = entry;
        World.Stir(entry.Loops ? null : Node);

        // The old clip leaves its parts at rest, also those that another track moves.
        track.Put();
        _tracks.ForEach(static each => each.Put());
        if (before is not null)
        {
            Interrupted?.Invoke(before);
            TellEnd(before);
        }

        Started?.Invoke(entry);
    }

    private void TellEnd(FigureEntry entry)
    {
        entry.TellEnd();
        Ended?.Invoke(entry);
        Disposed?.Invoke(entry);
    }

    private sealed class Lane(ClipPose pose)
    {
        public ClipPose Pose { get; } = pose;

        public Queue<FigureEntry> Queue { get; } = new();

        public FigureEntry? Current { get; set; }

        public void Put()
        {
            if (Current is { Clip: var clip } entry)
            {
                Pose.Put(clip, entry.Loops ? entry.Time % clip.Seconds : Math.Min(entry.Time, clip.Seconds));
            }
        }
    }
}
