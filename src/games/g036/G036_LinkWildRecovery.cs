using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>Fire across the cells between two wilds. It burns for a second and goes back to the pool of its kind.</summary>
public sealed class G036_LinkWildRecovery
{
    private const float Burns = 1;
    private const float Size = 84;
    private const int TonguesPerCell = 3;

    private readonly OneShot _fire;
    private readonly Node[] _tongues;

    internal G036_LinkWildRecovery(Node on, SlotTheme theme, LinkWildType kind)
    {
        var node = new Node(on, "link-fire");
        _tongues =
        [
            .. Enumerable.Range(0, LengthOf(kind) * TonguesPerCell - 2).Select(i =>
            {
                var tongue = new Node(node, FormattableString.Invariant($"tongue{i}"));
                tongue.Picture(theme.Own("flame"), -Size / 2, -Size * .95f, Size);
                return tongue;
            }),
        ];
        _fire = new OneShot(node, new Clip("burn", Burns, false, [.. _tongues.Index().SelectMany(tongue => Motion(tongue.Item.Name, tongue.Index / (float)_tongues.Length))]));
    }

    /// <summary>Across a reel or along a row, and how many cells.</summary>
    public enum LinkWildType
    {
        Horizontal_S3 = 0,
        Horizontal_S4 = 1,
        Straight_L3 = 2,
        Straight_L4 = 3,
        Straight_L5 = 4,
    }

    public static LinkWildType KindOf(int cells, bool isOnReel) => isOnReel ? LinkWildType.Horizontal_S3 + cells - 3 : LinkWildType.Straight_L3 + cells - 3;

    /// <param name="from">The middle of the first cell, in the world.</param>
    /// <param name="to">The middle of the last cell.</param>
    /// <param name="burnt">Takes it back into the pool.</param>
    public void Burn(Vector2 from, Vector2 to, Action burnt)
    {
        _fire.Play(burnt);
        foreach (var (i, tongue) in _tongues.Index())
        {
            tongue.WorldPosition = Vector2.Lerp(from, to, i / (_tongues.Length - 1f));
        }
    }

    private static int LengthOf(LinkWildType kind) => kind < LinkWildType.Straight_L3 ? 3 + (int)kind : 3 + kind - LinkWildType.Straight_L3;

    /// <summary>How a tongue of fire moves: it runs from one end to the other, flickers and dies down.</summary>
    private static IEnumerable<Track> Motion(string tongue, float part)
    {
        float lit = .3f * part;
        yield return new(
            tongue,
            Moves.ScaleY,
            (lit, 0),
            (lit + .14f, 1.3f, Ease.Out),
            (lit + .3f, .95f),
            (lit + .42f, 1.2f),
            (lit + .56f, .95f),
            (Burns, 0, Ease.In));
        yield return new(tongue, Moves.ScaleX, (lit, .4f), (lit + .14f, 1), (Burns, .5f));
    }
}
