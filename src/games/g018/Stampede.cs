/*
 * Builds a one-shot in which dust fades in and out over the screen while a herd crosses it, each
 * buffalo hopping as it goes.
 */
namespace Kavora.Games.G018;

/// <summary>A herd that runs across the screen in a cloud of dust, which hides a change of scene.</summary>
internal static class Stampede
{
    public const float Covers = .9f;
    public const float Seconds = 2.4f;

    private const int Herd = 9;

    public static OneShot Build(Node screen)
    {
        var node = new Node(screen, "stampede").Fill();
        var dust = new Node(node, "dust").Fill();
        new GradientBox(dust, Color.Hex(0xFFE08A), Color.Hex(0xB85200)).Hit = true;
        // The dust is at full strength from .7 to 1.7 s, so Covers, at .9 s, falls inside that
        // time.
        List<Track> tracks = [new("dust", Moves.Alpha, (0, 0), (Covers - .2f, 1), (Seconds - .7f, 1), (Seconds, 0))];
        for (int i = 0; i < Herd; i++)
        {
            float size = 300 + 28 * i;
            var buffalo = new Node(node, FormattableString.Invariant($"buffalo{i}")).Stands(
                new Place(640, 90 + 66 * i, 0, 0), new Place(360, 120 + 128 * i, 0, 0));
            buffalo.Figure("g018/buffalo-run", -size / 2, -size / 2, size);
            // 4 and 9 share no factor, so the starts are all different: 0, .4, .8, .3 s and so on.
            // The latest, .8 s, ends its run at 2.35 s, just within Seconds.
            float late = i * 4 % Herd * .1f;
            tracks.Add(new Track(buffalo.Name, Moves.X, (late, -950), (late + 1.55f, 950, Ease.Linear)));
            tracks.Add(new Track(buffalo.Name, Moves.Y, [.. Enumerable.Range(0, 13).Select(hop => new KeyPoint(late + hop * .13f, hop % 2 * 34))]));
        }

        return new OneShot(node, new Clip("run", Seconds, false, [.. tracks]));
    }
}
