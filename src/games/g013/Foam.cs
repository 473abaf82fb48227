using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>Small bubbles in the water.</summary>
internal static class Foam
{
    private static readonly ParticleLook Look = new() { Picture = "g013/foam", Spread = 16, Area = new Vector2(1280, 20) };

    /// <summary>A few bubbles that rise over the whole screen, for ever.</summary>
    public static Node Rising(Node screen, float perSecond) =>
        new Particles(Ground(screen), Look with { PerSecond = perSecond, Loops = true, Life = 7, Size = new(12, 36), Speed = new(70, 130) }).Node;

    /// <summary>Many bubbles that rush up when played.</summary>
    public static Particles Surge(Node screen, float seconds) =>
        new(Ground(screen), Look with { PerSecond = 70, Seconds = seconds, Life = 1.5f, Size = new(24, 90), Speed = new(420, 760) }, false);

    /// <summary>What a bubble bursts into.</summary>
    public static Particles Burst(Node on, string picture = "g013/foam") =>
        new(
            new Node(on, "burst"),
            new ParticleLook { Picture = picture, Burst = 12, PerSecond = 0, Life = .45f, Size = new(14, 34), Speed = new(140, 300) },
            false);

    /// <summary>Small coins that stream up a reel.</summary>
    public static Node Stream(Node frame, string coin) => new Particles(
        new Node(frame, "stream"),
        Look with { Picture = coin, PerSecond = 16, Loops = true, Life = .6f, Size = new(28, 48), Spread = 4, Speed = new(160, 260), Area = new(110, 320) })
        .Node;

    private static Node Ground(Node screen) => new Node(screen, "foam").Stands(new Place(640, 640, 0, 0), new Place(360, 1000, 0, 0));
}
