/*
 * Builds two looping lightning effects as nodes that carry their own animators, so a caller only
 * has to keep the node and switch it. Surge hands back an inactive frame round a piece, while
 * Thunder fills its parent and runs at once. Thunder's tracks find their bolts by the child names
 * "near" and "far", which must stay the same in both places.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lightning in all its forms, drawn and flickering.</summary>
internal static class StormKit
{
    private const float Flicker = .07f;

    /// <summary>
    /// The two axes flip at different times, so one loop of 0.28 shows four mirrorings: none, X
    /// from 0.08, both from 0.15, Y alone from 0.22.
    /// </summary>
    private static readonly ClipSet Crackling = new("surge", new Clip(
        "crackle",
        4 * Flicker,
        true,
        new Track("", Moves.ScaleX, (0, 1), (Flicker, 1.04f), (Flicker + .01f, -1), (3 * Flicker, -1.04f), (3 * Flicker + .01f, 1)),
        new Track("", Moves.ScaleY, (0, 1), (2 * Flicker, 1.03f), (2 * Flicker + .01f, -1), (4 * Flicker, -1.03f)),
        new Track("", Moves.Alpha, (0, 1), (Flicker, .75f), (2 * Flicker, 1), (3 * Flicker, .8f), (4 * Flicker, 1))));

    /// <summary>
    /// The near bolt flashes from 0.9 to 1.4 and the far one from 3.1 to 3.6; the sky is dark in
    /// between.
    /// </summary>
    private static readonly ClipSet Thundering = new("thunder", new Clip(
        "thunder",
        5,
        true,
        new Track("near", Moves.Alpha, (0, 0), (.9f, 0), (.94f, .9f), (1.02f, .2f), (1.08f, .8f), (1.4f, 0)),
        new Track("far", Moves.Alpha, (0, 0), (3.1f, 0), (3.14f, .7f), (3.2f, .1f), (3.26f, .6f), (3.6f, 0))));

    /// <summary>Lightning that runs round a piece and a little beyond its edges; off at first.</summary>
    public static Node Surge(Node round, SlotTheme theme)
    {
        const float Beyond = .17f;
        var room = new Node(round, "surge") { AnchorMin = new Vector2(-Beyond), AnchorMax = new Vector2(1 + Beyond), Active = false };
        var ring = new Image(new Node(room, "ring").Fill(), round.World.Art[theme.Own("surge")]);
        _ = new Animator(ring.Node, Crackling, "crackle");
        return room;
    }

    /// <summary>Now and then a bolt lights up the sky.</summary>
    public static Node Thunder(Node on)
    {
        var sky = new Node(on, "thunder").Fill();
        new Node(sky, "near").Stands(new Place(650, 40, 0, 0), new Place(150, 90, 0, 0, 1.4f)).Picture("slot-kit/bolt", -60, 0, 150);
        new Node(sky, "far").Stands(new Place(1190, 230, 0, 0), new Place(600, 90, 0, 0, 1.2f)).Picture("slot-kit/bolt", -60, 0, 130);
        _ = new Animator(sky, Thundering, "thunder");
        return sky;
    }
}
