using System.Numerics;

namespace Kavora.Client;

/// <summary>Small movements that draw the eye to an object. They leave its place and scale alone.</summary>
public static class Bumps
{
    /// <summary>Shows an object, which grows out of nothing.</summary>
    public static Tween PopIn(this Node node, float seconds = .3f) => Spring(node, 0, seconds);

    /// <summary>Lets an object swell at once and shrink back.</summary>
    public static Tween Bump(this Node node, float size = 1.3f, float seconds = .3f) => Spring(node, size, seconds);

    /// <summary>Lets an object swell and shrink until it is calmed.</summary>
    public static void Pulse(this Node node, float size, float seconds)
    {
        node.Calm();
        node.World.Tweens.Stretch(node, new Vector2(size), seconds / 2).Eased(Ease.InOut).Loops(-1, true);
    }

    public static void Calm(this Node node)
    {
        node.World.Tweens.Kill(node);
        node.Stretch = Vector2.One;
    }

    private static Tween Spring(Node node, float from, float seconds)
    {
        node.Calm();
        node.Active = true;
        node.Stretch = new Vector2(from);
        return node.World.Tweens.Stretch(node, Vector2.One, seconds).Eased(Ease.OutBack);
    }
}
