using System.Numerics;

namespace Kavora.Games.G015;

/// <summary>Scarabs in flight. Each swings out to the right and comes to the cabinet in a second arc; no two take the same way.</summary>
public sealed class G015_ScarabMove : ArcFlights
{
    /// <summary>What a swing leaves free of the screen's edge, in units of the world.</summary>
    private const float Margin = 1.4f;

    public G015_ScarabMove(Node screen, SlotTheme theme)
        : base(screen, theme.Own("scarab"), 120) => BeatsWings = true;

    protected override Func<float, Vector2> Way(Vector2 from, Vector2 to)
    {
        var random = World.Random;
        float edge = Node.ToWorld(new Vector2(Node.Box.X + Node.Box.W, 0)).X - Margin;
        var turn = new Vector2(Math.Min(from.X + random.Range(1f, 2f), edge), (from.Y + to.Y) / 2 + random.Range(0, .3f));
        var landing = to + new Vector2(random.Range(-.6f, .6f), 0);
        return part =>
        {
            var (sin, cos) = MathF.SinCos(part * MathF.PI);
            return part < .5f ? from + (turn - from) * new Vector2(sin, 1 - cos) : turn + (landing - turn) * new Vector2(1 - sin, -cos);
        };
    }
}
