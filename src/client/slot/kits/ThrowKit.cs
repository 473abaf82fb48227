using System.Numerics;

namespace Kavora.Client;

/// <summary>Pictures that fly from one place of the world to another with a trail of sparks, and shrink on their way.</summary>
public static class ThrowKit
{
    private const float Arrives = .55f;

    public static Node Throw(Node layer, string picture, float size, Node from, Node to, float seconds = .5f) =>
        Throw(layer, layer.World.Art[picture], size, from.WorldPosition, to.WorldPosition, seconds);

    /// <param name="layer">Lies over all that is flown across.</param>
    /// <param name="picture">What flies.</param>
    /// <param name="size">Its width at the start.</param>
    /// <param name="from">Where it starts.</param>
    /// <param name="to">Where it goes.</param>
    /// <param name="seconds">How long it flies.</param>
    /// <param name="waits">How long it is still part of what stands there.</param>
    /// <param name="arrived">Hears of its end.</param>
    /// <param name="value">What stands on a symbol's plate.</param>
    /// <param name="rests">How long it glows on where it has arrived.</param>
    /// <param name="path">How it flies sideways and upwards.</param>
    public static Node Throw(
        Node layer,
        Picture picture,
        float size,
        Vector2 from,
        Vector2 to,
        float seconds,
        float waits = 0,
        Action? arrived = null,
        string value = "",
        float rests = 0,
        (EaseType X, EaseType Y) path = default)
    {
        var flying = new Node(layer, "thrown") { WorldPosition = from, Alpha = 0 };
        var tweens = layer.World.Tweens;
        tweens.Fade(flying, 1, seconds / 4).After(waits);
        EffectKit.Sparks(new Node(flying, "trail"), 40, new Vector2(18, 40), new Vector2(40, 160));
        var shown = new Node(flying, "picture") { SizeDelta = new Vector2(size) };
        Dress(shown, picture, value);
        tweens.Scale(flying, Arrives, seconds).Eased(Ease.InBack).After(waits);
        var (x, y) = (EaseCurves.Get(path.X), EaseCurves.Get(path.Y));
        float flown = 0;
        tweens.To(() => flown, Fly, 1, seconds, flying).Eased(Ease.Linear).After(waits).OnComplete(() =>
        {
            tweens.Fade(flying, 0, rests).OnComplete(flying.Destroy);
            arrived?.Invoke();
        });
        return flying;

        void Fly(float part)
        {
            flown = part;
            flying.WorldPosition = new Vector2(x(from.X, to.X, part), y(from.Y, to.Y, part));
        }
    }

    private static void Dress(Node node, Picture picture, string value)
    {
        if (value.Length == 0)
        {
            _ = new FittedImage(node, picture);
            return;
        }

        node.Scale = new Vector2(node.SizeDelta.X / picture.Width);
        var figure = new SymbolFigure(new Node(node, "figure"));
        figure.Take(picture, SymbolMotions.Whole, value);
        figure.Idle();
    }
}
