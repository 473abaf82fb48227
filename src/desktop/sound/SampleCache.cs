/*
 * Keeps decoded sounds as arrays of floats, so that a sound is decoded again only after the cache
 * was emptied. Get finds or decodes under a lock, so threads can share the cache, but a decode
 * holds up the others.
 */
using Kavora.Host;
using NVorbis;

namespace Kavora.Desktop;

/// <summary>Decoded effects. They are short and come again and again; all are forgotten when they grow too many.</summary>
internal sealed class SampleCache
{
    private const int MostSamples = 4 * 1024 * 1024;

    private readonly Dictionary<Sound, float[]> _known = [];
    private int _samples;

    public float[] Get(Sound sound)
    {
        lock (_known)
        {
            return Find(sound);
        }
    }

    public void Clear()
    {
        lock (_known)
        {
            Forget();
        }
    }

    private float[] Find(Sound sound)
    {
        if (_known.TryGetValue(sound, out float[]? samples))
        {
            return samples;
        }

        samples = Decode(sound);
        // Emptying comes before adding, so a sound above the limit is still kept, alone. Voices
        // that hold a forgotten array can play on.
        if (_samples + samples.Length > MostSamples)
        {
            Forget();
        }

        _samples += samples.Length;
        return _known[sound] = samples;
    }

    private void Forget()
    {
        _known.Clear();
        _samples = 0;
    }

    private static float[] Decode(Sound sound)
    {
        using var stream = sound.Open();
        if (ReferenceEquals(stream, Stream.Null))
        {
            return [];
        }

        using var reader = new VorbisReader(stream);
        float[] samples = new float[reader.TotalSamples * reader.Channels];
        int count = 0;
        int read;
        // A read may bring less than asked for; if the data ends early, the rest stays silent.
        while (count < samples.Length && (read = reader.ReadSamples(samples, count, samples.Length - count)) > 0)
        {
            count += read;
        }

        return samples;
    }
}
