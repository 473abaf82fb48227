namespace Kavora.Client;

/// <summary>Large words that come over the reels for a moment.</summary>
public static class CaptionKit
{
    /// <param name="screen">The whole screen.</param>
    /// <param name="text">Key of the words.</param>
    /// <param name="picture">Stands above them.</param>
    /// <param name="seconds">From its coming until it has gone.</param>
    public static OneShot Caption(Node screen, string text, string picture, float seconds)
    {
        var node = new Node(screen, "caption").Fill();
        var body = new Node(new Node(node, "place").Stands(new Place(640, 370, 0, 0), new Place(360, 700, 0, 0)), "body");
        EffectKit.WinLight(body, 0, -20, 860, 560, .8f);
        EffectKit.WinBeams(body, 0, -40, 860);
        body.Figure(picture, -100, -200, 200);
        body.Text("", 0, 50, new TextLook(76, Face.Gold, 14), fit: 660).Says(text);
        return new OneShot(node, new Clip(
            "caption",
            seconds,
            false,
            new Track("place/body", Moves.Scale, (0, 0), (.35f, 1, Ease.OutBack), (seconds - .25f, 1.05f), (seconds, 1.4f, Ease.In)),
            new Track("place/body", Moves.Alpha, (0, 1), (seconds - .25f, 1), (seconds, 0))));
    }
}
