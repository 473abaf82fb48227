using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>Opens web pages in the system's own browser. No shell ever reads the address.</summary>
public static class AddressOpener
{
    public static bool CanOpen(Uri address) =>
        address.IsAbsoluteUri && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps);

    public static bool Open(Uri address) => CanOpen(address) && SDL_OpenURL(address.AbsoluteUri);
}
