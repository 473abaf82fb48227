namespace Kavora.Client;

/// <summary>Some ball games open the three wheels.</summary>
internal static class WheelsLock
{
    public const int Needed = 3;

    public static int Games => Math.Clamp(PlayerData.Instance.PlayerMapGetInt("VivedadAzuvPlayTimes", 0), 0, Needed);

    public static bool IsOpen => Games == Needed;
}
