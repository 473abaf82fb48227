using System.Numerics;

namespace Kavora.Client;

/// <summary>Pictures that fly from one object to another with a trail of sparks, and are gone then.</summary>
public static class ThrowKit
{
    private const float Arrives = .55f;

    /// <param name="layer">Lies over all that is flown across.</param>
    /// <param name="picture">What flies.</param>
    /// <param name="size">Its width at the start; it shrinks on its way.</param>
    /// <param name="from">Where it starts.</param>
    /// <param name="to">Where it goes.</param>
    /// <param name="seconds">How long it flies.</param>
    public static Node Throw(Node layer, string picture, float size, Node from, Node to, float seconds = .5f)
    {
        var flying = new Node(layer, "thrown") { WorldPosition = from.WorldPosition };
        EffectKit.Sparks(new Node(flying, "trail"), 40, new Vector2(18, 40), new Vector2(40, 160));
        _ = new FittedImage(new Node(flying, "picture") { SizeDelta = new Vector2(size) }, layer.World.Art[picture]);
        layer.World.Tweens.Scale(flying, Arrives, seconds).Eased(Ease.InBack);
        layer.World.Tweens.MoveWorld(flying, to.WorldPosition, seconds).Eased(Ease.In).OnComplete(flying.Destroy);
        return flying;
    }
}
