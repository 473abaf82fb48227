using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>Honey in motion: drops, splashes, and the fall that hides the way into free games.</summary>
internal static class HoneyKit
{
    private const int Drops = 8;
    private const float SplashTime = .6f;
    private const float FallTime = 3.2f;
    private const float Sheet = 1500;

    public static void Throw(Node layer, SlotTheme theme, Node from, Node to, float size) => ThrowKit.Throw(layer, theme.Own("honey-drop"), size, from, to);

    /// <summary>A frame of honey that drips down a reel; it lies inside the reel's own frame, so that both can be seen.</summary>
    public static Node Frame(Node on, SlotTheme theme)
    {
        var frame = new Node(on, "honey").Fill();
        _ = new Image(frame, on.World.Art[theme.Own("honey-frame")]);
        _ = new Particles(new Node(frame, "drops"), new ParticleLook
        {
            Picture = theme.Own("honey-drop"),
            PerSecond = 12,
            Loops = true,
            Life = .6f,
            Size = new(22, 40),
            Speed = new(100, 180),
            Direction = -90,
            Spread = 0,
            Area = new(100, 260),
        });
        return frame;
    }

    /// <summary>Drops that spurt from the middle of a node.</summary>
    public static OneShot Splash(Node on, SlotTheme theme, float reach)
    {
        var node = new Node(on, "splash");
        List<Track> tracks = [new("", Moves.Alpha, (SplashTime * .6f, 1), (SplashTime, 0))];
        for (int i = 0; i < Drops; i++)
        {
            var arm = new Node(node, FormattableString.Invariant($"arm{i}")) { Angle = 360f * (i + .3f) / Drops };
            new Node(arm, "drop").Picture(theme.Own("honey-drop"), -reach * .14f, 0, reach * .28f);
            tracks.Add(new(arm.Name + "/drop", Moves.Y, (0, 0), (SplashTime, -reach * (i % 2 == 0 ? 1 : .65f), Ease.Out)));
            tracks.Add(new(arm.Name + "/drop", Moves.Scale, (0, .3f), (.15f, 1.1f), (SplashTime, .5f)));
        }

        return new OneShot(node, new Clip("splash", SplashTime, false, [.. tracks]));
    }

    /// <summary>Three sheets of honey pour down one after another, the queen surfaces in the last, and all drains away.</summary>
    public static OneShot Fall(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "honey-fall").Fill();
        var stage = new Node(node, "stage");
        List<Track> tracks = [new("stage", Moves.Y, (2.45f, 0), (FallTime, -Sheet - 300, Ease.In))];
        foreach (var (i, tint) in ((uint[])[0xF0D0A0, 0xF8E8D0, 0xFFFFFF]).Index())
        {
            var sheet = new Node(stage, FormattableString.Invariant($"sheet{i}"));
            sheet.Picture(theme.Own("honey-sheet"), -Sheet / 2 + 50 * (i - 1), -Sheet / 2 - 100, Sheet, Sheet + 300).Color = Color.Hex(tint);
            float starts = .09f + .13f * i;
            tracks.Add(new("stage/" + sheet.Name, Moves.Y, (starts, Sheet + 150), (starts + .62f, 0, Ease.Linear)));
        }

        var guest = new Node(stage, "guest");
        EffectKit.Rays(guest, 0, 0, 1000, .6f);
        EffectKit.Sparks(new Node(guest, "sparks"), 30, new Vector2(24, 64), new Vector2(260, 560), new Vector2(120));
        guest.Figure(theme.Own("queen-bee"), -200, -200, 400);
        tracks.Add(new("stage/guest", Moves.Scale, (.85f, 0), (1.3f, 1, Ease.OutBack), (2.4f, 1.12f)));
        tracks.Add(new("stage/guest", Moves.Angle, (.85f, -30), (1.4f, 7), (1.9f, -6), (2.4f, 4)));
        for (int i = 0; i < Drops; i++)
        {
            var bee = new Node(stage, FormattableString.Invariant($"bee{i}"));
            bee.Picture(theme.Own("bee"), -55, -50, 110);
            tracks.Add(new("stage/" + bee.Name, Moves.Scale, (1 + .04f * i, 0), (1.3f + .04f * i, 1, Ease.OutBack)));
            tracks.Add(new("stage/" + bee.Name, Moves.X, Round(i, MathF.Cos)));
            tracks.Add(new("stage/" + bee.Name, Moves.Y, Round(i, MathF.Sin)));
        }

        return new OneShot(node, new Clip("fall", FallTime, false, [.. tracks]));

        static KeyPoint[] Round(int bee, Func<float, float> axis) =>
            [.. Enumerable.Range(0, 12).Select(step => new KeyPoint(1 + .2f * step, 290 * axis(MathF.Tau * bee / Drops + .3f * step), Ease.Linear))];
    }
}
