using System.Numerics;

namespace Kavora.Client;

/// <summary>Light and showers behind and over what matters.</summary>
public static class EffectKit
{
    private const float RaysSeconds = 24;

    private static readonly ClipSet Turning = new(
        "rays",
        new Clip("turn", RaysSeconds, true, new Track("", Moves.Angle, (0, 0), (RaysSeconds, -360, Ease.Linear))),
        new Clip("back", RaysSeconds, true, new Track("", Moves.Angle, (0, 0), (RaysSeconds, 360, Ease.Linear))));

    private static readonly Clip Ring = new(
        "ring", .5f, false, new Track("", Moves.Scale, (0, 1), (.5f, 4, Ease.Out)), new Track("", Moves.Alpha, (0, 1), (.5f, 0)));

    private static readonly ParticleLook Spray = new()
    {
        Picture = "kit/coin",
        Seconds = .8f,
        Life = 1.8f,
        Size = new Vector2(30, 62),
        Speed = new Vector2(420, 900),
        Spread = 70,
        Gravity = new Vector2(0, -1200),
        Spin = 4,
    };

    /// <summary>The fourth frame is left out: a coin seen from its edge is a splinter.</summary>
    private static readonly ParticleLook TurningCoins = Spray with
    {
        Frames = ["kit/coin-turn-1", "kit/coin-turn-2", "kit/coin-turn-3", "kit/coin-turn-5", "kit/coin-turn-6"],
        Life = 2.4f,
        Fades = .1f,
        Spin = 2,
        Most = 192,
    };

    private static readonly ClipSet Blinking = new("sparkle", Blink(0), Blink(1), Blink(2));

    /// <summary>Slowly turning light round a point, for icons and small things. Behind what has been won there is <see cref="WinBeams"/>.</summary>
    public static Image Rays(Node on, float x, float y, float size, float alpha = 1, bool back = false)
    {
        var rays = on.Picture("kit/rays", x - size / 2, y - size / 2, size);
        rays.Blend = Blend.Add;
        rays.Color = Color.White.Fade(alpha);
        _ = new Animator(rays.Node, Turning, back ? "back" : "turn");
        return rays;
    }

    /// <summary>The warm glow behind what has been won. Laid over the ground, not added to it: so it stays gold on indigo.</summary>
    public static Image WinLight(Node on, float x, float y, float width, float height, float alpha = 1)
    {
        var light = on.Picture("kit/win-light", x - width / 2, y - height / 2, width, height);
        light.Color = Color.White.Fade(alpha);
        return light;
    }

    /// <summary>Gold beams that turn slowly behind what has been won; a second layer may turn against them.</summary>
    public static Image WinBeams(Node on, float x, float y, float size, float alpha = .6f, bool back = false)
    {
        var beams = on.Picture("kit/win-beams", x - size / 2, y - size / 2, size);
        beams.Color = Color.White.Fade(alpha);
        _ = new Animator(beams.Node, Turning, back ? "back" : "turn");
        return beams;
    }

    /// <summary>A small thing that has been won shines: glow and beams in one.</summary>
    public static Node WinShine(Node on, float x, float y, float size)
    {
        var shine = on.Box("shine", x, y, 0, 0);
        WinLight(shine, 0, 0, .8f * size, .8f * size, .9f);
        WinBeams(shine, 0, 0, size, .9f);
        return shine;
    }

    /// <summary>The flash of a last beat: grows from a point to four times its size and fades.</summary>
    public static OneShot WinRing(Node on, float x, float y, float size)
    {
        var ring = on.Picture("kit/win-ring", x - size / 2, y - size / 2, size);
        ring.Blend = Blend.Add;
        return new OneShot(ring.Node, Ring);
    }

    /// <summary>One small star that lights up every few seconds.</summary>
    public static Image Sparkle(Node on, float x, float y, float size)
    {
        var sparkle = on.Picture("kit/sparkle", x - size / 2, y - size / 2, size);
        _ = new Animator(sparkle.Node, Blinking, "blink" + (int)Math.Abs(x + y) % 3);
        return sparkle;
    }

    /// <summary>The middle above the window's upper edge: what falls from there over the width of the form falls over all of the window.</summary>
    /// <param name="height">Design pixels above that edge.</param>
    public static Node Sky(Node on, float height)
    {
        var edge = on.Box("sky", 0, 0, 0, 0).Stands(new Place(640, -height, 0, 0), new Place(360, -height, 0, 0));
        edge.Window = WindowFit.Top;
        return new Node(edge, "width") { Window = WindowFit.Covers };
    }

    /// <summary>Coloured paper that falls over all of the window.</summary>
    public static Particles Confetti(Node screen, float perSecond) => Confetti(Sky(screen, 40), -640, 0, 1280, 1300, perSecond);

    /// <summary>Coloured paper that falls over an area. The first one plays the others with it.</summary>
    public static Particles Confetti(Node on, float x, float y, float width, float height, float perSecond = 14)
    {
        const int Kinds = 6;
        var area = on.Box("confetti", x, y, width, height);
        Particles? first = null;
        for (int i = 1; i <= Kinds; i++)
        {
            var node = new Node(first is null ? area : first.Node, "bit") { Position = first is null ? new Vector2(0, height / 2) : Vector2.Zero };
            var bits = new Particles(node, Paper(i, width, height, perSecond / Kinds), first is null);
            first ??= bits;
        }

        return first!;
    }

    /// <summary>Small stars that fly off in all directions as long as the object is shown; sizes and speeds lie between two bounds.</summary>
    public static Particles Sparks(Node on, float perSecond, Vector2 size, Vector2 speed, Vector2 area = default, bool playsAtOnce = true) =>
        new(on, new ParticleLook
        {
            Picture = "kit/sparkle",
            PerSecond = perSecond,
            Loops = true,
            Life = .55f,
            Size = size,
            Speed = speed,
            Area = area,
            Blend = Blend.Add,
        }, playsAtOnce);

    /// <summary>Coins that spring up from a point, turn and fall.</summary>
    public static Particles CoinFountain(Node on, float x, float y, int burst = 24, bool playsAtOnce = true) =>
        new(on.Box("coins", x, y, 0, 0), TurningCoins with { Burst = burst, PerSecond = burst }, playsAtOnce);

    /// <summary>A spray of any picture.</summary>
    public static Particles Fountain(Node from, string picture, int burst, bool playsAtOnce) =>
        new(from, Spray with { Picture = picture, Burst = burst, PerSecond = burst }, playsAtOnce);

    /// <summary>A greater fountain that goes on until it is stopped. Each coin has left the screen before it ends.</summary>
    public static Particles CoinJet(Node on, float x, float y, float perSecond) =>
        new(on.Box("coins", x, y, 0, 0), TurningCoins with
        {
            PerSecond = perSecond,
            Loops = true,
            Life = 3.4f,
            Size = new Vector2(36, 84),
            Speed = new Vector2(520, 1020),
            Spread = 84,
            Gravity = new Vector2(0, -1300),
        }, false);

    /// <summary>Coins that fall over a width until they are stopped; the object stands above the screen.</summary>
    public static Particles CoinRain(Node on, float width, float perSecond, Vector2 size, bool playsAtOnce = true) =>
        new(on, TurningCoins with
        {
            PerSecond = perSecond,
            Loops = true,
            Life = 3.4f,
            Size = size,
            Speed = new Vector2(160, 420),
            Direction = -90,
            Spread = 0,
            Gravity = new Vector2(0, -420),
            Area = new Vector2(width, 20),
        }, playsAtOnce);

    /// <summary>How a star lights up and goes out; neighbours take turns.</summary>
    private static Clip Blink(int turn)
    {
        float start = turn * .7f;
        return new Clip(
            "blink" + turn,
            2.4f,
            true,
            new Track("", Moves.Scale, (start, 0), (start + .35f, 1), (start + .8f, 0)),
            new Track("", Moves.Angle, (start, 0), (start + .8f, 45)));
    }

    private static ParticleLook Paper(int kind, float width, float height, float perSecond) => new()
    {
        Picture = "kit/confetti#bit-" + kind.ToString(System.Globalization.CultureInfo.InvariantCulture),
        PerSecond = perSecond,
        Loops = true,
        Life = height / 130,
        Size = new Vector2(14, 30),
        Speed = new Vector2(90, 170),
        Direction = -90,
        Spread = 40,
        Spin = 3,
        Area = new Vector2(width, 20),
    };
}
