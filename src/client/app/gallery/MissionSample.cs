/*
 * Lays out a framed panel with one row for each entry of Tasks and a total row below, all with
 * fixed values. Rows get their places from their index, and the other pieces have one place for a
 * wide window and one for an upright one. Where letter size or a label's position must change too,
 * a form callback does it.
 */
namespace Kavora.Client;

/// <summary>A panel of tasks standing still, to be held beside the look's own picture.</summary>
public sealed class MissionSample : Component
{
    /// <summary>
    /// Done equal to All marks a finished task. One entry is finished, to show both kinds of
    /// button.
    /// </summary>
    private static readonly (string Icon, string Name, int Done, int All, decimal Coins)[] Tasks =
    [
        ("kit/scroll", "Spin any machine 50 times", 32, 50, 150_000),
        ("kit/chest", "Get 3 big wins", 3, 3, 400_000),
        ("kit/album", "Collect 5 stamps", 2, 5, 250_000),
    ];

    public MissionSample(Node node)
        : base(node)
    {
        PanelKit.Night(node);
        var panel = PanelKit.Framed(node, "DAILY MISSIONS", 980, 614, new(696, 1042));
        PanelKit.Close(panel);
        var clock = RowKit.Clock(panel, 48, 44, "09:41:20");
        // Clock returns the label, so its parent is placed to move the whole piece and not just
        // the digits.
        clock.Node.Parent!.Stands(new Place(48, 44, 44, 44), new Place(252, 70, 44, 44, 1.11f));
        for (int i = 0; i < Tasks.Length; i++)
        {
            var (icon, name, done, all, coins) = Tasks[i];
            var row = RowKit.Task(panel, i);
            row.Icon.Picture = World.Art[icon];
            row.Name.Text = name;
            row.Progress.Show(done, all);
            row.Coins.Set(coins);
            // 32 of 50 gives "GO" and 3 of 3 gives "COLLECT"; the flag follows the same test.
            row.ShowButton(done == all ? "COLLECT" : "GO", done == all);
        }

        AddTotal(panel);
    }

    /// <summary>
    /// The 1 of 3 shown here is written by hand and not counted from Tasks, so change both
    /// together.
    /// </summary>
    private static void AddTotal(Node panel)
    {
        var row = RowKit.Dark(panel, 0, 0, 908, 100).Stands(new Place(36, 463, 908, 100), new Place(36, 774, 624, 212));
        row.Picture("kit/chest", 0, 0, 118).Node.Stands(new Place(10, -15, 118, 105), new Place(14, 10, 196, 174));
        var name = row.Text("Finish all three", 0, 0, Looks.Row with { Face = Face.Gold, Size = 26 }, Align.Left);
        // Places don't change the letter size, so the callback does. Copying the look with a new
        // size keeps its gold face.
        row.OnForm(upright =>
        {
            name.Look = name.Look with { Size = upright ? 34 : 26 };
            name.MoveTo(upright ? 230 : 144, upright ? 45 : 31);
        });
        var progress = GaugeKit.Progress(row, 142, 52, 480, 34, 20);
        progress.Node.Stands(new Place(142, 52, 480, 34), new Place(228, 72, 378, 42));
        progress.Show(1, 3);
        var coins = RowKit.Coins(row, 652, 21, 56, 1_000_000, Looks.Amount with { Size = 36 });
        row.OnForm(upright => coins.Look = coins.Look with { Size = upright ? 43 : 36 });
        coins.Node.Parent!.Stands(new Place(652, 21, 56, 56), new Place(228, 130, 56, 56, 1.08f));
    }
}
