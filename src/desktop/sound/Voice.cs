/*
 * Plays one sound through an SDL audio stream. Fill opens the stream and queues samples, Begin
 * then binds it to the device, and FadeOn lowers it step by step before an end. Sounds under 12
 * seconds come whole from the SampleCache, longer ones in pieces from a VorbisReader, so Open sets
 * either _samples or _reader. Gain and pause set before Begin are only stored, and take effect
 * there.
 */
using Kavora.Host;
using NVorbis;
using SDL;
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>One running sound. Effects are handed to the device at once; long pieces are decoded as they are heard.</summary>
internal sealed unsafe class Voice(int id, Sound sound, bool loop, float fromSeconds) : IDisposable
{
    /// <summary>
    /// Seven steps leave .125 of the gain; the eighth reaches 0 and ends the fade.
    /// </summary>
    private const float FadeStep = .125f;
    private const int Channels = 2;
    private const int Rate = 44100;
    private const float LongSeconds = 12;
    /// <summary>
    /// Half a second in bytes: 44100 * 2 * 4 / 2 = 176400.
    /// </summary>
    private const int WantedAhead = Rate * Channels * sizeof(float) / 2;

    private SDL_AudioStream* _stream;
    private VorbisReader? _reader;
    private float[]? _samples;
    private float _gain = 1;
    private float _left = 1;
    private bool _paused;
    private bool _begun;
    private bool _allSent;

    public int Id { get; } = id;

    public bool Stopped { get; set; }

    /// <summary>
    /// Before the last samples are sent, an empty queue only means that the supply is late.
    /// </summary>
    public bool IsOver => _allSent && SDL_GetAudioStreamQueued(_stream) == 0;

    /// <summary>
    /// Rounded to whole moments before the channels are counted, so that left and right do not
    /// swap: half a second gives 22050 * 2 = 44100 floats.
    /// </summary>
    private int Start => (int)(fromSeconds * Rate) * Channels;

    public void SetGain(float gain)
    {
        _gain = gain;
        if (_begun)
        {
            SDL_SetAudioStreamGain(_stream, gain);
        }
    }

    public void SetPaused(SDL_AudioDeviceID device, bool paused)
    {
        _paused = paused;
        if (!_begun)
        {
            return;
        }

        if (paused)
        {
            // Samples already queued stay in the stream, so the sound goes on from there when it
            // is bound again.
            SDL_UnbindAudioStream(_stream);
        }
        else
        {
            SDL_BindAudioStream(device, _stream);
        }
    }

    /// <summary>On the sound worker: keeps the device supplied for the next half second.</summary>
    public void Fill(SampleCache cache, float[] room)
    {
        Open(cache);
        while (!_allSent && SDL_GetAudioStreamQueued(_stream) < WantedAhead)
        {
            if (_reader is not null)
            {
                SendNext(_reader, room);
                continue;
            }

            float[] samples = _samples!;
            int from = Math.Min(Start, samples.Length);
            Send(samples.AsSpan(from));
            // Only the first round starts at the offset; a loop goes on from the beginning.
            fromSeconds = 0;
            // An empty sound would never fill the queue, so looping it would keep this loop
            // running for good.
            if (!loop || samples.Length == 0)
            {
                End();
            }
        }
    }

    /// <summary>The sound is heard from now on: its first samples are there.</summary>
    public void Begin(SDL_AudioDeviceID device)
    {
        // Fill must have run before, as it creates the stream.
        if (_begun)
        {
            return;
        }

        _begun = true;
        SDL_SetAudioStreamGain(_stream, _gain);
        if (!_paused && !Stopped)
        {
            SDL_BindAudioStream(device, _stream);
        }
    }

    /// <summary>One step towards silence, so that an end in the middle does not crack. False at its end.</summary>
    public bool FadeOn()
    {
        _left -= FadeStep;
        // With nothing to be heard there is nothing to fade, and the voice can end at once.
        if (!_begun || _paused || IsOver || _left <= 0)
        {
            return false;
        }

        SDL_SetAudioStreamGain(_stream, _gain * _left);
        return true;
    }

    public void Dispose()
    {
        _reader?.Dispose();
        SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private void Open(SampleCache cache)
    {
        if (_stream != null)
        {
            return;
        }

        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Rate };
        if (sound.Seconds < LongSeconds)
        {
            _samples = cache.Get(sound);
        }
        else
        {
            _reader = new VorbisReader(sound.Open());
            // The reader counts samples for each channel, so the channels are divided out again. A
            // start beyond the end is held at the end.
            _reader.SeekTo(Math.Min(Start / Channels, _reader.TotalSamples));
        }

        // The device puts its own format in the second place; until then samples would be refused without one.
        _stream = SDL_CreateAudioStream(&format, &format);
    }

    /// <summary>
    /// Each call sends one piece, rewinds or ends; after a rewind Fill calls again and gets the
    /// first samples.
    /// </summary>
    private void SendNext(VorbisReader reader, float[] room)
    {
        int count = reader.ReadSamples(room, 0, room.Length);
        if (count > 0)
        {
            Send(room.AsSpan(0, count));
        }
        else if (loop && reader.TotalSamples > 0)
        {
            reader.SeekTo(0);
        }
        else
        {
            End();
        }
    }

    private void Send(ReadOnlySpan<float> samples)
    {
        fixed (float* first = samples)
        {
            if (!SDL_PutAudioStreamData(_stream, (nint)first, samples.Length * sizeof(float)))
            {
                throw new InvalidOperationException($"the sound device refuses {sound.Name}: {SDL_GetError()}");
            }
        }
    }

    private void End()
    {
        _allSent = true;
        // No more samples follow, so the stream is told to give out what it holds back for
        // conversion.
        SDL_FlushAudioStream(_stream);
    }
}
