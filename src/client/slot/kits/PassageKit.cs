namespace Kavora.Client;

/// <summary>Hides a change of scene: a sky over the whole screen, with a symbol of what comes.</summary>
public static class PassageKit
{
    private const float Guest = 420;

    /// <param name="screen">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="sky">Covers the screen; its own picture.</param>
    /// <param name="guest">The symbol.</param>
    /// <param name="seconds">The screen is covered from half a second on until shortly before the end.</param>
    public static OneShot Passage(Node screen, SlotTheme theme, string sky, string guest, float seconds)
    {
        var node = new Node(screen, "passage").Fill();
        new Image(new Node(node, "sky"), theme.World.Art[theme.Own(sky)]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var middle = new Node(node, "middle");
        EffectKit.Rays(middle, 0, 0, 1100, .8f);
        middle.Figure(theme.Own(guest), -Guest / 2, -Guest / 2, Guest).Name = "guest";
        return new OneShot(node, new Clip(
            "passage",
            seconds,
            false,
            new Track("", Moves.Alpha, (0, 0), (.5f, 1), (seconds - .6f, 1), (seconds, 0)),
            new Track("middle/guest", Moves.Scale, (0, .2f), (.6f, 1.1f, Ease.OutBack), (seconds - .6f, 1.2f), (seconds, 2.2f, Ease.In)),
            new Track("middle/guest", Moves.Angle, (0, -20), (.6f, 6), (seconds / 2, -5), (seconds - .5f, 5), (seconds, 0))));
    }
}
