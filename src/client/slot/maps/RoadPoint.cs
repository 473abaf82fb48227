using System.Numerics;

namespace Kavora.Client;

/// <summary>A point of a <see cref="RoadMap"/>: pale until it is reached, and lit while the player stands on it.</summary>
public sealed class RoadPoint : IMapPointBase
{
    private static readonly Color Ahead = Color.Hex(0xA79CC8);

    private readonly Image _picture;
    private readonly Node _glow;
    private readonly OneShot _burst;

    public RoadPoint(Node node, Picture picture, float size)
        : base(node)
    {
        _glow = EffectKit.Rays(node, size / 2, size / 2, size * 2.2f, .8f).Node;
        _picture = new FittedImage(node.Box("picture", 0, 0, size, size), picture);
        _burst = OneShotKit.Flash(node, size / 2, size / 2, size * 3);
    }

    public override void SetInit() => Show(Ahead, false);

    public override void SetFinish() => Show(Color.White, false);

    public void SetCurrent() => Show(Color.White, true);

    public override void ShowAnimation()
    {
        SetCurrent();
        bShowAnimationFinish = false;
        _burst.Play(() => bShowAnimationFinish = true);
        World.Tweens.Stretch(_picture.Node, new Vector2(1.25f), .2f).Loops(2, true);
    }

    private void Show(Color colour, bool glows) => (_picture.Color, _glow.Active) = (colour, glows);
}
