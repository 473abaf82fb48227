using System.Runtime.InteropServices;

namespace Kavora.Play;

/// <summary>Windows opens a console beside a game that was started by a click. Nobody reads it, and closing it would end the game.</summary>
internal static class OwnConsole
{
    public static void Leave()
    {
        // A terminal that the program was started from counts among its users.
        if (OperatingSystem.IsWindows() && GetConsoleProcessList(new uint[2], 2) == 1)
        {
            FreeConsole();
        }
    }

    [DllImport("kernel32.dll")]
    private static extern uint GetConsoleProcessList([Out] uint[] processes, uint count);

    [DllImport("kernel32.dll")]
    private static extern int FreeConsole();
}
