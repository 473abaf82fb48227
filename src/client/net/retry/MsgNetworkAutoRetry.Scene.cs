/*
 * Builds the nodes of the retry notice and the clips that move them. Build lays out the panel,
 * then the corner sign, stores both with their texts in fields, and starts the zoom-in on the
 * panel. It returns the component itself, so a caller can chain it.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class MsgNetworkAutoRetry
{
    private const float ZoomSeconds = .5f;

    /// <summary>
    /// The tracks name the node "first", so they must agree with the name given to firstView in
    /// Build. Zooming in overshoots on purpose: scale .6 grows to 1.05 at .32 s and settles at 1 at
    /// .5 s.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "retry",
        new Clip(
            "Fx_Share_Menu_Zoom-in",
            ZoomSeconds,
            false,
            new Track("first", Moves.Scale, (0, .6f), (.32f, 1.05f), (ZoomSeconds, 1)),
            new Track("first", Moves.Alpha, (0, 0), (.12f, 1))),
        new Clip("Fx_Share_Menu_Zoom-out", ZoomSeconds, false, new Track("first", Moves.Scale, (0, 1), (ZoomSeconds, .6f, Ease.In)), new Track("first", Moves.Alpha, (0, 1), (ZoomSeconds, 0))));

    /// <summary>
    /// One full turn in 2 seconds at even speed; 0 and -360 are the same angle, so the repeat shows
    /// no jump.
    /// </summary>
    private static readonly ClipSet Clock = new("clock", new Clip("turn", 2, true, new Track("", Moves.Angle, (0, 0), (2, -360, Ease.Linear))));

    /// <summary>First a panel; once the player has put it away, a small sign in the corner.</summary>
    public MsgNetworkAutoRetry Build()
    {
        Node.Fill();
        MessageStringKey = "signin_retry";
        ButtonStringKey = "signin_retry_ok";
        firstView = new Node(Node, "first") { SizeDelta = new(660, 350) };
        firstView.Bar("kit/panel-nineslice", 0, 0, 660, 350).Hit = true;
        // Centred by hand: 282 + 96 + 282 is the panel's width of 660. A new panel width needs a
        // new x here and for the button.
        Turning(firstView, 282, 36, 96);
        MessageText = firstView.Paragraph("", 40, 140, 580, 84, Looks.Row, Align.Middle);
        MessageText.AlignY = AlignY.Middle;
        ButtonText = ButtonKit.TextOf(ButtonKit.Long(firstView, Tone.Purple, "", 210, 232, 240, 80, ShowViewZoomOut));
        nextView = new Node(Node, "next") { AnchorMin = Vector2.One, AnchorMax = Vector2.One, Position = new(-60, -60), SizeDelta = new(80, 80) };
        nextView.Picture("kit/round-frame", 0, 0, 80);
        Turning(nextView, 15, 15, 50);
        animator = new Animator(Node, Motion, ZOOM_IN_ANIMATION_RESOURCE_NAME);
        // Comes last because both texts were made empty, and the keys and text fields must be in
        // place by now.
        ChangeLanguage(LanguageManager.CurrentLanguage);
        return this;
    }

    private static void Turning(Node on, float x, float y, float size) => _ = new Animator(on.Picture("kit/clock", x, y, size).Node, Clock, "turn");
}
