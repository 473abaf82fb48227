/*
 * Shows one paw in its cell and flies it away. G011_FootMarkMgr sets bNeedShow and the points,
 * calls ShowMark when the cell rests, and later MoveMark, after which the node hides itself until
 * the next ShowMark.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>A paw with points in the corner of a cell; it flies to the house.</summary>
public sealed class G011_FootMark : Component
{
    public bool bNeedShow;
    public int iFootMarkPoint;
    public float fMoveTime = .5f;
    public float fMoveFinalScale = .2f;

    private static readonly Vector2 Corner = new(44, -18);

    private readonly Label _points;
    private Tween? _flight;

    internal G011_FootMark(Node cell, SlotTheme theme)
        : base(new Node(cell, "paw") { Active = false })
    {
        EffectKit.Sparks(new Node(Node, "trail"), 24, new Vector2(14, 30), new Vector2(20, 70));
        Node.Picture(theme.Own("paw"), -32, -36, 64);
        _points = Node.Text("", 0, 12, new TextLook(25, Edge: 5));
    }

    public void ShowMark()
    {
        if (_flight is { IsActive: true })
        {
            // Completes the old flight instead of killing it, so that its landing callback, which
            // moves the count, is not lost.
            _flight.Complete();
        }

        World.Tweens.Kill(Node);
        _points.Text = iFootMarkPoint.ToString(CultureInfo.InvariantCulture);
        (Node.Position, Node.Scale, Node.Active) = (Corner, Vector2.Zero, true);
        World.Tweens.Scale(Node, 1, .15f).Eased(Ease.OutBack);
    }

    public void MoveMark(Vector2 goal, Action? landed)
    {
        // Cleared at take-off, not on landing, so the same paw is not picked for a second flight.
        bNeedShow = false;
        World.Tweens.Kill(Node);
        Node.Scale = new Vector2(1.2f);
        World.Tweens.Scale(Node, fMoveFinalScale, fMoveTime).Eased(Ease.In);
        _flight = World.Tweens.MoveWorld(Node, goal, fMoveTime).Eased(Ease.Linear).OnComplete(() =>
        {
            Node.Active = false;
            landed?.Invoke();
        });
    }
}
