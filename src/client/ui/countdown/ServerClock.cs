namespace Kavora.Client;

/// <summary>The servers and the program read one clock.</summary>
internal static class ServerClock
{
    /// <summary>Whole seconds since 1970.</summary>
    public static long Now => App.World.Now.ToUnixTimeSeconds();
}
