namespace Kavora.Client;

/// <summary>Shows a page of the web over the game.</summary>
public interface IWebView
{
    void Show(string address);
}
