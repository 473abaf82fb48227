/*
 * Builds the glowing effects behind the prizes of the sixth reel. Build makes one node for each
 * symbol from 1 to 9 under the given middle node and leaves them all inactive; FastReel.Flash
 * later switches on the one whose place matches the prize. Jackpots are a spray of gems with fire
 * added, coin and cat are a plain spray, and multipliers are a turning ring of lanterns.
 */
using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>How each prize of the sixth reel shines: jackpots burn and throw their gems, coin and cat scatter their like, and lanterns circle.</summary>
internal static class FastFlashes
{
    private const float Orbit = 92;
    private const float Lantern = 52;

    /// <summary>
    /// The ring turns by -360 degrees in 2 seconds while Hang turns each lantern by 360 in the same
    /// time. The two cancel out, so lanterns circle without tipping over; change both together.
    /// </summary>
    private static readonly ClipSet Round = new("lanterns", new Clip("turn", 2, true, new Track("", Moves.Angle, (0, 0), (2, -360, Ease.Linear))));
    private static readonly ClipSet Hang = new("lantern", new Clip("turn", 2, true, new Track("", Moves.Angle, (0, 0), (2, 360, Ease.Linear))));

    /// <summary>Builds the flashes in the order of the reel's symbols from 1 on, all switched off.</summary>
    public static Node[] Build(Node middle, SlotTheme theme)
    {
        // Place i belongs to symbol i + 1, as FastReel.Flash counts: the coin is fifth for symbol
        // 5, x2 is sixth for symbol 6, the cat ninth for symbol 9.
        Node[] flashes =
        [
            Jackpot(middle, theme, "mini", 1), Jackpot(middle, theme, "minor", 2), Jackpot(middle, theme, "major", 3), Jackpot(middle, theme, "grand", 4),
            Spray(middle, theme.Own("oban"), 6),
            Lanterns(middle, theme, 2), Lanterns(middle, theme, 3), Lanterns(middle, theme, 5),
            Spray(middle, theme.Own("clay-cat"), 8),
        ];
        Array.ForEach(flashes, flash => flash.Active = false);
        return flashes;
    }

    private static Node Jackpot(Node middle, SlotTheme theme, string name, int rank)
    {
        // Higher jackpots throw more and burn wider: rank 1 gives 4 gems a second and a width of
        // 60, rank 4 gives 16 and 90.
        var flash = Spray(middle, "slot-kit/gem-" + name, 4 * rank);
        float width = 50 + 10 * rank;
        JackpotFire.Light(flash, theme, (-72, 56, width, -16), (72, 56, width, 16));
        return flash;
    }

    private static Node Spray(Node middle, string picture, float perSecond)
    {
        var flash = middle.Box("spray", 0, 0, 0, 0);
        var look = new ParticleLook { Picture = picture, PerSecond = perSecond, Loops = true, Life = .8f, Size = new(26, 44), Speed = new(200, 300) };
        _ = new Particles(flash.Box("source", 0, -50, 0, 0), look with { Spread = 110, Gravity = new Vector2(0, -300) });
        return flash;
    }

    private static Node Lanterns(Node middle, SlotTheme theme, int count)
    {
        var ring = middle.Box("lanterns", 0, 0, 0, 0);
        for (int i = 0; i < count; i++)
        {
            // Spreads the lanterns evenly round the circle. With a count of 2 the angles are 0 and
            // half a turn, so the centres lie at x 92 and -92; half the lantern's size is taken
            // off to get its corner.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / count);
            _ = new Animator(ring.Picture(theme.Own("fast-lantern"), cos * Orbit - Lantern / 2, sin * Orbit - Lantern / 2, Lantern).Node, Hang, "turn");
        }

        _ = new Animator(ring, Round, "turn");
        return ring;
    }
}
