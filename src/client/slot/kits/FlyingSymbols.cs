using System.Numerics;

namespace Kavora.Client;

/// <summary>Pictures that fly from one thing on the screen to another, over all that was drawn before.</summary>
public sealed class FlyingSymbols(Node screen)
{
    private const float Size = 96;
    private const float ArrivesAs = .5f;

    private readonly Node _layer = new Node(screen, "flights").Fill();
    private readonly List<Image> _pool = [];

    /// <summary>It waits where it starts for some seconds, and shrinks on its way.</summary>
    public void Send(Picture picture, Node from, Node to, float seconds, float waits = 0, Action? arrived = null)
    {
        var image = _pool.Find(one => !one.Node.Parent!.Active) ?? Add(picture);
        var (node, tweens) = (image.Node.Parent!, _layer.World.Tweens);
        image.Picture = picture;
        node.Active = true;
        node.Scale = Vector2.One;
        node.WorldPosition = from.WorldPosition;
        tweens.Scale(node, ArrivesAs, seconds).Eased(Ease.In).After(waits);
        tweens.MoveWorld(node, to.WorldPosition, seconds).Eased(Ease.In).After(waits).OnComplete(() =>
        {
            node.Active = false;
            arrived?.Invoke();
        });
    }

    private Image Add(Picture picture)
    {
        var node = new Node(_layer, "flying") { SizeDelta = new Vector2(Size) };
        EffectKit.Sparks(new Node(node, "trail"), 30, new Vector2(18, 40), new Vector2(40, 140));
        _pool.Add(new FittedImage(new Node(node, "picture").Fill(), picture));
        return _pool[^1];
    }
}
