/*
 * Implements the voices interface by writing one timed line per event to sounds.txt in the given
 * folder. Start hands out a voice number, which is the index of its entry in _started; the other
 * calls look the sound up by it, so entries must never be removed or reordered.
 */
using System.Globalization;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Writes down what a player would hear, and what is cut off before its end.</summary>
internal sealed class SoundNotes(string folder, Func<double> now) : IVoices, IDisposable
{
    private readonly StreamWriter _file = Open(folder);
    private readonly List<(Sound Sound, double From, bool Loop)> _started = [];
    private readonly HashSet<int> _quiet = [];

    public int Start(Sound sound, float gain, bool loop, float fromSeconds)
    {
        _started.Add((sound, now(), loop));
        Write($"start {sound.Name} gain {gain:0.##}{(loop ? " loop" : "")}");
        int voice = _started.Count - 1;
        if (gain == 0)
        {
            _quiet.Add(voice);
        }

        return voice;
    }

    public void SetGain(int voice, float gain)
    {
        // Add and Remove return true only when the set changes, so repeated gains are not written:
        // after a start at 1, the gains 0, 0, .5 give one "quiet" and one "heard".
        if (gain == 0 ? _quiet.Add(voice) : _quiet.Remove(voice))
        {
            Write($"{(gain == 0 ? "quiet" : "heard")} {_started[voice].Sound.Name}");
        }
    }

    public void SetPaused(int voice, bool paused) => Write($"{(paused ? "pause" : "go on")} {_started[voice].Sound.Name}");

    public void Stop(int voice)
    {
        var (sound, from, loop) = _started[voice];
        double heard = now() - from;
        // A loop has no end of its own, so its stop is always written; a sound of 2 s stopped
        // after 2.1 s was not cut off and leaves no line.
        if (loop || heard < sound.Seconds)
        {
            Write($"stop  {sound.Name} after {heard:0.00} of {sound.Seconds:0.00}");
        }
    }

    public void Dispose() => _file.Dispose();

    private static StreamWriter Open(string folder)
    {
        Directory.CreateDirectory(folder);
        return new StreamWriter(Path.Combine(folder, "sounds.txt"));
    }

    private void Write(FormattableString line) =>
        _file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{now(),8:0.00} ") + FormattableString.Invariant(line));
}
