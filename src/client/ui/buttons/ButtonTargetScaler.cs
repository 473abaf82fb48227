namespace Kavora.Client;

/// <summary>Scales another object than the one that is pressed.</summary>
public class ButtonTargetScaler(Node node) : PressScaler(node)
{
    [Scene] public Node targetTransform = null!;

    protected override Node Target => targetTransform;

    protected override float Shrink => 0.9f;
}
