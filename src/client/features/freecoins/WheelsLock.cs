namespace Kavora.Client;

/// <summary>The three wheels of the free coins stay locked until the player has played this many ball games.</summary>
internal static class WheelsLock
{
    public const int Needed = 3;

    public static int Games => Math.Clamp(PlayerData.Instance.PlayerMapGetInt("VivedadAzuvPlayTimes", 0), 0, Needed);

    public static bool IsOpen => Games == Needed;
}
