namespace Kavora.Client;

/// <summary>On a desktop the player's own browser shows it.</summary>
internal sealed class BrowserWebView : IWebView
{
    public void Show(string address) => WebPage.Open(address);
}
