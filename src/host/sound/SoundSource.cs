/*
 * Keeps a clock of its own from World.RealTime beside the platform's voice, and IsPlaying and Time
 * read only that clock. Unless the start is an echo of a sound still playing here, Play sets the
 * current voice ringing or stops everything, then begins anew. Stop ends the current voice and the
 * ringing ones together, and disabling the component does the same. HeardAt lives on the clip, so
 * sources that share a clip also count as echoes of each other; such a start runs on the clock
 * without a voice.
 */
namespace Kavora.Host;

/// <summary>Plays one sound at a time. Playing is counted in host time, the same with and without a device.</summary>
public sealed class SoundSource : Component
{
    private const int None = -1;

    /// <summary>Starts of one sound that lie closer together are heard as one; later ones leave the sound before them ringing.</summary>
    private const float Apart = .08f;

    /// <summary>Earlier starts that ring out under the last one, each at the volume that it had.</summary>
    private readonly List<(int Voice, float Volume)> _ringing = [];

    private int _voice = None;
    private float _volume = 1;
    private bool _mute;
    private double _startedAt;
    private double _pausedAt;
    /// <summary>
    /// Stays true after a sound has run out; IsOver tells that apart until Play or Stop clears it.
    /// </summary>
    private bool _running;

    public SoundSource(Node node, Sound? clip = null, bool playsAtOnce = false)
        : base(node)
    {
        Clip = clip;
        PlaysAtOnce = playsAtOnce;
        Loop = clip?.Loops ?? false;
    }

    public Sound? Clip { get; set; }

    public bool Loop { get; set; }

    public bool PlaysAtOnce { get; set; }

    public bool IsPaused { get; private set; }

    /// <summary>False while it is paused.</summary>
    public bool IsPlaying => _running && !IsPaused && !IsOver;

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            SetGain();
        }
    }

    public bool Mute
    {
        get => _mute;
        set
        {
            _mute = value;
            SetGain();
            _ringing.ForEach(one => World.Platform.Voices?.SetGain(one.Voice, value ? 0 : one.Volume));
        }
    }

    /// <summary>Seconds into the sound.</summary>
    public float Time => !_running || Clip is null ? 0 : (float)(((IsPaused ? _pausedAt : World.RealTime) - _startedAt) % Clip.Seconds);

    private bool IsOver => !Loop && Clip is not null && (IsPaused ? _pausedAt : World.RealTime) - _startedAt >= Clip.Seconds;

    public void Play()
    {
        // After a start heard at 10.00, one at 10.05 is an echo, as .05 is less than .08; one at
        // 10.10 is not.
        bool isEcho = !Loop && Clip is { } clip && World.RealTime - clip.HeardAt < Apart;
        if (IsPlaying && !Loop)
        {
            if (isEcho)
            {
                return;
            }

            if (_voice != None)
            {
                _ringing.Add((_voice, _volume));
            }

            (_voice, _running) = (None, false);
        }
        else
        {
            // A loop, a paused sound or one that has run out does not ring on: its voice stops,
            // and earlier ringing ones with it.
            Stop();
        }

        if (Clip is null || !IsOn)
        {
            return;
        }

        _running = true;
        _startedAt = World.RealTime;
        if (isEcho)
        {
            return;
        }

        // A start at no volume leaves no mark, or it would silence an audible start of the same
        // clip just after it.
        if (_volume > 0 && !_mute)
        {
            Clip.HeardAt = _startedAt;
        }

        World.Sounds.Started++;
        // Without voices this gives None, and later calls skip the voice while the clock runs on.
        // A muted start still takes a voice, at gain 0, so that unmuting can bring it in midway.
        _voice = World.Platform.Voices?.Start(Clip, _mute ? 0 : _volume, Loop, 0) ?? None;
    }

    public void Stop()
    {
        if (_voice != None)
        {
            World.Platform.Voices?.Stop(_voice);
            // When the clip's last heard start was this one, its mark is cleared, so that a start
            // soon after the stop is not taken for an echo.
            if (Clip?.HeardAt == _startedAt)
            {
                Clip.HeardAt = double.NegativeInfinity;
            }
        }

        _ringing.ForEach(one => World.Platform.Voices?.Stop(one.Voice));
        _ringing.Clear();
        _voice = None;
        _running = IsPaused = false;
    }

    /// <summary>Pauses the sound, which keeps its place.</summary>
    public void Pause()
    {
        if (!_running || IsPaused)
        {
            return;
        }

        IsPaused = true;
        _pausedAt = World.RealTime;
        SetPaused(true);
    }

    public void UnPause()
    {
        if (!IsPaused)
        {
            return;
        }

        IsPaused = false;
        // A sound started at 10, paused at 11 and resumed at 15 now counts from 14, so it goes on
        // at second 1.
        _startedAt += World.RealTime - _pausedAt;
        SetPaused(false);
    }

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce)
        {
            Play();
        }
    }

    protected internal override void OnDisabled() => Stop();

    private void SetGain()
    {
        if (_voice != None)
        {
            World.Platform.Voices?.SetGain(_voice, _mute ? 0 : _volume);
        }
    }

    private void SetPaused(bool isPaused)
    {
        if (_voice != None)
        {
            World.Platform.Voices?.SetPaused(_voice, isPaused);
        }

        _ringing.ForEach(one => World.Platform.Voices?.SetPaused(one.Voice, isPaused));
    }
}
