/*
 * Lays one tall picture over a reel and drives it with two clips, a looping "idle" and a single
 * "win". Win starts the leap and the light frame together, and Rest returns the figure to idle and
 * stops the light, even in the middle of a win.
 */
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>One picture over a whole reel. When it wins the fox leaps, and a frame of light goes round him.</summary>
internal sealed class WildReel
{
    /// <summary>
    /// Shared by the leap and the light so that both end together; the fox has landed by 1.4 s, and
    /// the light fades from 1.7 s to 1.9 s.
    /// </summary>
    private const float WinTime = 1.9f;

    private static readonly ClipSet Motions = new(
        "wild-reel",
        new Clip("idle", 3, true, new Track("figure", Moves.ScaleY, (0, 1), (1.5f, 1.03f), (3, 1))),
        new Clip(
            "win",
            WinTime,
            false,
            new Track("figure", Moves.Y, (.15f, 0), (.45f, 70, Ease.Out), (.75f, 0, Ease.In), (.9f, 0), (1.15f, 44, Ease.Out), (1.4f, 0, Ease.In)),
            new Track("figure", Moves.ScaleY, (0, 1), (.15f, .86f), (.35f, 1.12f), (.75f, 1), (.85f, .9f), (1.05f, 1.08f), (1.4f, 1)),
            new Track("figure", Moves.Angle, (.15f, 0), (.45f, 8), (.8f, 0), (1.15f, -8), (1.4f, 0))));

    private readonly Animator _fox;
    private readonly OneShot _light;

    public WildReel(Node layer, SlotTheme theme, Place place)
    {
        var node = new Node(layer, "wild").Put(place);
        var figure = new Node(node, "body").Figure(theme.Own("wild-reel"), 0, 0, place.Width);
        var size = figure.SizeDelta;
        // The picture is as wide as the reel, and its parent stretches it to the full height: 300
        // high on a reel of 450 gives 1.5. The stretch lies on the parent because the clips drive
        // the figure's own ScaleY.
        figure.At(-size.X / 2, -size.Y / 2, size.X, size.Y).Parent!.Scale = new Vector2(1, place.Height / size.Y);
        _fox = new Animator(figure, Motions, "idle");
        // Reaches 14 past the reel on each side, hence 28 more in width and height.
        var light = node.Bar("slot-kit/win-frame", -14, -14, place.Width + 28, place.Height + 28).Node;
        EffectKit.Sparks(new Node(light, "stars"), 14, new Vector2(24, 50), new Vector2(10, 50), new Vector2(place.Width, place.Height));
        _light = new OneShot(light, new Clip("win", WinTime, false, new Track("", Moves.Alpha, (0, 0), (.1f, 1), (WinTime - .2f, 1), (WinTime, 0))));
    }

    public void Win()
    {
        _fox.Play("win", 0);
        _light.Play();
    }

    public void Rest()
    {
        _fox.Play("idle", 0);
        _light.Stop();
    }
}
