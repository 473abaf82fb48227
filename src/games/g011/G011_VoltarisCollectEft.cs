/*
 * Flies a single, reused trail from a coin to the counter and hides it on arrival.
 */
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>The trail on which a coin's worth flies to the respin's counter.</summary>
public sealed class G011_VoltarisCollectEft : Component
{
    public float fMoveTime = .3f;

    internal G011_VoltarisCollectEft(Node on)
        : base(on.Box("trail", 0, 0, 0, 0))
    {
        EffectKit.Sparks(new Node(Node, "sparks"), 80, new Vector2(20, 44), new Vector2(20, 90));
        Node.Picture("kit/coin", -28, -28, 56);
        EftInit();
    }

    public void EftInit() => Node.Active = false;

    public void ShowCollectMoveEft(Vector2 v2Start, Vector2 v2End)
    {
        (Node.WorldPosition, Node.Active) = (v2Start, true);
        // Add waits for the same fMoveTime and a second more, so the next flight starts only after
        // this one has ended.
        World.Tweens.MoveWorld(Node, v2End, fMoveTime).Eased(Ease.Linear).OnComplete(EftInit);
    }
}
