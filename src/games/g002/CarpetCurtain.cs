/*
 * Builds the nodes of the cut-scene and the clip that moves them. Build returns the controller
 * with its node switched off; G002_GameManager.CutScene plays Motion, changes the scene after
 * Covers seconds and switches the node off when the clip is over. The tracks find their nodes by
 * path, so a name in Build and its path in Motion must change together.
 */
using System.Numerics;

namespace Kavora.Games.G002;

/// <summary>The bazaar's cut-scene: two carpets close over the screen, the peacock shows itself under the stall's roof, and they part again.</summary>
internal static class CarpetCurtain
{
    /// <summary>Seconds from its start until the scene may change.</summary>
    public const float Covers = .5f;

    /// <summary>
    /// The carpets are shut from Moving to Parts, .35 to 1.15 seconds; Covers has to stay between
    /// the two, or the change of scene would be seen.
    /// </summary>
    private const float Moving = .35f;
    private const float Parts = 1.15f;
    private const float Ends = 1.5f;
    /// <summary>
    /// A little more than the 640 of each half, so that an open carpet clears the screen by 20.
    /// </summary>
    private const float Away = 660;

    /// <summary>
    /// The guest grows from .2 to .5 seconds, swells slightly until 1.05 and is gone at 1.3, before
    /// the carpets are fully open.
    /// </summary>
    public static readonly Clip Motion = new(
        "cut-scene",
        Ends,
        false,
        Closes("cloth/left", Moves.X, -Away),
        Closes("cloth/right", Moves.X, Away),
        Closes("cloth/top", Moves.Y, Away),
        Closes("cloth/bottom", Moves.Y, -Away),
        Closes("edge/stall/roof", Moves.Y, Away / 2),
        new Track("middle/guest", Moves.Scale, (.2f, 0), (Covers, 1, Ease.OutBack), (Parts - .1f, 1.1f), (Parts + .15f, 0, Ease.In)));

    public static AnimatorCtrl Build(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "cut-scene") { Window = WindowFit.Form }.Fill();
        // Unseen, but it takes touches, which keeps them from the game while the cut-scene is
        // active.
        _ = new Image(node, theme.World.Art.White) { Color = Color.Clear, Hit = true };
        var cloth = new Node(node, "cloth") { Window = WindowFit.Covers }.Fill();
        Node[] wide = [Half("left", 0, 0, 640, 720), Half("right", 640, 0, 640, 720)];
        Node[] tall = [Half("top", 0, 0, 720, 640), Half("bottom", 0, 640, 720, 640)];
        node.OnForm(upright =>
        {
            // The clip moves all four halves; the form of the screen decides which pair is seen.
            Array.ForEach(wide, half => half.Active = !upright);
            Array.ForEach(tall, half => half.Active = upright);
        });

        var guest = new Node(new Node(node, "middle").Stands(new Place(640, 400, 0, 0), new Place(360, 640, 0, 0)), "guest");
        EffectKit.WinBeams(guest, 0, 0, 1100, .7f);
        _ = new FittedImage(guest.Box("peacock", -200, -200, 400, 400), theme.World.Art[theme.Own("peacock")]);
        var edge = new Node(node, "edge") { Window = WindowFit.Top }.Fill();
        var stall = new Node(edge, "stall") { Window = WindowFit.Covers, Pivot = new Vector2(.5f, 1) }.Fill();
        // The factors bring the roof's width of 920 to 1280 or 720, the full width in either form.
        Stall.Roof(stall.Box("roof", 0, 0, 920, 132).Stands(new Place(0, -8, 920, 132, 1280 / 920f), new Place(0, -4, 920, 132, 720 / 920f)), theme);
        var curtain = new AnimatorCtrl(node) { animator = new Animator(node, new ClipSet("cut-scene", Motion)) };
        node.Active = false;
        return curtain;

        Node Half(string name, float x, float y, float width, float height)
        {
            var half = cloth.Box(name, x, y, width, height);
            _ = new Image(half, theme.World.Art.White) { Color = theme.Colour("enamelDark", 0x5A0A36) };
            half.Picture(theme.Own("carpet-tall"), 0, 0, width, height);
            return half;
        }
    }

    /// <summary>
    /// Starts and ends at the offset and rests at zero between: the left carpet goes from -660 to
    /// 0, waits, and returns to -660.
    /// </summary>
    private static Track Closes(string path, Moves move, float from) =>
        new(path, move, (0, from), (Moving, 0, Ease.Out), (Parts, 0), (Ends, from, Ease.In));
}
