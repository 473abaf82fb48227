using System.Diagnostics;

namespace Kavora.Benchmarks;

/// <summary>What machines leave behind when the player has gone back to the lobby.</summary>
internal static class Memory
{
    private const int FurtherTurns = 2;
    private const double Megabyte = 1024 * 1024;

    /// <summary>What opens a feature in each of the first machines.</summary>
    private static readonly string[] Features = ["free", "free", "free", "respin", "free", "respin", "free", "free", "free", "free"];

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        Budget.Tell("peak", Turn(visit), FormattableString.Invariant($"of it {Held():0} MB managed"));

        double first = Held();
        for (int turn = 0; turn < FurtherTurns; turn++)
        {
            Turn(visit);
        }

        Budget.Tell("growth", (Held() - first) / (FurtherTurns * Features.Length), $"over {FurtherTurns * Features.Length} visits");
    }

    /// <summary>Once through the first machines; tells the peak so far.</summary>
    private static double Turn(Visit visit)
    {
        foreach (var (machine, feature) in visit.Machines.Zip(Features))
        {
            visit.Enter(machine);
            visit.Do("force " + feature);
            visit.Steps.Spin(3);
            visit.Leave();
        }

        return Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte;
    }

    private static double Held() => GC.GetTotalMemory(true) / Megabyte;
}
