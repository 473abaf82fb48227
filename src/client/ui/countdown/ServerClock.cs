namespace Kavora.Client;

/// <summary>What time it is on the servers; before the first sign-in, on this machine.</summary>
internal static class ServerClock
{
    /// <summary>Whole seconds since 1970.</summary>
    public static long Now => NetworkManager.Ins is { Destroyed: false, ServerTimestamp: > 0 and var now } ? now : App.World.Now.ToUnixTimeSeconds();
}
