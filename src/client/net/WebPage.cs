namespace Kavora.Client;

/// <summary>Pages in the player's own browser. Addresses come from settings, servers and scripts: nothing but the web is opened.</summary>
public static class WebPage
{
    public static void Open(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            App.World.Log.Warning($"this is no address of a web page: {address}");
        }
        else if (App.World.Platform.Screen is { } screen && !screen.OpenAddress(page))
        {
            // Without the query, which names the player's device.
            PlainNotice.Show("signin_browser_title", "signin_browser", page.GetLeftPart(UriPartial.Path));
        }
    }
}
