/*
 * Builds a smoke animation over a choice bar, in which five puffs grow one after another once the
 * tycoon blows, hold, and then drift off and fade together at a given time.
 */
using System.Numerics;

namespace Kavora.Games.G038;

/// <summary>The changes of scene that are not those of free games.</summary>
public sealed partial class G038_TransitionsManager(SlotStage stage)
{
    private const float Blows = G038_BillionaireManager.SmokesAfter;

    /// <summary>A row of puffs that hides a bar from the tycoon's breath until some moment.</summary>
    public static OneShot SmokeOver(ChoiceBar bar, SlotTheme theme, float until)
    {
        // Puffs stand 130 apart and start .07 s apart. The last is full-grown at Blows + .3 + .28
        // + .45, that is Blows + 1.03, so until has to be later than that for the bar to be
        // covered whole.
        var node = bar.Node.Box("smoke", 0, ChoiceBar.Height / 2, 0, 0);
        var tracks = Enumerable.Range(0, 5)
            .SelectMany(puff => Puff(node.Box(NameOf(puff), 60 + 130 * puff, 0, 0, 0), theme, 220, Blows + .3f + .07f * puff, until, until + .6f));
        return new OneShot(node, new Clip("smoke", until + .6f, false, [.. tracks]));
    }

    private static string NameOf(int puff) => FormattableString.Invariant($"puff{puff}");

    private static Track[] Puff(Node at, SlotTheme theme, float size, float comes, float goes, float gone)
    {
        _ = new FittedImage(new Node(at, "picture") { SizeDelta = new Vector2(size) }, at.World.Art[theme.Own("smoke")]);
        // Tracks find their node by its path from the clip's node, so each puff needs a name of
        // its own.
        string picture = at.Name + "/picture";
        return
        [
            new(picture, Moves.Scale, (comes, 0), (comes + .45f, 1, Ease.Out), (gone, 1.25f, Ease.Linear)),
            new(picture, Moves.Angle, (comes, 30), (gone, -15, Ease.Out)),
            new(picture, Moves.Y, (goes, 0), (gone, size / 4, Ease.In)),
            new(picture, Moves.Alpha, (goes, 1), (gone, 0)),
        ];
    }
}
