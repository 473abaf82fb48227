/*
 * Holds the key frames for the title, the arrow and the pack, each as pairs of time in seconds and
 * value. Arrow and pack have three clips: "start" brings them in, "loop" repeats while they wait,
 * and "open" takes them away.
 */
namespace Kavora.Client;

/// <summary>How titles, arrow and packs move. A pack comes when title and arrow have: those two are quick.</summary>
internal static class StampClips
{
    public static readonly ClipSet Title = new(
        "stamp-title",
        new Clip("01", .15f, false, new Track("", Moves.Scale, (0, .4f), (.1f, 1.12f), (.15f, 1)), new Track("", Moves.Alpha, (0, 0), (.06f, 1))));

    public static readonly ClipSet Arrow = new(
        "stamp-arrow",
        new Clip("start", .08f, false, new Track("", Moves.Alpha, (0, 0), (.08f, 1)), new Track("", Moves.Y, (0, 40), (.08f, 0))),
        new Clip("loop", .9f, true, new Track("", Moves.Y, (0, 0), (.45f, 16), (.9f, 0))),
        new Clip("open", .2f, false, new Track("", Moves.Alpha, (0, 1), (.2f, 0))));

    public static readonly ClipSet Pack = new(
        "stamp-pack",
        new Clip("start", .4f, false, new Track("", Moves.Scale, (0, .4f), (.25f, 1.12f), (.4f, 1)), new Track("", Moves.Alpha, (0, 0), (.06f, 1))),
        new Clip("loop", 1.8f, true, new Track("", Moves.Angle, (0, 0), (1.2f, 0), (1.3f, 4), (1.45f, -4), (1.6f, 3), (1.8f, 0))),
        new Clip(
            "open",
            .8f,
            false,
            new Track("", Moves.Angle, (0, 0), (.1f, 6), (.2f, -6), (.3f, 7), (.4f, -7), (.5f, 0)),
            new Track("", Moves.Scale, (0, 1), (.5f, 1.15f), (.8f, 1.6f)),
            new Track("", Moves.Alpha, (0, 1), (.5f, 1), (.8f, 0))));
}
