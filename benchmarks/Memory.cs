using System.Diagnostics;

namespace Kavora.Benchmarks;

/// <summary>What the program takes in a long evening at all machines, and what that leaves behind.</summary>
internal static class Memory
{
    private const int Spins = 12;
    private const float SecondsRestless = 45;
    private const double Megabyte = 1024 * 1024;

    /// <summary>What opens a feature in each of the first machines.</summary>
    private static readonly string[] Features = ["free", "free", "free", "respin", "free", "respin", "free", "free", "free", "free"];

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        PlayFeatures(visit);
        Budget.Tell("peak", Peak());

        double most = 0;
        Hour(visit, () => most = Math.Max(most, Environment.WorkingSet / Megabyte));
        Hour(visit, () => most = Math.Max(most, Environment.WorkingSet / Megabyte));

        // Machines need more for moments, which differ from run to run.
        string moments = FormattableString.Invariant($"for moments {Peak():0} MB");

        // What is held differs by some megabytes from machine to machine, so each is compared with itself an hour before.
        var third = new List<double>();
        var fourth = new List<double>();
        Hour(visit, () => third.Add(GC.GetTotalMemory(true) / Megabyte));
        Hour(visit, () => fourth.Add(GC.GetTotalMemory(true) / Megabyte));
        Budget.Tell("evening", most, FormattableString.Invariant($"of it {MeasuredFrame.Median(third):0} MB managed; {moments}"));
        Budget.Tell("growth", MeasuredFrame.Median(third.Zip(fourth, static (before, after) => after - before)) / third.Count, "in a fourth hour");
    }

    private static double Peak()
    {
        using var process = Process.GetCurrentProcess();
        return process.PeakWorkingSet64 / Megabyte;
    }

    private static void PlayFeatures(Visit visit)
    {
        foreach (var (machine, feature) in visit.Machines.Zip(Features))
        {
            visit.Enter(machine);
            visit.Do("force " + feature);
            visit.Steps.Spin(3);
            visit.Leave();
        }
    }

    /// <summary>Once through all machines, with whatever a restless player opens there.</summary>
    private static void Hour(Visit visit, Action afterEach)
    {
        visit.Steps.Buy("$99.99");
        foreach (string machine in visit.Machines)
        {
            visit.Enter(machine);
            visit.Steps.LowerBet();
            visit.Steps.Spin(Spins);
            visit.Steps.Wander(SecondsRestless);
            visit.Steps.PlayOpenRounds();
            visit.Leave();
            afterEach();
        }
    }
}
