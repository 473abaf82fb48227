/*
 * Plays one burst of .6 s on a respin row that opens: the light grows to 1.25 of its height, stays
 * opaque for the first .3 s and then fades out, and the nodes built once serve each replay.
 */
namespace Kavora.Games.G021;

/// <summary>Light runs round the four edges of a row that opens.</summary>
internal sealed class G021_VoltarisUnlockEffect
{
    private const float Time = .6f;

    private readonly OneShot _edges;

    public G021_VoltarisUnlockEffect(Node row)
    {
        var node = new Node(row, "unlock").Fill();
        node.Picture("slot-kit/win-frame", 0, 0).Node.Fill().SizeDelta = new(24);
        EffectKit.Sparks(new Node(node, "stars"), 120, new(26, 64), new(40, 160), area: new(740, 90));
        _edges = new OneShot(node, new Clip(
            "unlock", Time, false, new Track("", Moves.ScaleY, (0, 1), (Time, 1.25f)), new Track("", Moves.Alpha, (0, 1), (Time / 2, 1), (Time, 0))));
    }

    public void ShowUnlockEffect() => _edges.Play();
}
