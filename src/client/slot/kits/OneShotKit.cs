namespace Kavora.Client;

/// <summary>Short effects that play once and go.</summary>
public static class OneShotKit
{
    /// <summary>A burst of light that swells and fades round a point.</summary>
    public static OneShot Flash(Node on, float x, float y, float size, float seconds = .8f)
    {
        var node = on.Box("flash", x, y, 0, 0);
        EffectKit.Rays(node, 0, 0, size);
        EffectKit.CoinFountain(node, 0, 0, 10);
        return new OneShot(node, new Clip("flash", seconds, false, new Track("", Moves.Scale, (0, .2f), (seconds * .4f, 1.1f), (seconds, 1.3f)), new Track("", Moves.Alpha, (0, 0), (.08f, 1), (seconds * .5f, 1), (seconds, 0))));
    }

    /// <summary>Stars that run along a line from its left end.</summary>
    public static OneShot Sweep(Node on, float x, float y, float width, float seconds = .7f)
    {
        var node = on.Box("sweep", x, y, width, 0);
        var star = new Node(node, "star");
        star.Picture("kit/sparkle", -36, -36, 72);
        star.Position = new(-width / 2, 0);
        return new OneShot(node, new Clip("sweep", seconds, false, new Track("star", Moves.X, (0, 0), (seconds, width)), new Track("star", Moves.Angle, (0, 0), (seconds, -360)), new Track("", Moves.Alpha, (0, 0), (.1f, 1), (seconds - .15f, 1), (seconds, 0))));
    }

    /// <summary>The whole screen flashes white.</summary>
    public static OneShot Lightning(Node on, float seconds = .45f)
    {
        var node = new Node(on, "lightning").Fill();
        _ = new Image(new Node(node, "white").Fill(), on.World.Art.White);
        return new OneShot(node, new Clip("lightning", seconds, false, new Track("", Moves.Alpha, (0, 0), (.06f, .9f), (.16f, .3f), (.22f, .7f), (seconds, 0))));
    }

    /// <summary>Hides a change of scene: a sky comes over the whole screen with a figure in front, and clears again.</summary>
    public static OneShot Passage(Node on, string sky, string figure, float seconds)
    {
        const float Size = 420;
        const float Comes = .5f;
        var node = new Node(on, "passage").Fill();
        new Image(new Node(node, "sky"), on.World.Art[sky]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var middle = new Node(node, "middle");
        EffectKit.Rays(middle, 0, 0, 1100, .8f);
        EffectKit.CoinFountain(middle, 0, 0);
        middle.Figure(figure, -Size / 2, -Size / 2, Size);
        return new OneShot(node, new Clip(
            "passage",
            seconds,
            false,
            new Track("", Moves.Alpha, (0, 0), (Comes, 1), (seconds - Comes, 1), (seconds, 0)),
            new Track("middle", Moves.Scale, (0, .2f), (Comes, 1.1f, Ease.OutBack), (seconds - Comes, 1.2f), (seconds, 2, Ease.In)),
            new Track("middle", Moves.Angle, (0, -20), (Comes, 6), (seconds / 2, -5), (seconds - Comes, 5), (seconds, 0))));
    }
}
