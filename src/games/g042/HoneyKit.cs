namespace Kavora.Games.G042;

/// <summary>Honey in motion: drops, splashes, and a frame of it.</summary>
internal static class HoneyKit
{
    private const int Drops = 8;
    private const float SplashTime = .6f;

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
}
