using System.Numerics;

namespace Kavora.Client;

public sealed partial class BetStampMeter : Component, IPauseSystemListener
{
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
        var track = entireThingRectTransform.Bar("kit/progress-track", 30, 12, 344, 36);
        meterRectTransform = track.Node.Bar("kit/progress-fill", 0, 0, 0, 36).Node;
        meterRectTransform.Pivot = new Vector2(0, .5f);
        meterRectTransform.At(0, 0, 0, 36);
        stampIconRectTransform = entireThingRectTransform.Box("icon", 30, 30, 0, 0);
        stampIconAnimator = new Animator(new Node(stampIconRectTransform, "album"), Shining, "rest").On(MAX, "max").On("!" + MAX, "rest");
        stampIconAnimator.Node.Picture("kit/album", -34, -34, 68);
        entireThingAnimator = new Animator(entireThingRectTransform, Popping, "closed").On(Open, "opening").On("!" + Open, "closing");
    }

    /// <summary>Above the bet of a machine.</summary>
    public static BetStampMeter Place(Node screen) => new(screen.Box("stamp-meter", 18, 546, 380, 60).Stands(new Place(18, 546, 380, 60), new Place(14, 1044, 380, 60, .66f)));
}
