namespace Kavora.Client;

/// <summary>How pages that fill the screen come and go. No two are seen through each other: what is on a page turns, its ground is there at once.</summary>
public static class PageKit
{
    private const float Seconds = .22f;

    /// <summary>So quickly that hardly anything stands on the ground yet.</summary>
    private const float GroundSeconds = .1f;
    private const string Appear = "appear";
    private const string TurnIn = "turn";

    private static readonly ClipSet Motion = new(
        "page",
        new Clip(Appear, GroundSeconds, false, new Track("", Moves.Alpha, (0, 0), (GroundSeconds, 1))),
        new Clip(TurnIn, Seconds, false, new Track("", Moves.Alpha, (0, 0), (Seconds, 1, Ease.In)), new Track("", Moves.Scale, (0, .95f), (Seconds, 1, Ease.Out))));

    /// <summary>Lets a whole screen come over another one. What is on its ground <see cref="Turns"/>.</summary>
    public static void Appears(Node screen) => _ = new Animator(screen, Motion, Appear);

    /// <summary>Puts a screen there without its motion, after a turn of the window that nobody is to see through it.</summary>
    public static void StandsAtOnce(Node screen) => screen.Get<Animator>()!.Play(Appear, 1);

    /// <summary>What is on a ground, without the ground, each time that it is shown.</summary>
    public static void Turns(Node page) => _ = new Animator(page, Motion, TurnIn);

    /// <summary>Turns a page in again that stood below another one.</summary>
    public static void TurnAgain(Node page) => page.Get<Animator>()!.Play(TurnIn, 0);

    /// <summary>
    /// For a screen that is removed at once: what was on it stands still, takes no press and fades, its ground last. It does not outlast a turn
    /// of the window.
    /// </summary>
    public static void Leaves(Node screen, Node ground, IEnumerable<Node> things)
    {
        var last = new Node(screen.Parent!, "last-picture") { Touchable = false }.Fill();
        var still = new Node(last, "still") { Clock = new Clock { Stands = true } }.Fill();
        var standing = new Node(still, "things").Fill();
        foreach (var thing in things.ToArray())
        {
            thing.MoveTo(standing);
        }

        ground.MoveTo(still);
        ground.SiblingIndex = 0;
        bool upright = last.World.Screen.Upright;
        last.OnForm(isUpright =>
        {
            if (isUpright != upright)
            {
                last.Destroy();
            }
        });
        last.World.Tweens.To(() => standing.Alpha, alpha => standing.Alpha = alpha, 0, Seconds - GroundSeconds, last).Eased(Ease.Linear);
        last.World.Tweens.Fade(last, 0, GroundSeconds).Eased(Ease.Linear).After(Seconds - GroundSeconds).OnComplete(last.Destroy);
    }
}
