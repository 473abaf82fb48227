/*
 * Builds the retry view's nodes and clips in code. Build makes the panel with its clock, message
 * and button, then the small sign with a clock of its own, and last the animator and the texts. It
 * fills the node and label fields that the showing, hiding and translating methods use, so it has
 * to run before them.
 */
using System.Numerics;

namespace Kavora.Client;

public partial class MsgNetworkAutoRetry
{
    private const float ZoomSeconds = .5f;

    /// <summary>
    /// The tracks move the panel alone. It grows from .6 to 1.05 at .32 seconds and settles at 1 at
    /// .5, but is opaque from .12 on.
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

    private static readonly ClipSet Clock = new("clock", new Clip("turn", 2, true, new Track("", Moves.Angle, (0, 0), (2, -360, Ease.Linear))));

    /// <summary>First a panel; once the player has put it away, a small sign in the corner.</summary>
    public MsgNetworkAutoRetry Build()
    {
        Node.Fill();
        MessageStringKey = "signin_retry";
        ButtonStringKey = "signin_retry_ok";

        // Below the house's sign, where the gates would open: it stands over the bar that has stopped, and the sign stays whole.
        firstView = new Node(Node, "first").Stands(new Place(190, 550, 900, 138), new Place(20, 836, 900, 138, 680 / 900f));
        var board = firstView.Bar("kit/panel-nineslice", 0, 0, 900, 138);
        board.CutScale = .7f;
        board.Hit = true;
        Turning(firstView, 36, 24, 86);
        MessageText = firstView.Paragraph("", 136, 19, 514, 96, Looks.Row, Align.Middle);
        MessageText.AlignY = AlignY.Middle;
        ButtonText = ButtonKit.TextOf(ButtonKit.Long(firstView, Tone.Purple, "", 664, 27, 200, 80, ShowViewZoomOut));
        // Equal anchors pin the sign to a corner and keep it 80 by 80 on a screen of any size.
        nextView = new Node(Node, "next") { AnchorMin = Vector2.One, AnchorMax = Vector2.One, Position = new(-60, -60), SizeDelta = new(80, 80) };
        nextView.Picture("kit/round-frame", 0, 0, 80);
        Turning(nextView, 15, 15, 50);
        animator = new Animator(Node, Motion, ZOOM_IN_ANIMATION_RESOURCE_NAME);
        // Needs the labels and both keys from above, as it writes the texts at once.
        ChangeLanguage(LanguageManager.CurrentLanguage);
        return this;
    }

    /// <summary>
    /// Each clock has its own animator, so it keeps turning when HideFirstView switches the panel's
    /// animator off.
    /// </summary>
    private static void Turning(Node on, float x, float y, float size) => _ = new Animator(on.Picture("kit/clock", x, y, size).Node, Clock, "turn");
}
