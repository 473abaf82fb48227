namespace Kavora.Client;

/// <summary>Where newer versions of the program are. A deployment without one has nothing to open.</summary>
internal static class StorePage
{
    public static void Open()
    {
        if (NetworkConfig.googlePlayURL.Length > 0)
        {
            WebPage.Open(NetworkConfig.googlePlayURL);
        }
    }
}
