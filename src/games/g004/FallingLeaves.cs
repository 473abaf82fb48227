using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>Small leaves that the wind blows over the whole screen as long as their object is shown.</summary>
internal static class FallingLeaves
{
    /// <param name="speed">Pixels a second of the slowest.</param>
    /// <param name="size">Of the smallest.</param>
    public static Node Over(Node screen, SlotTheme theme, float perSecond, float speed, float size)
    {
        var wind = new Node(screen, "leaves") { Active = false }.Stands(new Place(640, 240, 0, 0), new Place(360, 520, 0, 0, 1.3f));
        foreach (string leaf in (string[])["oak-leaf", "beech-leaf"])
        {
            _ = new Particles(new Node(wind, leaf), new ParticleLook
            {
                Picture = theme.Own(leaf),
                PerSecond = perSecond / 2,
                Loops = true,
                Life = 360 / speed,
                Burst = (int)perSecond,
                Size = new Vector2(size, 1.7f * size),
                Speed = new Vector2(speed, 1.8f * speed),
                Direction = -70,
                Spread = 40,
                Spin = 2.5f,
                Area = new Vector2(1400, 700),
            });
        }

        return wind;
    }
}
