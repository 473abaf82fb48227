/*
 * Times 1,000 spins at one machine in a headless visit and tells both the seconds they took and
 * the ratio of played to real time.
 */
using System.Diagnostics;
using Kavora.Host;

namespace Kavora.Benchmarks;

/// <summary>How fast the whole game plays when nobody looks.</summary>
internal static class Speed
{
    public static void Measure()
    {
        using var visit = new Visit("--headless");
        visit.Do("sign-in");
        visit.Do("enter G001");
        // These spins stay untimed, so that first-call compiling weighs less on the measurement.
        visit.Do("spin 50");
        int frames = visit.Runner.FramesRun;
        long start = Stopwatch.GetTimestamp();
        visit.Do("spin 1000");
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Budget.Tell("spins", seconds);
        // Frames run since the count was taken, times the length of a step, give the time played.
        Budget.Tell("speed", (visit.Runner.FramesRun - frames) * World.Step / seconds);
    }
}
