using System.Numerics;

namespace Kavora.Games.G039;

/// <summary>A glowing ball that carries the worth of a cell to the edge of the winner board, and is gone there: nothing lies on the number.</summary>
public sealed class G039_WinFlyFx : Component
{
    private const float MoveTime = .5f;
    private const float StayTime = .3f;

    internal G039_WinFlyFx(Node layer) : base(new Node(layer, "win-flight"))
    {
        EffectKit.Sparks(new Node(Node, "trail"), 70, new Vector2(24, 60), new Vector2(60, 240));
        EffectKit.WinBeams(Node, 0, 0, 170);
        Node.Picture("kit/coin", -38, -38, 76);
        Node.Active = false;
    }

    public bool bCollectFinish => !Node.Active;

    public void CollectFlyFx(Vector2 start, Vector2 end, Action arrived)
    {
        Node.WorldPosition = start;
        (Node.Active, Node.Alpha) = (true, 1);
        Run(Fly(end, arrived));
    }

    private IEnumerator<Wait> Fly(Vector2 end, Action arrived)
    {
        World.Tweens.MoveWorld(Node, end, MoveTime).Eased(Ease.Linear);
        yield return MoveTime;
        arrived();
        Node.Alpha = 0;
        yield return StayTime;
        Node.Active = false;
    }
}
