/*
 * Lays out the server picker: preset switches on top, two lines to type in, a switch for RSA and
 * the START button. Build fills the lists and fields that Init, Apply and the button's handler
 * read, so it has to run before them.
 */
namespace Kavora.Client;

public partial class InputIps
{
    private const float RowHeight = 76;
    private const int PresetsInColumn = 3;
    private const int MostPresets = 2 * PresetsInColumn;

    /// <summary>Above the first screen.</summary>
    private const int Order = 30;

    public InputIps Build()
    {
        // Under an existing canvas a plain filling node is enough; without one the picker makes
        // its own. Either way the order is set on the result.
        m_Canvas = Node.Up<Canvas>().Exists() ? new Node(Node.Fill(), "canvas").Fill() : World.NewCanvas("canvas", Node).Attach();
        m_Canvas.Order = Order;
        var panel = PanelKit.Framed(new Node(m_Canvas, "picker"), "SERVER", 880, 560);
        var servers = App.Profile.Deployment.TestServers;
        for (int i = 0; i < Math.Min(servers.Count, MostPresets); i++)
        {
            // Address, station and switch of a preset share one index across the three lists, and
            // Init relies on that.
            m_UrlList.Add(servers[i].Address);
            m_StationList.Add(servers[i].Station);
            // Fills downwards, then to the right: i = 4 gives column 1 and row 1, so x = 450 and y
            // = 136.
            var (x, y) = (50 + 400 * (i / PresetsInColumn), 76 + 60 * (i % PresetsInColumn));
            m_ToggleList.Add(GaugeKit.Switch(panel, x, y, 84));
            panel.Text($"{servers[i].Address}  {servers[i].Station}", x + 100, y + 22, 24, align: Align.Left, fit: 280);
        }

        m_Input = Line(panel, "Host or host:port", 270);
        m_InputStation = Line(panel, "Station", 270 + RowHeight + 8);
        cryptoToggle = GaugeKit.Switch(panel, 50, 470, 84);
        cryptoToggle.Node.Name = "RSA";
        panel.Text("RSA", 150, 492, 26, align: Align.Left);
        ButtonKit.Long(panel, Tone.Green, "START", 570, 446, 260, 88, Btn_SaveAnRun);
        return this;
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
