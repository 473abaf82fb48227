/*
 * Runs the list of sounds from one worker thread. Callers change the list or a voice under _lock;
 * Start, Stop, StopAll and Dispose then wake the worker through _news. Supply opens the device,
 * then repeats a round: SupplyAll fills and begins the voices, FadeLeaving fades the stopped ones,
 * and the thread sleeps. A voice enters _voices in Start, moves to _leaving when it is stopped,
 * and is disposed of by the worker alone, so it cannot vanish while the worker fills it.
 */
using Kavora.Host;
using SDL;
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>All running sounds on the default device. A worker decodes and supplies them; without a device everything is silent.</summary>
public sealed unsafe class Voices : IVoices, IDisposable
{
    private const int None = -1;
    private static readonly TimeSpan Round = TimeSpan.FromMilliseconds(100);
    private static readonly TimeSpan FadeRound = TimeSpan.FromMilliseconds(10);
    private static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(1);

    private readonly Log _log;
    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];

    /// <summary>Sounds that were stopped, and are heard for some more milliseconds.</summary>
    private readonly List<Voice> _leaving = [];
    private readonly SampleCache _cache = new();
    /// <summary>
    /// One buffer for all voices: the worker lends it to each Fill in turn, so it needs no lock.
    /// </summary>
    private readonly float[] _room = new float[16 * 1024];
    /// <summary>
    /// A Set that comes while the worker is busy is kept, and its next wait ends at once.
    /// </summary>
    private readonly AutoResetEvent _news = new(false);
    private readonly Thread _worker;
    private SDL_AudioDeviceID _device;
    private volatile bool _ends;
    private bool _devicePaused;
    private int _lastId;

    public Voices(Log log)
    {
        _log = log;
        // A background thread, so a worker stuck in the sound server does not keep the process
        // alive.
        _worker = new Thread(Supply) { Name = "sound", IsBackground = true };
        _worker.Start();
    }

    /// <summary>Silence while the window is out of sight; every sound keeps its place.</summary>
    public bool DevicePaused
    {
        get => _devicePaused;
        set
        {
            // Without an open device the value is dropped, and the getter keeps its old one.
            if (_devicePaused == value || _device == 0)
            {
                return;
            }

            _devicePaused = value;
            if (value)
            {
                SDL_PauseAudioDevice(_device);
            }
            else
            {
                SDL_ResumeAudioDevice(_device);
            }
        }
    }

    /// <summary>
    /// Gives an id that counts up from 1, or None when the sound is refused. A looped sound may
    /// join before the device is open; the worker begins it later.
    /// </summary>
    public int Start(Sound sound, float gain, bool loop, float fromSeconds)
    {
        // What waits for the device would be heard late: only music may.
        if (_ends || (_device == 0 && !loop))
        {
            return None;
        }

        var voice = new Voice(++_lastId, sound, loop, fromSeconds);
        voice.SetGain(gain);
        lock (_lock)
        {
            _voices.Add(voice);
        }

        _news.Set();
        return voice.Id;
    }

    public void SetGain(int voice, float gain)
    {
        lock (_lock)
        {
            Find(voice)?.SetGain(gain);
        }
    }

    public void SetPaused(int voice, bool paused)
    {
        lock (_lock)
        {
            Find(voice)?.SetPaused(_device, paused);
        }
    }

    public void Stop(int voice)
    {
        // An id that is unknown, over or already stopped finds nothing, and the call has no
        // effect.
        lock (_lock)
        {
            if (Find(voice) is { } found)
            {
                Leave(found);
            }
        }

        _news.Set();
    }

    public void StopAll()
    {
        lock (_lock)
        {
            // Walks a copy, because Leave takes voices out of the list, which would break a loop
            // over the list itself.
            foreach (var voice in _voices.ToArray())
            {
                Leave(voice);
            }
        }

        _cache.Clear();
        _news.Set();
    }

    public void Dispose()
    {
        _ends = true;
        _news.Set();
        // The library's sound part is shut only once the worker has let go of it. If the worker
        // still hangs after LongestEnd, that call is left out.
        if (_worker.Join(LongestEnd))
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
    }

    /// <summary>
    /// The caller holds _lock. From here Find misses the voice, so its gain and pause can no longer
    /// be changed while it fades.
    /// </summary>
    private void Leave(Voice voice)
    {
        voice.Stopped = true;
        _voices.Remove(voice);
        _leaving.Add(voice);
    }

    /// <summary>
    /// The caller holds _lock.
    /// </summary>
    private Voice? Find(int id)
    {
        foreach (var voice in _voices)
        {
            if (voice.Id == id && !voice.Stopped)
            {
                return voice;
            }
        }

        return null;
    }

    private void Supply()
    {
        AlsaMessages.Silence();

        // A sound server that hangs holds up for half a minute whoever calls it.
        _device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) : 0;
        if (_device == 0)
        {
            _log.Info($"no sound: {SDL_GetError()}");
            // With _ends set, Start refuses every sound, the loop below is skipped, and sounds
            // that were waiting are disposed of.
            _ends = true;
        }

        while (!_ends)
        {
            int running = SupplyAll();
            // A fade needs the short step even when other voices run. With voices but no fade the
            // worker refills after 100 ms; with neither it sleeps until _news is set.
            _news.WaitOne(FadeLeaving() ? FadeRound : running > 0 ? Round : Timeout.InfiniteTimeSpan);
        }

        // The voices go before the device that they play on is closed.
        lock (_lock)
        {
            _voices.Concat(_leaving).ToList().ForEach(voice => voice.Dispose());
            _voices.Clear();
            _leaving.Clear();
        }

        SDL_CloseAudioDevice(_device);
    }

    /// <summary>Fades the stopped sounds a step further; false when none is left.</summary>
    private bool FadeLeaving()
    {
        lock (_lock)
        {
            _leaving.RemoveAll(voice =>
            {
                bool gone = !voice.FadeOn();
                if (gone)
                {
                    voice.Dispose();
                }

                return gone;
            });
            return _leaving.Count > 0;
        }
    }

    /// <summary>
    /// Gives how many voices were filled in this round. Zero lets the worker sleep without a limit.
    /// </summary>
    private int SupplyAll()
    {
        int index = 0;
        while (Next(index) is { } voice)
        {
            try
            {
                // Outside the lock, so that callers do not wait while a sound is decoded.
                voice.Fill(_cache, _room);
                index++;
            }
            catch (Exception error)
            {
                _log.Exception(error);
                // The index stays, so Next meets the failed voice at the same place, disposes of
                // it and moves on. One broken sound does not end the worker.
                voice.Stopped = true;
                continue;
            }

            lock (_lock)
            {
                voice.Begin(_device);
            }
        }

        return index;
    }

    /// <summary>The voice at this place of the list, after those that ended have left it.</summary>
    private Voice? Next(int index)
    {
        lock (_lock)
        {
            while (index < _voices.Count)
            {
                var voice = _voices[index];
                if (!voice.Stopped && !voice.IsOver)
                {
                    return voice;
                }

                voice.Dispose();
                _voices.RemoveAt(index);
            }

            return null;
        }
    }
}
