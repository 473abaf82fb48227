namespace Kavora.Client;

/// <summary>Help from a person: the lobby server names the page, and who asks goes along in its address.</summary>
public partial class TawkTo(Node node) : Component(node)
{
    private const string AddressKey = "TawkToUrl";

    /// <summary>About as long as a browser takes to come up. It does not tell when it has.</summary>
    private const float OpeningSeconds = 2;

    private IWebView? _webView;
    private Node? _webViewDark;

    /// <summary>Nothing happens before sign-in, or while the page is open already.</summary>
    public void ShowTawkTo(Node dark)
    {
        if (_webView is not null || GameManager.Instance?.GetNetworkManager() is not { Destroyed: false, IsLoggedIn: true } link)
        {
            return;
        }

        _webViewDark = dark;
        dark.Active = true;
        _webView = new BrowserWebView();
        link.SendInterface(HttpInterfaceInfo.TAWK_TO, null, OnShowFAQsCallBack);
    }

    /// <summary>The address of the page with everything else as its query, in this order.</summary>
    internal static string DictionaryToString(IEnumerable<KeyValuePair<string, string>> entries)
    {
        var filled = entries.Where(static entry => entry.Value.Length > 0).ToList();
        string front = string.Concat(filled.Where(static entry => entry.Key == AddressKey).Select(static entry => entry.Value + "?"));
        return front + string.Join('&', filled.Where(static entry => entry.Key != AddressKey)
            .Select(static entry => $"{entry.Key}={entry.Value}")).TrimEnd('&', ' ');
    }

    protected override void OnDestroyed() => CloseWebView();

    private static OrderedDictionary<string, string> UpdateMetaData(Ts.HelpshiftMeta meta)
    {
        var entries = new OrderedDictionary<string, string>
        {
            ["DeviceID"] = Plugin.UUID(),
            ["LoginType"] = GameManager.Instance!.GetLoginSystem()!.LastLoginType.ToString(),
            ["Platform"] = "Android",
        };
        foreach (var (key, value) in meta.Meta)
        {
            entries[key] = value;
        }

        return entries;
    }

    private void OnShowFAQsCallBack(RequestResultInfo reply)
    {
        if (_webView is { } view && reply.HttpStatusCode == System.Net.HttpStatusCode.OK)
        {
            ReplyGuard.Take(ClientErrorModuleEnum.TawkToError, "", () => view.Show(DictionaryToString(UpdateMetaData(reply.Read(Ts.HelpshiftMeta.Parser)))));
        }

        Delay(OpeningSeconds, CloseWebView);
    }

    /// <summary>Ends the help, also after a failure, so that the player can ask again.</summary>
    private void CloseWebView()
    {
        _webView = null;
        if (_webViewDark.Exists())
        {
            _webViewDark.Active = false;
        }
    }
}
