using System.Diagnostics;

namespace Kavora.Benchmarks;

/// <summary>What a frame of a machine costs while its reels turn.</summary>
internal static class SpinningFrame
{
    private const int Rounds = 20;

    /// <summary>The reels have their full pace after some frames and land after more than these.</summary>
    private const int FramesToPace = 20;

    private const int Frames = 60;

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        visit.Do("enter G001");
        visit.Do("spin 30");

        var runner = visit.Runner;
        var whole = new List<double>(Rounds * Frames);
        var host = new List<double>(Rounds * Frames);
        var bytes = new List<double>(Rounds * Frames);
        int collections = 0;
        int commands = 0;
        for (int round = 0; round < Rounds; round++)
        {
            visit.Steps.BeginRound();
            runner.RunSeconds(FramesToPace / 60f);
            GC.Collect();
            int before = GC.CollectionCount(0);
            for (int frame = 0; frame < Frames; frame++)
            {
                long allocated = GC.GetAllocatedBytesForCurrentThread();
                long start = Stopwatch.GetTimestamp();
                runner.Step(draws: true);
                long between = Stopwatch.GetTimestamp();
                runner.Show();
                long end = Stopwatch.GetTimestamp();
                bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
                host.Add(Stopwatch.GetElapsedTime(start, between).TotalMilliseconds);
                whole.Add(Stopwatch.GetElapsedTime(start, end).TotalMilliseconds);
                commands = Math.Max(commands, runner.World.Picture.CommandCount);
            }

            collections += GC.CollectionCount(0) - before;
            visit.Steps.EndRound();
        }

        Budget.Tell("frame", Median(whole));
        Budget.Tell("host", Median(host));
        Budget.Tell("commands", commands);
        Budget.Tell("bytes", Median(bytes));
        Budget.Tell("collections", collections);
    }

    private static double Median(List<double> values)
    {
        values.Sort();
        return values[values.Count / 2];
    }
}
