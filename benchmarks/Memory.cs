using System.Diagnostics;

namespace Kavora.Benchmarks;

/// <summary>What machines leave behind when the player has gone back to the lobby.</summary>
internal static class Memory
{
    private const int Visits = 10;
    private const double Megabyte = 1024 * 1024;
    private static readonly string[] Machines = ["G001", "G007"];

    public static void Measure()
    {
        using var visit = new Visit();
        visit.Do("sign-in");
        double first = 0;
        for (int i = 0; i < Visits; i++)
        {
            visit.Do($"enter {Machines[i % Machines.Length]}");
            visit.Do("spin 3");
            visit.Do("leave");
            if (i == Machines.Length * 2 - 1)
            {
                first = Held();
            }
        }

        Budget.Tell("growth", (Held() - first) / (Visits - Machines.Length * 2));
        Budget.Tell("peak", Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte);
    }

    private static double Held() => GC.GetTotalMemory(true) / Megabyte;
}
