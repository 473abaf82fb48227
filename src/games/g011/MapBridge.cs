/*
 * Draws a bridge as planks with a hidden splash above them, both on one spot. Set switches the
 * planks to a still clip, shown or unseen, while Sink starts the fall and the splash together, so
 * their times count from the same moment.
 */
namespace Kavora.Games.G011;

/// <summary>A bridge that leads back once: then it sways, tips over and sinks into the brook.</summary>
internal sealed class MapBridge
{
    private static readonly ClipSet Motions = new(
        "bridge",
        new Clip("stand", 1, false, new Track("", Moves.Alpha, (0, 1))),
        new Clip("gone", 1, false, new Track("", Moves.Alpha, (0, 0))),
        new Clip(
            "sink",
            1,
            false,
            new Track("", Moves.Angle, (0, 0), (.08f, 7), (.16f, -7), (.24f, 9), (.32f, -9), (.8f, 80, Ease.In)),
            new Track("", Moves.Scale, (.3f, 1), (.4f, 1.15f), (.8f, .2f, Ease.In)),
            new Track("", Moves.Alpha, (0, 1), (.7f, 1), (.8f, 0))));

    private readonly Animator _planks;
    private readonly OneShot _splash;

    public MapBridge(Node spot, SlotTheme theme)
    {
        var planks = new Node(spot, "planks");
        planks.Picture(theme.Own("bridge"), -40, -87.5f, 80);
        _planks = new Animator(planks, Motions, "stand");
        // The splash keeps a scale of 0 until .55 s and so opens while the planks still shrink;
        // they are gone at .8 s, and it fades from 1 s to 1.4 s.
        _splash = new OneShot(spot.Picture(theme.Own("splash"), -80, -80, 160).Node, new Clip(
            "splash", 1.4f, false, new Track("", Moves.Scale, (.55f, 0), (1.4f, 1.3f, Ease.Out)), new Track("", Moves.Alpha, (1, 1), (1.4f, 0))));
    }

    public void Set(bool stands) => _planks.Play(stands ? "stand" : "gone", 0);

    public void Sink()
    {
        _planks.Play("sink", 0);
        _splash.Play();
    }
}
