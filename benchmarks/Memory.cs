using System.Diagnostics;

namespace Kavora.Benchmarks;

/// <summary>What the program takes in a long evening at all machines, and what that leaves behind.</summary>
internal static class Memory
{
    /// <summary>Once through all machines, restless.</summary>
    private const string Hour = "soak 60";

    private const double Megabyte = 1024 * 1024;

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        visit.Do(Hour);
        double first = Held();
        visit.Do(Hour);
        double last = Held();
        Budget.Tell("peak", Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte, FormattableString.Invariant($"of it {last:0} MB managed"));
        Budget.Tell("growth", (last - first) / visit.Machines.Count, "in the second hour");
    }

    private static double Held() => GC.GetTotalMemory(true) / Megabyte;
}
