namespace Kavora.Client;

/// <summary>The service that learns where players come from. A platform that has one sets the call; a desktop has none.</summary>
public static class InstallAttribution
{
    public static Action<string>? SendEvent;
}
