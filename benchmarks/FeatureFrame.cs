namespace Kavora.Benchmarks;

/// <summary>What a frame costs in the features that show the most at once: nine sets of reels, two boards of coins, a running train, a jackpot with its big win.</summary>
internal static class FeatureFrame
{
    /// <summary>One frame of so many is measured; the others let the runtime finish its compiling.</summary>
    private const int Every = 5;

    private static readonly (string Machine, string What, string[] Once, string[] Draws)[] Features =
    [
        ("G030", "nine sets", [], ["force pots 3", "force lights 7", "force games 5"]),
        ("G010", "two boards", ["press max-bet"], ["force respin"]),
        ("G014", "a train", [], ["force respin"]),
        ("G001", "a jackpot", [], ["force jackpot 4"]),
    ];

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        var features = Features.Select(feature => (feature.What, Frames: MeasureFeature(visit, feature.Machine, feature.Once, feature.Draws))).ToArray();
        Tell("feature", features, frames => MeasuredFrame.Median(frames.Select(frame => frame.Whole)));
        Tell("feature-commands", features, frames => frames.Max(frame => frame.Commands));
        Tell("feature-collections", features, frames => frames.Sum(frame => frame.Collections));
    }

    /// <summary>Once to warm up, once to measure.</summary>
    private static List<MeasuredFrame> MeasureFeature(Visit visit, string machine, string[] once, string[] draws)
    {
        var frames = new List<MeasuredFrame>();
        visit.Enter(machine);
        Array.ForEach(once, visit.Do);
        for (int round = 0; round < 2; round++)
        {
            frames.Clear();
            Array.ForEach(draws, visit.Do);
            visit.Steps.BeginRound();
            GC.Collect();
            visit.Runner.Advanced += MeasureSome;
            visit.Steps.EndRound();
            visit.Runner.Advanced -= MeasureSome;
        }

        visit.Leave();
        return frames;

        void MeasureSome()
        {
            if (visit.Runner.FramesRun % Every == 0)
            {
                frames.Add(MeasuredFrame.Take(visit.Runner));
            }
        }
    }

    private static void Tell(string name, (string What, List<MeasuredFrame> Frames)[] features, Func<List<MeasuredFrame>, double> measure)
    {
        var values = features.Select(feature => (feature.What, Value: measure(feature.Frames))).ToArray();
        Budget.Tell(name, values.Max(feature => feature.Value), string.Join(", ", values.Select(feature => FormattableString.Invariant($"{feature.What} {feature.Value:0.##}"))));
    }
}
