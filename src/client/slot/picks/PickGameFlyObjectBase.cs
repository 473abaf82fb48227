/*
 * Tokens that rise by FlySpeed units a second and have left once above 1000.
 */
namespace Kavora.Client;

public class PickGameFlyObjectBase : PickToken<PickGameFlyObjectBase>
{
    public float FlySpeed = 1;

    public PickGameFlyObjectBase(Node node)
        : base(node) => lastPosition = 1000;

    protected override float Drift => FlySpeed;
}
