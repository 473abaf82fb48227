namespace Kavora.Client;

public partial class InputIps
{
    private const float RowHeight = 76;

    public InputIps Build()
    {
        Node.Fill();
        m_Canvas = new Node(Node, "canvas").Fill();
        var panel = PanelKit.Framed(m_Canvas, "SERVER", 880, 560);
        var servers = App.Profile.Deployment.TestServers;
        for (int i = 0; i < servers.Count; i++)
        {
            m_UrlList.Add(servers[i].Address);
            m_StationList.Add(servers[i].Station);
            float y = 60 + 64 * i;
            m_ToggleList.Add(Switch(panel, 50, y));
            panel.Text($"{servers[i].Address}  {servers[i].Station}", 150, y + 26, 24, align: Align.Left, fit: 680);
        }

        m_Input = Line(panel, "Host or host:port", 270);
        m_InputStation = Line(panel, "Station", 270 + RowHeight + 8);
        cryptoToggle = Switch(panel, 50, 466);
        panel.Text("RSA", 150, 492, 26, align: Align.Left);
        ButtonKit.Long(panel, Tone.Green, "START", 570, 446, 260, 88, Btn_SaveAnRun);
        return this;
    }

    private static Toggle Switch(Node on, float x, float y)
    {
        var face = on.Picture("kit/switch-off", x, y, 84);
        return new Toggle(face.Node, face, on.World.Art["kit/switch-on"], on.World.Art["kit/switch-off"]);
    }

    private static TextField Line(Node on, string hint, float y)
    {
        var row = on.Bar("kit/row-dark", 50, y, 780, RowHeight);
        row.Hit = true;
        var text = row.Node.TextInside("", Looks.Row, 24);
        text.Align = Align.Left;
        return new TextField(row.Node, text) { Hint = hint };
    }
}
