namespace Kavora.Host;

/// <summary>
/// Plays one named state at a time on each layer; where two move the same, the higher wins. States are clips; a parameter can lead from
/// one to the next on layer 0. Speed 0 freezes, below zero plays back.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, float> _numbers = [];
    private readonly List<(string Parameter, string State)> _ways = [];
    private readonly List<Layer> _layers;

    public Animator(Node node, ClipSet clips, string? start = null)
        : base(node)
    {
        Clips = clips;
        Start = start;
        _layers = [new Layer(new ClipPose(node))];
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

    public string State => StateOn(0);

    public float StateSeconds => _layers[0].Clip?.Seconds ?? 0;

    /// <summary>Passes 1 when the state is over, and goes on growing in loops.</summary>
    public float NormalizedTime => _layers[0].NormalizedTime;

    public string StateOn(int layer) => layer < _layers.Count ? _layers[layer].Clip?.Name ?? "" : "";

    public bool IsState(string name) => State == name;

    /// <summary>Setting this trigger or switch leads to that state.</summary>
    public Animator On(string parameter, string state)
    {
        _ways.Add((parameter, state));
        return this;
    }

    /// <summary>Without a time a state that already plays goes on; with one it starts there.</summary>
    public void Play(string state, float? normalizedTime = null, int layer = 0)
    {
        while (_layers.Count <= layer)
        {
            _layers.Add(new Layer(new ClipPose(Node)));
        }

        var on = _layers[layer];
        string before = StateOn(layer);
        if (normalizedTime is null && before == state && on.NormalizedTime < 1)
        {
            return;
        }

        on.Clip = Clips.Get(state, this);
        on.Time = (normalizedTime ?? 0) * on.Clip.Seconds;
        World.Stir(on.Clip.Loops ? null : Node);

        // The old state leaves its parts at rest, also those that another layer moves.
        on.Put();
        Evaluate();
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
    public void Evaluate() => _layers.ForEach(static layer => layer.Put());

    public void ToRest()
    {
        foreach (var layer in _layers)
        {
            layer.Clip = null;
            layer.Pose.Rest();
        }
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
        for (int layer = 0; layer < _layers.Count && Plays && Speed != 0; layer++)
        {
            Advance(_layers[layer]);
        }
    }

    private void Advance(Layer layer)
    {
        if (layer.Clip is not { } clip)
        {
            return;
        }

        bool wasOver = IsOver(clip, layer.Time);
        float from = layer.Time;
        float to = layer.Time += World.Delta * Speed;

        // An upper layer holds its last pose against those below it.
        if (!wasOver || layer != _layers[0])
        {
            layer.Put();
        }

        if (wasOver)
        {
            return;
        }

        foreach (var mark in clip.Events)
        {
            if (mark.IsPassed(from, to, clip.Loops ? clip.Seconds : 0))
            {
                Event?.Invoke(mark.Name);
            }
        }

        if (ReferenceEquals(clip, layer.Clip) && IsOver(clip, layer.Time))
        {
            Ended?.Invoke(clip.Name);
        }
    }

    private bool IsOver(Clip clip, float time) => !clip.Loops && (Speed > 0 ? time >= clip.Seconds : time <= 0);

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

    private sealed class Layer(ClipPose pose)
    {
        public ClipPose Pose { get; } = pose;

        public Clip? Clip { get; set; }

        public float Time { get; set; }

        public float NormalizedTime => Clip is null ? 1 : Time / Clip.Seconds;

        public void Put()
        {
            if (Clip is { Seconds: var length } clip)
            {
                Pose.Put(clip, clip.Loops ? (Time % length + length) % length : Math.Clamp(Time, 0, length));
            }
        }
    }
}
