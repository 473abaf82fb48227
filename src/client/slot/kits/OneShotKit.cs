using System.Numerics;

namespace Kavora.Client;

/// <summary>Short effects that play once and go. Some darken the screen; none may whiten it.</summary>
public static class OneShotKit
{
    private static readonly Color Night = PanelKit.Dark.Fade(.5f);

    /// <summary>A burst of light and stars that swells and fades round a point.</summary>
    public static OneShot Flash(Node on, float x, float y, float size, float seconds = .8f)
    {
        var node = on.Box("flash", x, y, 0, 0);
        EffectKit.WinShine(node, 0, 0, size);
        EffectKit.Sparks(new Node(node, "stars"), 30, new Vector2(.08f, .18f) * Math.Min(size, 420), new Vector2(.4f, .9f) * size);
        return new OneShot(node, new Clip(
            "flash",
            seconds,
            false,
            new Track("", Moves.Scale, (0, .2f), (seconds * .4f, 1.1f), (seconds, 1.3f)),
            new Track("", Moves.Alpha, (0, 0), (.08f, 1), (seconds * .5f, 1), (seconds, 0))));
    }

    /// <summary>A burst of light with a spray of coins, for where coins are won.</summary>
    public static OneShot Payout(Node on, float x, float y, float size, float seconds = .8f)
    {
        var flash = Flash(on, x, y, size, seconds);
        EffectKit.CoinFountain(flash.Node, 0, 0, 10);
        return flash;
    }

    /// <summary>Stars that run along a line from its left end.</summary>
    public static OneShot Sweep(Node on, float x, float y, float width, float seconds = .7f)
    {
        var node = on.Box("sweep", x, y, width, 0);
        var star = new Node(node, "star");
        star.Picture("kit/sparkle", -36, -36, 72);
        star.Position = new(-width / 2, 0);
        return new OneShot(node, new Clip(
            "sweep",
            seconds,
            false,
            new Track("star", Moves.X, (0, 0), (seconds, width)),
            new Track("star", Moves.Angle, (0, 0), (seconds, -360)),
            new Track("", Moves.Alpha, (0, 0), (.1f, 1), (seconds - .15f, 1), (seconds, 0))));
    }

    /// <summary>The screen darkens, and three bolts strike its middle one after another.</summary>
    public static OneShot Lightning(Node on)
    {
        const float Seconds = .7f;
        var (node, middle) = Darkness(on, "lightning");
        var tracks = new List<Track> { Veil(Seconds) };
        foreach (var (i, tilt) in ((float[])[32, -28, 3]).Index())
        {
            var bolt = new Node(middle, FormattableString.Invariant($"bolt{i}"));
            bolt.Picture("slot-kit/bolt", -120, -560, 240);
            float at = Seconds * .16f * i;
            tracks.Add(new Track("middle/" + bolt.Name, Moves.Angle, (0, tilt)));
            tracks.Add(new Track("middle/" + bolt.Name, Moves.Alpha, (at, 0), (at + .04f, 1), (at + Seconds * .3f, 1), (at + Seconds * .6f, 0)));
        }

        EffectKit.Sparks(new Node(middle, "stars") { Position = new Vector2(0, -40) }, 50, new Vector2(24, 70), new Vector2(300, 700));
        return new OneShot(node, new Clip("lightning", Seconds, false, [.. tracks]));
    }

    /// <summary>The screen darkens, and what is to come shines up in its middle.</summary>
    public static OneShot Omen(Node on, string picture, float seconds)
    {
        const float Size = 300;
        var (node, middle) = Darkness(on, "omen");
        EffectKit.WinShine(middle, 0, 0, 3 * Size);
        _ = new FittedImage(new Node(middle, "picture") { SizeDelta = new Vector2(Size) }, on.World.Art[picture]);
        var swell = new Track("middle", Moves.Scale, (0, .2f), (seconds * .3f, 1, Ease.OutBack), (seconds * .75f, 1.1f), (seconds, 1.6f, Ease.In));
        return new OneShot(node, new Clip("omen", seconds, false, Veil(seconds), swell));
    }

    private static (Node Node, Node Middle) Darkness(Node on, string name)
    {
        var node = new Node(on, name).Fill();
        _ = new Image(new Node(node, "dark").Fill(), on.World.Art.White) { Color = Night };
        return (node, new Node(node, "middle").Stands(new Place(640, 375, 0, 0), new Place(360, 740, 0, 0)));
    }

    private static Track Veil(float seconds) => new("", Moves.Alpha, (0, 0), (.08f, 1), (seconds * .75f, 1), (seconds, 0));
}
