using System.Numerics;

namespace Kavora.Client;

/// <summary>Shrinks an object while an upright game runs.</summary>
public class FillStraightScaler(Node node) : Component(node)
{
    public Vector2 straightSize = new(0.75f);

    protected override void OnFirstFrame() => Node.Scale = RunningGame.IsGaming && RunningGame.Orientation != 0 ? straightSize : Vector2.One;
}
