/*
 * Measures a single frame by reading clock and memory counters around a step of the runner and the
 * showing of its picture; Median then condenses many such frames.
 */
using System.Diagnostics;
using Kavora.Play;

namespace Kavora.Benchmarks;

/// <summary>What one frame has cost; times are in milliseconds.</summary>
internal readonly record struct MeasuredFrame(double Whole, double Host, int Commands, long Bytes, int Collections)
{
    public static MeasuredFrame Take(Runner runner)
    {
        int collections = GC.CollectionCount(0);
        // Counts this thread only; what other threads allocate meanwhile stays out of Bytes.
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        runner.Step(draws: true);
        double host = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        runner.Show();
        double whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        return new(whole, host, runner.World.Picture.CommandCount, GC.GetAllocatedBytesForCurrentThread() - allocated, GC.CollectionCount(0) - collections);
    }

    public static double Median(IEnumerable<double> values)
    {
        // With an even count this takes the upper of the two middle values, the third of four; an
        // empty sequence throws.
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }
}
