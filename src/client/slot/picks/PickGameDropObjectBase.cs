/*
 * Tokens that sink by dropSpeed units a second and have left once below -1000.
 */
namespace Kavora.Client;

public class PickGameDropObjectBase : PickToken<PickGameDropObjectBase>
{
    public float dropSpeed = 1;

    public PickGameDropObjectBase(Node node)
        : base(node) => lastPosition = -1000;

    protected override float Drift => -dropSpeed;
}
