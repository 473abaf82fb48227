using System.Numerics;

namespace Kavora.Client;

/// <summary>The town on the rim of the lobby's lower bar. Its windows light up one after another, its wheel turns, and it has fireworks for a jackpot.</summary>
public sealed class FairTown : Component
{
    private const float Top = 570;
    private const float LeftHalf = 660;
    private const float RightHalf = 650;
    private const float Whole = 1280;
    private const float RocketSeconds = .55f;
    private const float SecondsBetweenRockets = .5f;
    private const float RocketSize = 30;

    /// <summary>Slow enough not to draw the eye.</summary>
    private const float WheelSeconds = 40;

    private static readonly ClipSet Turning = new(
        "fair-wheel", new Clip("turn", WheelSeconds, true, new Track("", Moves.Angle, (0, 0), (WheelSeconds, -360, Ease.Linear))));

    /// <summary>Where rockets burst: in the gaps between the tiles.</summary>
    private static readonly (float X, float Y, Color Color)[] Bursts =
    [
        (464, 250, Color.Hex(0xFFD750)),
        (908, 200, Color.Hex(0xFF7BD5)),
        (686, 330, Color.Hex(0x6FF3E4)),
    ];

    private readonly (Node Rocket, Particles Stars)[] _fireworks;

    public FairTown(Node node)
        : base(node)
    {
        Wheel(node, 1030, 612, 58);
        node.Picture("lobby/town-left", 0, Top);
        node.Picture("lobby/town-right", RightHalf, Top);
        _ = new TownLights(node.Box("lights", 0, Top, Whole, 72));

        // In longer windows it goes on to both sides, as in a mirror.
        node.Picture("lobby/town-left", -LeftHalf, Top).Node.Scale = new Vector2(-1, 1);
        node.Picture("lobby/town-right", Whole, Top).Node.Scale = new Vector2(-1, 1);
        _fireworks = [.. Bursts.Select(burst => Firework(node, burst.X, burst.Y, burst.Color))];
        node.Touchable = false;
    }

    /// <summary>The big wheel of the fair round a point; its stand reaches further down.</summary>
    public static void Wheel(Node on, float x, float y, float size)
    {
        const float StandHead = 10;
        float scale = size / on.World.Art["lobby/fair-wheel"].Width;
        on.Picture("lobby/fair-stand", x - size / 2, y - StandHead * scale, size);
        _ = new Animator(on.Picture("lobby/fair-wheel", x - size / 2, y - size / 2, size).Node, Turning, "turn");
    }

    /// <summary>Three rockets rise from the town.</summary>
    public void Celebrate()
    {
        for (int i = 0; i < _fireworks.Length; i++)
        {
            var (rocket, stars) = _fireworks[i];
            Delay(i * SecondsBetweenRockets, () => Launch(rocket, stars));
        }
    }

    private static (Node Rocket, Particles Stars) Firework(Node on, float x, float y, Color color)
    {
        const float Ground = 600;
        var rocket = on.Picture("kit/sparkle", x - RocketSize / 2, Ground, RocketSize);
        rocket.Color = color;
        rocket.Blend = Blend.Add;
        rocket.Node.Active = false;
        var stars = new Particles(on.Box("stars", x, y, 0, 0), new ParticleLook
        {
            Picture = "kit/sparkle",
            Burst = 46,
            PerSecond = 0,
            Seconds = .1f,
            Life = 1.25f,
            Size = new Vector2(12, 36),
            Speed = new Vector2(110, 290),
            Gravity = new Vector2(0, -130),
            Color = color,
            Blend = Blend.Add,
            Most = 46,
        }, false);
        return (rocket.Node, stars);
    }

    private void Launch(Node rocket, Particles stars)
    {
        rocket.Active = true;
        rocket.Shift = Vector2.Zero;
        World.Tweens.Shift(rocket, new Vector2(0, stars.Node.Y - rocket.Y), RocketSeconds).Eased(Ease.Out).OnComplete(() =>
        {
            rocket.Active = false;
            stars.Play();
        });
    }
}
