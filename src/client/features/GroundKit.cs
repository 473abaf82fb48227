namespace Kavora.Client;

/// <summary>The stage behind games of the lobby; an upright screen sees its middle.</summary>
internal static class GroundKit
{
    public static Image Stage(Node on)
    {
        var ground = on.Picture("stage/wide", 0, 0);
        ground.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 1280, 720, 1280 / 720f));
        ground.Node.Window = WindowFit.Covers;
        ground.Hit = true;
        return ground;
    }

    public static List<Picture> Pictures(World world) => [world.Art["stage/wide"], world.Art["stage/premium"]];

    /// <summary>Black over everything; it keeps the pointer away as long as it is on.</summary>
    public static Image Cover(Node on) => new(new Node(on, "cover").Fill(), on.World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };

    /// <summary>A panel in the middle of the screen, over a ground that its game darkens itself.</summary>
    public static Node Panel(Node on, string title, float width, float height)
    {
        float scale = Math.Min(1, 690 / width);
        var panel = new Node(on, "panel").Stands(
            new Place((1280 - width) / 2, (720 - height) / 2 + 30, width, height),
            new Place((720 - width * scale) / 2, (1280 - height * scale) / 2, width, height, scale));
        var frame = panel.Bar("kit/panel-nineslice", 0, 0, width, height);
        frame.Node.Fill();
        frame.Hit = true;
        PanelKit.Ribbon(panel, "", width / 2 - 300, -70, 600).Says(title);
        return panel;
    }
}
