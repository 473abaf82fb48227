namespace Kavora.Benchmarks;

/// <summary>What a frame costs while reels turn, at every machine.</summary>
internal static class SpinningFrame
{
    private const int Rounds = 8;

    private const int RoundsToWarmUp = 3;

    /// <summary>The runtime optimises only while nothing new is called: real time gives it pauses, a tour none.</summary>
    private const int MillisecondsToCompile = 250;

    /// <summary>The reels have their full pace after some frames and land after more than these.</summary>
    private const int FramesToPace = 20;

    private const int Frames = 30;

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");

        // The first visit also pays for compiling what all machines share.
        _ = MeasureMachine(visit, visit.Machines[0]);
        var machines = visit.Machines.ToDictionary(machine => machine, machine => MeasureMachine(visit, machine));
        Tell("frame", machines, frames => MeasuredFrame.Median(frames.Select(frame => frame.Whole)));
        Tell("host", machines, frames => MeasuredFrame.Median(frames.Select(frame => frame.Host)));
        Tell("commands", machines, frames => frames.Max(frame => frame.Commands));
        Tell("bytes", machines, frames => MeasuredFrame.Median(frames.Select(frame => (double)frame.Bytes)));
        Tell("collections", machines, frames => frames.Sum(frame => frame.Collections));
    }

    private static List<MeasuredFrame> MeasureMachine(Visit visit, string machine)
    {
        var runner = visit.Runner;
        var frames = new List<MeasuredFrame>(Rounds * Frames);
        visit.Enter(machine);
        for (int round = -RoundsToWarmUp; round < Rounds; round++)
        {
            visit.Steps.ComeToRest();
            visit.Steps.BeginRound();
            runner.RunSeconds(FramesToPace / 60f);
            GC.Collect();
            for (int frame = 0; frame < Frames; frame++)
            {
                frames.Add(MeasuredFrame.Take(runner));
            }

            visit.Steps.EndRound();
            if (round < 0)
            {
                frames.Clear();
                Thread.Sleep(MillisecondsToCompile);
            }
        }

        visit.Leave();
        return frames;
    }

    /// <summary>The worst machine is judged; the middle one is its peer.</summary>
    private static void Tell(string name, Dictionary<string, List<MeasuredFrame>> machines, Func<List<MeasuredFrame>, double> measure)
    {
        var values = machines.ToDictionary(machine => machine.Key, machine => measure(machine.Value));
        var worst = values.MaxBy(machine => machine.Value);
        Console.Error.WriteLine($"{name}: {string.Join(", ", values.OrderByDescending(machine => machine.Value).Select(machine => FormattableString.Invariant($"{machine.Key} {machine.Value:0.##}")))}");
        Budget.Tell(name, worst.Value, worst.Value > 0 ? FormattableString.Invariant($"{worst.Key}; the middle machine {MeasuredFrame.Median(values.Values):0.##}") : "at all machines");
    }
}
