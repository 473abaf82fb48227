/*
 * Builds a full-screen transition from nodes and returns it as a one-shot that the caller has to
 * play. A dark backdrop hides the scene while a ring of flames and the dragon move in front of it.
 * Covered tells the caller when the scene behind may be exchanged. The tracks address the nodes by
 * name, so names and paths have to change together.
 */
using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>The way into the Wyrmcrown games and back: a ring of fire opens, and the crowned dragon leaps out of it.</summary>
internal static class CrownOfFire
{
    /// <summary>The screen is hidden after so many seconds.</summary>
    public const float Covered = 1;

    private const float Seconds = 3.35f;
    private const int Tongues = 18;
    private const float Radius = 250;
    private const float Dragon = 340;

    public static OneShot Over(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "crown-of-fire").Fill();
        _ = new GradientBox(new Node(node, "night").Fill(), Color.Hex(0x7A1E6A), Color.Hex(0x1C0836)) { Hit = true };
        var middle = new Node(node, "middle").Stands(new Place(640, 360, 0, 0), new Place(360, 600, 0, 0, .8f));
        EffectKit.Rays(new Node(middle, "light"), 0, 0, 1300, .9f);
        var ring = new Node(middle, "ring");
        for (int i = 0; i < Tongues; i++)
        {
            // Steps of 20 degrees: i = 3 gives 60 degrees, a position of about (217, 125) and an
            // angle of -60, so each flame turns along with its place on the ring.
            float turn = MathF.Tau * i / Tongues;
            var tongue = new Node(ring, "tongue") { Position = Radius * new Vector2(MathF.Sin(turn), MathF.Cos(turn)), Angle = -360f * i / Tongues };
            tongue.Picture(theme.Own("flame"), -60, -130, 120);
        }

        var dragon = new Node(middle, "dragon");
        EffectKit.Sparks(new Node(dragon, "sparks"), 30, new Vector2(24, 64), new Vector2(260, 560), new Vector2(120));
        // Offset by half its size, 170, so that the dragon grows and tilts about its own middle.
        dragon.Figure(theme.Own("crowned-dragon-wild"), -Dragon / 2, -Dragon / 2, Dragon, isBare: true);
        // The night is opaque from .85 s to 2.1 s. Covered, 1 s, has to stay within that span, or
        // the change of scene would be seen.
        return new OneShot(node, new Clip(
            "open",
            Seconds,
            false,
            new Track("night", Moves.Alpha, (.35f, 0), (.85f, 1), (2.1f, 1), (2.8f, 0)),
            new Track("middle/light", Moves.Alpha, (.6f, 0), (1, 1), (2, 1), (2.5f, 0)),
            new Track("middle/ring", Moves.Scale, (0, 0), (.8f, 1, Ease.Out), (2, 1.1f), (Seconds, 4.2f, Ease.In)),
            new Track("middle/ring", Moves.Angle, (0, 0), (Seconds, 300, Ease.Linear)),
            new Track("middle/ring", Moves.Alpha, (2.6f, 1), (Seconds, 0)),
            new Track("middle/dragon", Moves.Scale, (.5f, 0), (.95f, 1.15f, Ease.Out), (1.1f, 1), (1.9f, 1.05f), (2.05f, .9f), (2.6f, 3, Ease.In)),
            new Track("middle/dragon", Moves.Angle, (.9f, 0), (1.15f, -6), (1.45f, 6), (1.75f, -4), (2, 0)),
            new Track("middle/dragon", Moves.Alpha, (2.2f, 1), (2.6f, 0))));
    }
}
