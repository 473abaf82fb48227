using System.Runtime.InteropServices;

namespace Kavora.Play;

/// <summary>Decoded pictures and their like, which libraries take from the C library's memory.</summary>
internal static class LargeBlocks
{
    private const int MmapThreshold = -3;

    private const int Bytes = 1_000_000;

    /// <summary>On Linux, memory would else be held in ever more pieces, and grow with each machine that is visited.</summary>
    public static void GoBackAsSoonAsFree()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        try
        {
            _ = mallopt(MmapThreshold, Bytes);
        }
        catch (EntryPointNotFoundException)
        {
            // A smaller C library has nothing to choose here.
        }
    }

    [DllImport("libc")]
    private static extern int mallopt(int what, int value);
}
