using System.Diagnostics;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>
/// Tells how many frames of the host are due. A slow display gets fewer pictures, never fewer frames; after a long standstill
/// the host goes on where it was.
/// </summary>
public sealed class FramePacer
{
    private const double MostOwed = 15;

    /// <summary>A display of about 60 pictures a second shows each frame once instead of now and then none or two.</summary>
    private const double NearlyWhole = .12;

    /// <summary>The first frame is due at once.</summary>
    private long _last = Stopwatch.GetTimestamp() - (long)(World.Step * Stopwatch.Frequency);
    private double _owed;

    public int Due()
    {
        long now = Stopwatch.GetTimestamp();
        double passed = Stopwatch.GetElapsedTime(_last, now).TotalSeconds / World.Step;
        _last = now;
        return Due(passed);
    }

    /// <param name="passed">Time since the last question, counted in frames.</param>
    public int Due(double passed)
    {
        double whole = Math.Round(passed);
        bool steady = whole is 1 or 2 && Math.Abs(passed - whole) < NearlyWhole;
        _owed = Math.Min(MostOwed, _owed + (steady ? whole : passed));
        int due = (int)_owed;
        _owed -= due;
        return due;
    }
}
