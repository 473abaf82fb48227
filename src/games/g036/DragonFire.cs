/*
 * Builds the burning transition and returns it as a one-shot that the caller has to play. Rows of
 * flames over a gradient form the fire, and two dragons cross in front of it, a small one first
 * and a large one after it. Covered is both the moment for exchanging the scene and a time inside
 * the tracks, so changing it shifts the animation too.
 */
using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>The way into free games and back: the dragon passes twice and sets the screen on fire. The fire dies down over a new sky.</summary>
internal static class DragonFire
{
    /// <summary>The fire hides all after so many seconds.</summary>
    public const float Covered = 1.6f;

    private const float Seconds = 4;
    private const int Tongues = 13;
    private const float Apart = 108;

    public static OneShot Over(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "dragon-fire").Fill();
        _ = new Image(new Node(node, "night").Fill(), node.World.Art.White) { Color = Color.Hex(0x12062E), Hit = true };
        // With the pivot's y at 0, ScaleY stretches the fire from one edge instead of from its
        // middle.
        var fire = new Node(node, "fire") { Pivot = new Vector2(.5f, 0) }.Stands(new Place(0, 0, 1280, 720), new Place(0, 0, 720, 1280));
        var blaze = new GradientBox(new Node(fire, "blaze").Fill(), Color.Hex(0xFF9A3A), Color.Hex(0xC3202A));
        AddRow(fire, theme, -150, 190);
        foreach (int row in (int[])[0, 1, 2, 3, 4])
        {
            // Five rows at y 60, 270, 480, 690 and 900, their flames growing from 200 to 260.
            AddRow(blaze.Node, theme, 60 + row * 210, 200 + row * 15);
        }

        AddDragon(node, theme, "far", 250, 240);
        AddDragon(node, theme, "near", 620, 330);
        // The night reaches only .6, so it is the fire that hides the scene. It is at full height
        // from 1.55 s to 1.9 s, and Covered has to fall in between.
        return new OneShot(node, new Clip(
            "burn",
            Seconds,
            false,
            new Track("night", Moves.Alpha, (0, 0), (.4f, .6f), (Covered, .6f), (2.4f, 0)),
            new Track("far", Moves.X, (.1f, 1300), (1, -1300, Ease.Linear)),
            new Track("near", Moves.X, (.8f, 1500), (1.3f, 100, Ease.Out), (1.9f, -1700, Ease.In)),
            new Track("near", Moves.Y, (.8f, 200), (1.3f, 0), (1.9f, 300)),
            new Track("fire", Moves.ScaleY, (1.15f, 0), (Covered - .05f, 1.04f, Ease.Out), (1.9f, 1), (2.4f, .62f), (2.6f, .7f), (3.3f, .2f), (Seconds, 0)),
            new Track("fire", Moves.Alpha, (2.8f, 1), (Seconds, 0))));
    }

    private static void AddRow(Node on, SlotTheme theme, float y, float width)
    {
        for (int i = 0; i < Tongues; i++)
        {
            // Every third flame, from i = 1, is a fifth larger. For width 200 it measures 240 and
            // its y shifts by -56, which keeps y + 1.4 * size equal along the row.
            float size = width * (i % 3 == 1 ? 1.2f : 1);
            on.Picture(theme.Own("flame"), i * Apart - 60, y + (width - size) * 1.4f, size);
        }
    }

    /// <summary>
    /// The name has to match the dragon's tracks. Upright screens place it 1.6 times as far along
    /// y: 240 becomes 384.
    /// </summary>
    private static void AddDragon(Node on, SlotTheme theme, string name, float size, float y) =>
        FlyingDragon.Add(new Node(on, name).Stands(new Place(640, y, 0, 0), new Place(360, y * 1.6f, 0, 0)), theme, size);
}
