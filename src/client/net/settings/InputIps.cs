/*
 * Lets a developer choose the server to talk to. Init ties each preset switch to the two text
 * lines and shows the picker; the button's handler turns the lines into a server configuration,
 * moves the game to the server check and hides the picker. Presets merely write into the lines, so
 * typing over them afterwards takes effect.
 */
namespace Kavora.Client;

/// <summary>The server picker of developer builds: presets fill the lines, and the lines are what counts.</summary>
public partial class InputIps(Node node) : Component(node)
{
    private const string OwnHostWord = "kavora";
    private const string DefaultPort = "4000";

    [Scene] public Node m_Canvas = null!;
    public List<string> m_UrlList = [];
    public List<string> m_StationList = [];
    public List<Toggle> m_ToggleList = [];
    [Scene] public TextField m_Input = null!;
    [Scene] public TextField m_InputStation = null!;
    [Scene] public Toggle cryptoToggle = null!;

    public void Init()
    {
        for (int i = 0; i < m_ToggleList.Count; i++)
        {
            // Each handler needs its own copy. The loop variable is shared, and by the time a
            // switch is used it would equal the count and lie outside the lists.
            int preset = i;
            m_ToggleList[i].Changed += isOn =>
            {
                if (isOn)
                {
                    m_Input.Text = m_UrlList[preset];
                    m_InputStation.Text = m_StationList[preset];
                    // Makes the switches exclusive. Those turned off here do nothing further,
                    // because the handler acts on isOn alone.
                    m_ToggleList.Where((_, other) => other != preset).ToList().ForEach(other => other.Value = false);
                }
            };
        }

        if (m_ToggleList.Count > 0)
        {
            // Done after the handlers are attached, so that the change can carry preset 0 into the
            // lines.
            m_ToggleList[0].Value = true;
        }

        Show();
    }

    public void Show() => m_Canvas.Active = true;

    public void Hide() => m_Canvas.Active = false;

    public void Btn_SaveAnRun()
    {
        // The address must be set before the state changes, as the server check is meant to use
        // it.
        Apply();
        GameManager.Instance!.SetState(SCENE_STATE.CHECK_SERVER);
        Hide();
    }

    /// <summary>From now on the typed server is asked.</summary>
    public void Apply() => NetworkConfig.SetServerUrl(Read(m_Input.Text, m_InputStation.Text, cryptoToggle.Value));

    /// <summary>The release gateway is meant by its name alone; any other host is a test server.</summary>
    private static ServerConfigData Read(string server, string station, bool isUseRsa)
    {
        // "localhost:8080" gives port 8080; "localhost" alone gives an empty port, which becomes
        // 4000 below.
        string[] parts = server.Split(':');
        string port = parts.Length > 1 ? parts[1] : "";
        // A case-sensitive match anywhere in the host. "kavora" gives https, the deployment's
        // gateway host and an empty port, since the default port is for test servers.
        bool isRelease = parts[0].Contains(OwnHostWord);
        return new ServerConfigData
        {
            protocol = server.Contains(OwnHostWord) ? "https" : "http",
            uri = isRelease ? App.Profile.Deployment.DefaultGatewayHost : parts[0],
            port = isRelease || port.Length > 0 ? port : DefaultPort,
            station = station,
            isUseRsa = isUseRsa,
        };
    }
}
