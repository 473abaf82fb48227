/*
 * Builds the bet meter and its two animators. Place puts it on the bar and calls the private
 * constructor, which nests track, fill, words and icon under one node. The logic in the other half
 * resizes the fill, scales the icon and sets the two flags the animators react to.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class BetStampMeter : Component, IPauseSystemListener
{
    private const float Width = 380;
    private const float Height = 52;

    private static readonly ClipSet Popping = new(
        "stamp-meter",
        new Clip("closed", .1f),
        new Clip("opening", .3f, false, new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip("closing", .4f, false, new Track("", Moves.Alpha, (0, 1), (.4f, 0))));

    private static readonly ClipSet Shining = new(
        "stamp-meter-icon",
        new Clip("rest", .1f),
        new Clip("max", .6f, true, new Track("", Moves.Angle, (0, 0), (.15f, 8), (.45f, -8), (.6f, 0))));

    private BetStampMeter(Node node)
        : base(node)
    {
        entireThingRectTransform = new Node(node, "meter").Fill();
        entireThingRectTransform.Bar("kit/notice", 0, 0, Width, Height);
        var track = entireThingRectTransform.Bar("kit/progress-track", 46, 7, meterMaxWidth, 38).Node;
        meterRectTransform = track.Bar("kit/progress-fill", 0, 0, 0, 38).Node;
        // The pivot on the left edge makes the fill grow to the right only.
        meterRectTransform.Pivot = new Vector2(0, .5f);
        meterRectTransform.At(0, 0, 0, 38);
        track.TextInside("", Looks.Row with { Edge = 6 }, 24, .48f).Says("stamps_chance");
        // A box without size, with the picture of 50 drawn from -25, so scaling works about the
        // middle. Grow scales this box while the clip turns the child, and the two do not disturb
        // each other.
        stampIconRectTransform = entireThingRectTransform.Box("icon", 28, 25, 0, 0);
        stampIconAnimator = new Animator(new Node(stampIconRectTransform, "album"), Shining, "rest").On(MAX, "max").On("!" + MAX, "rest");
        stampIconAnimator.Node.Picture("kit/album", -25, -25, 50);
        entireThingAnimator = new Animator(entireThingRectTransform, Popping, "closed").On(Open, "opening").On("!" + Open, "closing");
    }

    /// <summary>Puts the meter on the bottom bar's rim above the bet, clear of the reels and of the win. It goes where the bar goes.</summary>
    public static BetStampMeter Place(Node bar)
    {
        var place = bar.Box("stamp-meter", 0, 0, Width, Height).Stands(new Place(84, -4, Width, Height, .66f), new Place(10, 105, Width, Height, .66f));
        place.Aside = -1;
        return new BetStampMeter(place);
    }
}
