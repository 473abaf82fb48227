/*
 * Builds the short effects of the respin's board: running runes, a puff of dust and a strike of
 * lightning. Each method hangs a new node under the given one and returns a OneShot to play it. In
 * the clips a track with an empty name moves that node itself, and a named one moves the child of
 * that name.
 */
using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>The lights of the respin's board. Each stands in the middle of its node.</summary>
internal static class RespinEffects
{
    /// <summary>Runes run down a board of this height, from its upper edge.</summary>
    public static OneShot Runes(Node top, SlotTheme theme, float width, float height, string name)
    {
        const float Time = .9f;
        var band = new Node(top, name);
        band.Picture(theme.Own("rune-band"), -width / 2, -20, width);
        // A board 400 high sends the band 320 down; it fades over the last .2 seconds.
        return new OneShot(band, new Clip(
            name,
            Time,
            false,
            new Track("", Moves.Y, (0, 0), (Time, 80 - height, Ease.InOut)),
            new Track("", Moves.Alpha, (0, 0), (.12f, 1), (Time - .2f, 1), (Time, 0))));
    }

    public static OneShot Dust(Node cell, SlotTheme theme)
    {
        var dust = new Node(cell, "dust");
        // Half of the width lies left of the node, so the dust spreads evenly to both sides as it
        // grows.
        dust.Picture(theme.Own("dust"), -84, -48, 168);
        return new OneShot(dust, new Clip(
            "dust", .6f, false, new Track("", Moves.Scale, (0, .85f), (.6f, 1.35f, Ease.Out)), new Track("", Moves.Alpha, (0, 1), (.3f, 1), (.6f, 0))));
    }

    /// <summary>Bolts flicker down on a point, which sparks.</summary>
    public static OneShot Bolt(Node on)
    {
        var node = on.Box("bolt", 0, 0, 0, 0);
        EffectKit.WinBeams(node, 0, 0, 380);
        new Node(node, "thick").Picture("slot-kit/bolt", -130, -650, 260);
        new Node(node, "thin") { Angle = -24 }.Picture("slot-kit/bolt", -80, -400, 160);
        EffectKit.Sparks(new Node(node, "stars"), 50, new Vector2(20, 50), new Vector2(200, 420));
        // The thick bolt dips to .3 and flares up again, which makes the flicker. Both bolts are
        // gone by .8, and the rest fades until 1.1.
        return new OneShot(node, new Clip(
            "strike",
            1.1f,
            false,
            new Track("thick", Moves.Alpha, (0, 1), (.15f, 1), (.22f, .3f), (.3f, 1), (.6f, 1), (.8f, 0)),
            new Track("thin", Moves.Alpha, (.1f, 0), (.16f, 1), (.4f, 1), (.55f, 0)),
            new Track("", Moves.Alpha, (0, 1), (.8f, 1), (1.1f, 0))));
    }
}
