namespace Kavora.Host;

/// <summary>
/// Plays one named state at a time. States are clips; a parameter can lead from one to the next. Speed 0 freezes, below zero plays back.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, float> _numbers = [];
    private readonly List<(string Parameter, string State)> _ways = [];
    private readonly ClipPose _pose;
    private Clip? _clip;
    private float _time;

    public Animator(Node node, ClipSet clips, string? start = null)
        : base(node)
    {
        Clips = clips;
        Start = start;
        _pose = new ClipPose(node);
    }

    public ClipSet Clips { get; set; }

    /// <summary>Played when the object is shown.</summary>
    public string? Start { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Off stands still and keeps the pose.</summary>
    public bool Plays { get; set; } = true;

    public event Action<string>? Event;

    /// <summary>A state was entered or left.</summary>
    public event Action<string>? Entered;

    public event Action<string>? Left;

    public event Action<string>? Ended;

    public string State => _clip?.Name ?? "";

    public float StateSeconds => _clip?.Seconds ?? 0;

    /// <summary>Passes 1 when the state is over, and goes on growing in loops.</summary>
    public float NormalizedTime => _clip is null ? 1 : _time / _clip.Seconds;

    public bool IsState(string name) => State == name;

    /// <summary>Setting this trigger or switch leads to that state.</summary>
    public Animator On(string parameter, string state)
    {
        _ways.Add((parameter, state));
        return this;
    }

    /// <summary>Without a time a state that already plays goes on; with one it starts there.</summary>
    public void Play(string state, float? normalizedTime = null)
    {
        if (normalizedTime is null && _clip?.Name == state && NormalizedTime < 1)
        {
            return;
        }

        string before = State;
        _clip = Clips.Get(state, this);
        _time = (normalizedTime ?? 0) * _clip.Seconds;
        _pose.Put(_clip, PoseTime());
        if (before.Length > 0 && before != state)
        {
            Left?.Invoke(before);
        }

        Entered?.Invoke(state);
    }

    public void SetTrigger(string name) => Follow(name);

    public void SetBool(string name, bool value)
    {
        bool before = GetBool(name);
        _numbers[name] = value ? 1 : 0;
        if (value != before)
        {
            Follow(value ? name : "!" + name);
        }
    }

    public bool GetBool(string name) => GetFloat(name) != 0;

    public void SetInteger(string name, int value) => _numbers[name] = value;

    public int GetInteger(string name) => (int)GetFloat(name);

    public void SetFloat(string name, float value) => _numbers[name] = value;

    public float GetFloat(string name) => _numbers.GetValueOrDefault(name);

    /// <summary>Puts the pose of the present moment on at once.</summary>
    public void Evaluate()
    {
        if (_clip is not null)
        {
            _pose.Put(_clip, PoseTime());
        }
    }

    public void ToRest()
    {
        _clip = null;
        _pose.Rest();
    }

    protected internal override void OnEnabled()
    {
        if (Start is not null)
        {
            Play(Start, 0);
        }
    }

    protected internal override void OnAnimate()
    {
        if (_clip is not { } clip || !Plays || Speed == 0)
        {
            return;
        }

        bool wasOver = !clip.Loops && (Speed > 0 ? _time >= clip.Seconds : _time <= 0);
        float from = _time;
        _time += World.Delta * Speed;
        if (wasOver)
        {
            return;
        }

        _pose.Put(clip, PoseTime());
        Tell(clip, from, _time);
        if (ReferenceEquals(clip, _clip) && !clip.Loops && (Speed > 0 ? _time >= clip.Seconds : _time <= 0))
        {
            Ended?.Invoke(clip.Name);
        }
    }

    private void Tell(Clip clip, float from, float to)
    {
        foreach (var mark in clip.Events)
        {
            float turn = clip.Loops ? MathF.Floor(from / clip.Seconds) * clip.Seconds : 0;
            float at = mark.At + turn < from ? mark.At + turn + (clip.Loops ? clip.Seconds : 0) : mark.At + turn;
            if (at >= from && at < to)
            {
                Event?.Invoke(mark.Name);
            }
        }
    }

    private float PoseTime() =>
        _clip!.Loops ? (_time % _clip.Seconds + _clip.Seconds) % _clip.Seconds : Math.Clamp(_time, 0, _clip.Seconds);

    private void Follow(string parameter)
    {
        foreach (var (wanted, state) in _ways)
        {
            if (wanted == parameter)
            {
                Play(state, 0);
                return;
            }
        }
    }
}
