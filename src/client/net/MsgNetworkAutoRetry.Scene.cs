/*
 * Builds the two views of the retry notice and the clips that zoom the first one. Build fills the
 * fields for both views, the texts and the animator, and returns the component itself, so it can
 * be chained behind the constructor.
 */
namespace Kavora.Client;

public partial class MsgNetworkAutoRetry
{
    private const float ZoomSeconds = .5f;

    /// <summary>
    /// Both clips address their node by the name "first", which the box made in Build must keep.
    /// Zooming in overshoots: scale .6 grows to 1.05 at .32 s and settles at 1 at .5 s, while the
    /// alpha is full after .12 s.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "retry",
        new Clip("Fx_Share_Menu_Zoom-in", ZoomSeconds, false, new Track("first", Moves.Scale, (0, .6f), (.32f, 1.05f), (ZoomSeconds, 1)), new Track("first", Moves.Alpha, (0, 0), (.12f, 1))),
        new Clip("Fx_Share_Menu_Zoom-out", ZoomSeconds, false, new Track("first", Moves.Scale, (0, 1), (ZoomSeconds, .6f, Ease.In)), new Track("first", Moves.Alpha, (0, 1), (ZoomSeconds, 0))));

    /// <summary>First a panel; once the player has put it away, a small sign in the corner.</summary>
    public MsgNetworkAutoRetry Build()
    {
        Node.Fill();
        MessageStringKey = "signin_retry";
        ButtonStringKey = "signin_retry_ok";
        firstView = Node.Box("first", 300, 170, 680, 360);
        firstView.Bar("kit/panel-nineslice", 0, 0, 680, 360).Hit = true;
        // Centred in the 680 wide panel: 290 + 100 / 2 = 340.
        Turning(firstView, 290, 34, 100);
        MessageText = firstView.Paragraph("", 50, 146, 580, 90, Looks.Row, Align.Middle);
        MessageText.AlignY = AlignY.Middle;
        ButtonText = ButtonKit.TextOf(ButtonKit.Long(firstView, Tone.Purple, "", 210, 250, 260, 84, ShowViewZoomOut));
        nextView = Node.Box("next", 1180, 20, 80, 80);
        nextView.Picture("kit/well", 0, 0, 80);
        Turning(nextView, 14, 14, 52);
        animator = new Animator(Node, Motion, ZOOM_IN_ANIMATION_RESOURCE_NAME);
        return this;
    }

    private static void Turning(Node on, float x, float y, float size) => _ = new LoadingRun(on.Picture("kit/clock", x, y, size).Node);
}
