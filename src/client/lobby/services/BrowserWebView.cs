namespace Kavora.Client;

/// <summary>Shows a page in the player's own browser.</summary>
internal sealed class BrowserWebView : IWebView
{
    public void Show(string address) => WebPage.Open(address);
}
