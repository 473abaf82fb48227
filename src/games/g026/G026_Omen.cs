/*
 * Make builds a darkened screen with a shining middle, six gusts, the face and, for the super
 * games, two bolts. It returns them as one OneShot whose single clip moves them all. The tracks
 * find their nodes by path, so node names and track paths have to change together.
 */
namespace Kavora.Games.G026;

/// <summary>The wolf's face in the storm, on warm light. The king of super free games comes closer, and lightning is round him.</summary>
internal static class G026_Omen
{
    /// <summary>
    /// The end of the clip, from which the last fade is counted: everything fades out from 3 to 3.4
    /// seconds.
    /// </summary>
    private const float Seconds = 3.4f;
    private const float Size = 400;

    public static OneShot Make(Node on, SlotTheme theme, bool isSuper)
    {
        var node = new Node(on, isSuper ? "omen-super" : "omen").Fill();
        _ = new Image(new Node(node, "dark").Fill(), theme.World.Art.White) { Color = PanelKit.Dark.Fade(.62f) };
        var middle = new Node(node, "middle").Stands(new Place(640, 330, 0, 0), new Place(360, 690, 0, 0));
        EffectKit.WinShine(middle, 0, 0, 1300);
        var tracks = new List<Track>
        {
            new("", Moves.Alpha, (0, 0), (.4f, 1), (Seconds - .4f, 1), (Seconds, 0)),
            new("middle/face", Moves.Scale, isSuper
                ? [(0, .3f), (1.2f, 1), (1.9f, 1.05f), (2.2f, 1.45f, Ease.OutBack), (Seconds - .4f, 1.5f), (Seconds, 2.6f, Ease.In)]
                : [(0, .5f), (1.4f, 1), (2, .94f), (2.3f, 1.16f, Ease.OutBack), (Seconds, 1.1f)]),
            new("middle/face", Moves.Y, (0, isSuper ? 0 : -420), (1.4f, 0, Ease.Out), (2, -16), (2.3f, 20)),
            new("middle/face/omen/storm", Moves.Angle, (0, 0), (Seconds, isSuper ? 720 : -420, Ease.Linear)),
            new("middle/face/omen/eyes", Moves.ScaleY, (0, .12f), (.9f, .12f), (1.1f, 1, Ease.OutBack)),
            new("middle/face/omen/jaw", Moves.ScaleY, (0, .3f), (2, .3f), (2.25f, 1.35f, Ease.OutBack), (3, 1.2f), (Seconds, .5f)),
        };
        for (int gust = 0; gust < 6; gust++)
        {
            string name = FormattableString.Invariant($"gust{gust}");
            middle.Picture(theme.Own("gust"), -900, -330 + gust * 110, 260).Node.Name = name;
            // Multiplying by 5 modulo 6 mixes the order: gusts 0 to 5 start at 0, 1.5, 1.2, .9, .6
            // and .3 seconds. The last one is across at 2.8, before the fade.
            float late = gust * 5 % 6 * .3f;
            tracks.Add(new Track("middle/" + name, Moves.X, (late, 0), (late + 1.3f, 1700, Ease.Linear)));
        }

        var face = new Node(middle, "face");
        // Both figures take the same name, so that the tracks under middle/face/omen serve either
        // of them.
        face.Figure(theme.Own(isSuper ? "omen-super" : "omen"), -Size / 2, -Size / 2, Size).Name = "omen";
        if (isSuper)
        {
            foreach (var (i, tilt) in ((float[])[38, -38]).Index())
            {
                var bolt = new Node(middle, FormattableString.Invariant($"bolt{i}"));
                bolt.Picture("slot-kit/bolt", -110, -520, 220);
                // The bolts flash at 1.9 and 2.15 seconds, around the face's leap towards the
                // player, and are dark again at 2.5 and 2.75.
                float at = 1.9f + .25f * i;
                tracks.Add(new Track("middle/" + bolt.Name, Moves.Angle, (0, tilt)));
                tracks.Add(new Track("middle/" + bolt.Name, Moves.Alpha, (at, 0), (at + .05f, 1), (at + .3f, 1), (at + .6f, 0)));
            }
        }

        return new OneShot(node, new Clip("omen", Seconds, false, [.. tracks]));
    }
}
