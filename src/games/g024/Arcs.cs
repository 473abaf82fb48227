using System.Numerics;

namespace Kavora.Games.G024;

/// <summary>Lightning that runs round a box. It crackles by being mirrored from beat to beat.</summary>
internal static class Arcs
{
    private const float Beat = .07f;
    private const float BlastTime = .7f;

    /// <summary>Lightning round a card, as long as its object is on.</summary>
    public static Node Around(Node card, SlotTheme theme)
    {
        var arc = Add(card, theme.Own("card-arc"), 20);
        _ = new Animator(arc, new ClipSet("arc", new Clip("crackle", 4 * Beat, true, Crackle(4))), "crackle");
        return arc;
    }

    /// <summary>Lightning that runs round a bar once.</summary>
    public static OneShot Blast(Node bar, SlotTheme theme, float margin) => new(
        Add(bar, theme.Own("title-arc"), margin),
        new Clip("blast", BlastTime, false, [new Track("", Moves.Alpha, (.45f, 1), (BlastTime, 0)), .. Crackle((int)(BlastTime / Beat))]));

    private static Node Add(Node box, string picture, float margin)
    {
        var arc = new Node(box, "arc").Fill();
        arc.SizeDelta = new Vector2(2 * margin);
        _ = new Image(arc, box.World.Art[picture]);
        return arc;
    }

    private static Track[] Crackle(int beats) => [Mirror(Moves.ScaleX, beats, 1), Mirror(Moves.ScaleY, beats, 2)];

    private static Track Mirror(Moves axis, int beats, int every) => new("", axis,
    [
        .. from beat in Enumerable.Range(0, beats)
           from part in (float[])[0, .9999f]
           select new KeyPoint((beat + part) * Beat, beat / every % 2 == 0 ? 1 : -1),
    ]);
}
