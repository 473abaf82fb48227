namespace Kavora.Client;

/// <summary>The owl above the name of the house, before the night fair: the first screen and the curtain.</summary>
public static class Emblem
{
    public static Node Build(Node screen)
    {
        var node = new Node(screen.Fill(), "sign").Stands(new Place(0, 0, 1280, 720), new Place(-280, 250, 1280, 720));
        EffectKit.Rays(node, 640, 330, 1500, .16f);
        node.Picture("kit/emblem", 321, 14, 638);
        node.Bar("kit/ribbon", 341, 433, 598, 126);
        node.Text("KAVORA", 640, 486, new TextLook(76, Edge: 12));
        foreach (var (x, y, size) in new[] { (422, 126, 58), (802, 81, 42), (897, 334, 66), (422, 373, 42) })
        {
            EffectKit.Sparkle(node, x, y, size);
        }

        return node;
    }
}
