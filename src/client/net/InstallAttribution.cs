using System.Text;

namespace Kavora.Client;

/// <summary>The service that learns where players come from. It takes events by name; nobody waits for it, and nothing is sent twice.</summary>
public static class InstallAttribution
{
    public static void SendEvent(string name)
    {
        if (Uri.TryCreate(App.Profile.Deployment.AttributionUrl, UriKind.Absolute, out var address))
        {
            App.World.Http.Send(new HttpQuestion("POST", address) { Body = Encoding.UTF8.GetBytes(name), TimeoutSeconds = NetworkConfig.TIME_OUT });
        }
    }
}
