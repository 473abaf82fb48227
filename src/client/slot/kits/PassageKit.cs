/*
 * Builds a one-shot cover for the screen as a tree of nodes: sky and two layers of land, then a
 * stage with light, followers and guest. Each track finds its node by the path of names below the
 * passage, so a node and its track have to be renamed together. The plot picks the moves of light,
 * land, guest and followers, timed from 0 to 1, and Passage stretches them to the wanted seconds.
 * The fade of the whole is laid out in seconds from the start.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Hides a change of scene behind a small one: the machine's land under the sky of what comes, a guest, and symbols that follow it.</summary>
public static class PassageKit
{
    private const float Guest = 380;
    private const float Follower = 130;
    private const int Followers = 6;
    /// <summary>
    /// Real seconds, as is Clears, so a longer passage does not fade more slowly. The keys of the
    /// fade stay in order only if the whole lasts at least .9 seconds.
    /// </summary>
    private const float Covered = .4f;
    private const float Clears = .5f;
    private const float Away = 1000;

    /// <param name="screen">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="sky">One of its skies.</param>
    /// <param name="guest">One of its figures or symbols.</param>
    /// <param name="seconds">The screen is covered but for the first and the last half second.</param>
    /// <param name="plot">What happens.</param>
    public static OneShot Passage(Node screen, SlotTheme theme, string sky, string guest, float seconds, Plot plot = Plot.Rise)
    {
        var node = new Node(screen, "passage").Fill();
        AddLand(node, theme, sky);
        // Has no size of its own, so guest and followers count their paths from its middle, in the
        // wide form and upright alike.
        var stage = new Node(node, "stage").Stands(new Place(640, 370, 0, 0), new Place(360, 600, 0, 0, .8f));
        EffectKit.Rays(new Node(stage, "light"), 0, 0, 1100, .7f);
        string[] followers = AddFollowers(stage, theme, theme.Own(guest));
        var actor = new Node(stage, "guest");
        EffectKit.Sparks(new Node(actor, "sparks"), 26, new Vector2(24, 64), new Vector2(260, 560), new Vector2(120));
        var art = theme.World.Art[theme.Own(guest)];
        // Up to a ratio of 1.3 the figure keeps its height of 380; beyond that its width stops at
        // 494 and it gets lower. A square picture is 380 by 380, one twice as wide as high 494 by
        // 247.
        float width = Guest * Math.Min(1.3f, art.Width / art.Height);
        actor.Figure(art.Name, -width / 2, -width * art.Height / art.Width / 2, width).Name = "figure";

        // The plots count in parts of the whole time.
        IEnumerable<Track> story =
        [
            .. Scenery(plot),
            .. Parts(art),
            .. plot == Plot.Flight ? Flight(followers) : Rise(followers),
        ];
        // The fade goes in unscaled, since its keys are seconds already. In a passage of 4 seconds
        // a story key at .25 falls on second 1.
        return new OneShot(node, new Clip("passage", seconds, false,
        [
            new Track("", Moves.Alpha, (0, 0), (Covered, 1), (seconds - Clears, 1), (seconds, 0)),
            .. story.Select(track => track with { Points = [.. track.Points.Select(point => point with { At = point.At * seconds })] }),
        ]));
    }

    private static void AddLand(Node on, SlotTheme theme, string sky)
    {
        // Upright the sky is 2276 by 1280 about the middle at 360, so its sides are cut off rather
        // than its height squeezed. The layers rest on the lower edge at 1280 and reach 40 past
        // either side.
        var whole = new Place(0, 0, 1280, 720);
        new Image(new Node(on, "sky"), theme.World.Art[theme.Own(sky)]) { Hit = true }.Node.Stands(whole, new Place(-778, 0, 2276, 1280));
        foreach (string layer in (string[])["far", "near"])
        {
            _ = new Image(new Node(on, layer).Stands(whole, new Place(-40, 830, 800, 450)), theme.World.Art[theme.Own(layer)]);
        }
    }

    /// <summary>The most precious of the symbols that pay; the answer is their paths.</summary>
    private static string[] AddFollowers(Node stage, SlotTheme theme, string guest) =>
    [
        .. theme.World.Art.Facts(theme.Game).Symbols
            .Where(fact => fact.Role is "high" or "mid" or "low" && theme.World.Art.Facts(theme.Game).Pays(fact.Id).Count > 0)
            .Where(fact => fact.Picture != guest && !fact.Picture.EndsWith("-tall", StringComparison.Ordinal))
            .OrderBy(fact => fact.Role == "low")
            .Select(fact => fact.Picture)
            .Distinct()
            .Take(Followers)
            .Select((picture, i) =>
            {
                // The sort is stable: high and mid keep the table's order and low ones only fill
                // what is left of the six places. Spreading the query into the array runs it, and
                // so makes the nodes.
                var follower = new Node(stage, FormattableString.Invariant($"follower{i}")) { SizeDelta = new Vector2(Follower) };
                _ = new FittedImage(follower, theme.World.Art[picture]);
                return "stage/" + follower.Name;
            }),
    ];

    /// <summary>The eye draws back from a rising guest and follows a travelling one.</summary>
    private static Track[] Scenery(Plot plot) =>
    [
        new("stage/light", Moves.Scale, (.15f, 0), (.4f, 1, Ease.Out), (.75f, 1.1f), (1, plot == Plot.Rise ? 2 : 0)),
        .. plot == Plot.Rise
            ? (Track[])[new("far", Moves.Scale, (0, 1.12f), (1, 1.01f, Ease.Out)), new("near", Moves.Scale, (0, 1.4f), (1, 1.01f, Ease.Out))]
            :
            [
                new("far", Moves.Scale, (0, 1.08f)),
                new("far", Moves.X, (0, -30), (1, 30, Ease.Linear)),
                new("near", Moves.Scale, (0, 1.2f)),
                new("near", Moves.X, (0, -80), (1, 80, Ease.Linear)),
            ],
    ];

    /// <summary>
    /// Art with fewer than two parts stays stiff. Otherwise the first part swings all the time, and
    /// the last beats twice between .3 and .8.
    /// </summary>
    private static Track[] Parts(Picture art) => art.Parts.Count < 2 ? [] :
    [
        new("stage/guest/figure/" + art.Parts[0].Name, Moves.Angle, Swing(0, 1, 10, -7, 7)),
        new("stage/guest/figure/" + art.Parts[^1].Name, Moves.Angle, Swing(.3f, .8f, 4, 0, 7)),
    ];

    private static IEnumerable<Track> Rise(string[] followers)
    {
        const string Actor = "stage/guest";
        const int Steps = 16;
        // Comes from 760 below the middle, overshoots, bobs, ducks at .78 and then leaps.
        yield return new(Actor, Moves.Y, (.04f, -760), (.24f, 60, Ease.Out), (.32f, -20, Ease.In), (.4f, 20), (.56f, -10), (.7f, 10), (.78f, -50), (1, 60));
        // Width and height change against each other at the same keys, so the guest stretches in
        // the jump and is squashed on landing at .32; move the keys of both together.
        yield return new(Actor, Moves.ScaleX, (.04f, .7f), (.24f, .95f), (.32f, 1.14f), (.4f, 1), (.7f, 1), (.78f, 1.08f), (1, 2.6f, Ease.In));
        yield return new(Actor, Moves.ScaleY, (.04f, 1.2f), (.24f, 1.05f), (.32f, .86f), (.4f, 1), (.7f, 1), (.78f, .84f), (1, 2.6f, Ease.In));
        foreach (var (i, follower) in followers.Index())
        {
            yield return new(follower, Moves.Scale, (.28f + .02f * i, 0), (.42f + .02f * i, 1, Ease.OutBack));
            yield return new(follower, Moves.X, Circle(i, MathF.Cos, 370));
            yield return new(follower, Moves.Y, Circle(i, MathF.Sin, 265));
        }

        // Both axes share one angle and one reach, which keeps a follower on an ellipse. Reach
        // grows to 1 by a quarter of the way, holds until .7 and ends at 1 + .3 * 5 = 2.5,
        // flinging the symbols outwards. They start evenly spread and turn by .4 of a circle.
        // Linear keys keep the pace from halting at each of the 17 points.
        KeyPoint[] Circle(int follower, Func<float, float> axis, float radius) =>
        [
            .. from step in Enumerable.Range(0, Steps + 1)
               let part = step / (float)Steps
               let reach = Ease.Out.At(Math.Min(1, part * 4)) + Math.Max(0, part - .7f) * 5
               select new KeyPoint(.28f + .72f * part, radius * reach * axis(MathF.Tau * (follower / (float)followers.Length - .4f * part)), Ease.Linear),
        ];
    }

    private static IEnumerable<Track> Flight(string[] followers)
    {
        const string Actor = "stage/guest";
        // Enters from the right and leaves to the left, so whatever has a larger X flies behind
        // it.
        yield return new(Actor, Moves.X, (0, Away), (.32f, -40, Ease.Out), (.68f, -130), (1, -Away, Ease.In));
        yield return new(Actor, Moves.Y, (0, 300), (.22f, -90), (.4f, 60), (.55f, 0), (.7f, -40), (1, 380, Ease.In));
        yield return new(Actor, Moves.Angle, (0, 24), (.3f, -10), (.5f, 5), (.7f, 0), (1, -26));
        yield return new(Actor, Moves.Scale, (0, .4f), (.35f, 1.05f), (.7f, 1), (1, .6f));
        foreach (var (i, follower) in followers.Index())
        {
            // Pairs form a wedge behind the guest: followers 0 and 1 fly 90 to either side and 190
            // behind, 4 and 5 fly 190 to either side and 420 behind. The last starts .125 late and
            // still arrives at .505, before the shared key at .7.
            float late = .025f * i;
            float wing = (i % 2 == 0 ? 1 : -1) * (90 + 50 * (i / 2));
            float behind = 190 + 115 * (i / 2);
            yield return new(follower, Moves.X, (late, Away), (.38f + late, behind, Ease.Out), (.7f, behind - 70), (1, behind - Away, Ease.In));
            yield return new(follower, Moves.Y, (late, 300), (.26f + late, wing - 80), (.44f + late, wing + 30), (.74f, wing - 30), (1, wing + 260, Ease.In));
            yield return new(follower, Moves.Angle, Swing(late, 1, 6, -12, 12));
        }
    }

    /// <summary>
    /// Gives one key more than times, so an even count ends where it began: from .3 to .8 in 4
    /// steps of 0 and 7 has keys at .3, .425, .55, .675 and .8. Times must be at least 1, as it
    /// divides.
    /// </summary>
    private static KeyPoint[] Swing(float from, float to, int times, float one, float other) =>
        [.. Enumerable.Range(0, times + 1).Select(i => new KeyPoint(float.Lerp(from, to, i / (float)times), i % 2 == 0 ? one : other))];
}
