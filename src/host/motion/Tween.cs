using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// A value on its way. The start is read when it first moves, after its delay. Calls on a tween that is over do nothing.
/// </summary>
public sealed class Tween
{
    private readonly Func<Vector4> _get;
    private readonly Action<Vector4> _set;
    private readonly Vector4 _end;
    private Vector4 _start;
    private Vector4 _goal;
    private float _time;
    private float _delay;
    private int _loops = 1;
    private bool _backAndForth;
    private bool _relative;
    private bool _begun;
    private Func<float, float>? _curve;
    private Ease _ease;
    private Action? _onComplete;

    internal Tween(object target, Func<Vector4> get, Action<Vector4> set, Vector4 end, float seconds)
    {
        Target = target;
        _get = get;
        _set = set;
        _end = end;
        Length = seconds;
    }

    public object Target { get; private set; }

    /// <summary>The object that the target is or belongs to; it lives by its clock.</summary>
    internal Node? Node => Target as Node ?? (Target as Component)?.Node;

    /// <summary>Seconds of one loop.</summary>
    internal float Length { get; set; }

    /// <summary>A sequence moves this tween.</summary>
    internal bool IsPart { get; set; }

    /// <summary>The tween was neither completed nor killed.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying => IsActive && !IsPaused;

    public bool IsPaused { get; private set; }

    public bool IsComplete { get; private set; }

    /// <summary>Seconds with the delay and all loops; endless ones give infinity.</summary>
    public float FullSeconds => _delay + Seconds;

    /// <summary>Seconds with all loops, without the delay.</summary>
    public float Seconds => _loops < 0 ? float.PositiveInfinity : Length * _loops;

    public Tween Eased(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween Curved(Func<float, float> curve)
    {
        _curve = curve;
        return this;
    }

    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>The end counts from the start.</summary>
    public Tween Relative()
    {
        _relative = true;
        return this;
    }

    /// <summary>Runs the tween so many times; below zero it runs for ever.</summary>
    public Tween Loops(int count, bool backAndForth = false)
    {
        _loops = count;
        _backAndForth = backAndForth;
        return this;
    }

    /// <summary>Replaces the callback that was set before.</summary>
    public Tween OnComplete(Action? action)
    {
        _onComplete = action;
        return this;
    }

    /// <summary>The tween goes with this object.</summary>
    public Tween For(object target)
    {
        Target = target;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Ends without completing.</summary>
    public void Kill() => IsActive = false;

    /// <summary>Jumps to the end and completes.</summary>
    public void Complete()
    {
        if (!IsActive)
        {
            return;
        }

        Begin();
        _set(_backAndForth && _loops % 2 == 0 ? _start : _goal);
        Finish();
    }

    internal void Move(float seconds)
    {
        if (Target is Node { Destroyed: true } or Component { Destroyed: true })
        {
            IsActive = false;
        }

        if (IsPlaying)
        {
            MoveTo(_time + seconds);
        }
    }

    internal void MoveTo(float time)
    {
        _time = time;
        float at = time - _delay;
        if (at < -1e-6f)
        {
            return;
        }

        Begin();
        float turns = Length <= 0 ? Math.Abs(_loops) : Math.Max(0, at) / Length;
        bool over = _loops >= 0 && turns >= _loops - 1e-5f;
        int turn = over ? _loops - 1 : (int)turns;
        float part = over ? 1 : turns - turn;
        if (_backAndForth && turn % 2 == 1)
        {
            part = 1 - part;
        }

        _set(Vector4.Lerp(_start, _goal, _curve?.Invoke(part) ?? _ease.At(part)));
        if (over && IsActive)
        {
            Finish();
        }
    }

    private void Begin()
    {
        if (_begun)
        {
            return;
        }

        _begun = true;
        _start = _get();
        _goal = _relative ? _start + _end : _end;
    }

    private void Finish()
    {
        IsActive = false;
        IsComplete = true;
        _onComplete?.Invoke();
    }
}
