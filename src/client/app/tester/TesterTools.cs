namespace Kavora.Client;

/// <summary>What a tester has on top of everything: the log's memory and a small button with its window.</summary>
public static class TesterTools
{
    private const int Order = 700;

    public static Component Build(Node node)
    {
        var console = new LogConsole(node);
        var canvas = node.World.NewCanvas("testers", node);
        canvas.Order = Order;
        var view = new DebugView(new Node(canvas, "landscape") { Active = false }.Fill(), false);
        var upright = new DebugView(new Node(canvas, "portrait") { Active = false }.Fill(), true);
        var button = ButtonKit.Round(canvas, "kit/info", 6, 330, 48);
        button.Node.Name = "testers";
        _ = new DebugButton(button.Node) { button = button, landscapeView = view, portraitView = upright };
        canvas.Attach();
        return console;
    }
}
