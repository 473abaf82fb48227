namespace Kavora.Client;

/// <summary>How pages that fill the screen come and go.</summary>
public static class PageKit
{
    private const float Seconds = .22f;
    private const string Appear = "appear";

    private static readonly ClipSet Motion = new(
        "page",
        new Clip(Appear, Seconds, false, new Track("", Moves.Alpha, (0, 0), (Seconds, 1))),
        new Clip("turn", Seconds, false, new Track("", Moves.Alpha, (0, 0), (Seconds, 1)), new Track("", Moves.Scale, (0, .95f), (Seconds, 1, Ease.Out))));

    /// <summary>The whole screen, with its ground.</summary>
    public static void Appears(Node screen) => _ = new Animator(screen, Motion, Appear);

    /// <summary>After a turn of the window, which nobody is to see through the screen.</summary>
    public static void StandsAtOnce(Node screen) => screen.Get<Animator>()!.Play(Appear, 1);

    /// <summary>One of several on the same ground, each time that it is shown.</summary>
    public static void Turns(Node page) => _ = new Animator(page, Motion, "turn");

    /// <summary>For a screen that is removed at once: what was on it stands still, takes no press and fades. It does not outlast a turn of the window.</summary>
    public static void Leaves(Node screen, IEnumerable<Node> parts)
    {
        var last = new Node(screen.Parent!, "last-picture") { Touchable = false }.Fill();
        var still = new Node(last, "still") { Clock = new Clock { Stands = true } }.Fill();
        foreach (var part in parts.ToArray())
        {
            part.MoveTo(still);
        }

        bool upright = last.World.Screen.Upright;
        last.OnForm(isUpright =>
        {
            if (isUpright != upright)
            {
                last.Destroy();
            }
        });
        last.World.Tweens.Fade(last, 0, Seconds).Eased(Ease.Linear).OnComplete(last.Destroy);
    }
}
