using System.Numerics;

namespace Kavora.Games.G002;

/// <summary>A coin that springs from a cell, flies in a bow into the bowl and is gone.</summary>
public sealed class G002_WildCoin : Component
{
    private const float Size = 44;
    private const float InBowl = .3f;
    private const float Springs = .3f;
    private const float Flies = .5f;
    private const float FarthestRight = 5;
    private const float FarthestRightUpright = 3;

    private readonly EasingMove _move;
    private readonly EasingScale _scale;

    public G002_WildCoin(Node node)
        : base(node)
    {
        _move = new EasingMove(node) { bUseWorldPosition = true, vecObjEasing = [new(), new(), new()] };
        _scale = new EasingScale(node) { vecObjEasing = [new(), new(), new()] };
        node.Scale = Vector2.Zero;
        node.Picture("kit/coin", -Size / 2, -Size / 2, Size);
    }

    /// <summary>Places are counted in the world.</summary>
    public void SetCoin(Vector2 start, Vector2 ready, Vector2 bowl, Action? arrived)
    {
        var chance = World.Random;
        float right = World.Screen.Upright ? FarthestRightUpright : FarthestRight;
        var bow = new Vector2(Math.Min(ready.X + chance.Range(3.5f, 5f), right), chance.Range(0, .3f) + (bowl.Y + ready.Y) / 2);
        var end = bowl + new Vector2(chance.Range(-.6f, .6f), chance.Range(0, .6f));
        _scale.SetInformation(0, Springs, Vector3.Zero, Vector3.One, false, false);
        _scale.SetInformation(1, Flies, Vector3.One, Vector3.One, false, false);
        _scale.SetInformation(2, Flies, Vector3.One, new Vector3(InBowl), true, false, EaseType.EaseInQuint, EaseType.EaseInQuint);
        _move.SetInformation(0, Springs, new Vector3(start, 0), new Vector3(ready, 0), false, false);
        _move.SetInformation(1, Flies, new Vector3(ready, 0), new Vector3(bow, 0), false, false, EaseType.EaseOutSine, EaseType.EaseInSine);
        _move.SetInformationWithCallback(
            2,
            Flies,
            new Vector3(bow, 0),
            new Vector3(end, 0),
            true,
            false,
            () =>
            {
                arrived?.Invoke();
                Node.Destroy();
            },
            EaseType.EaseInSine,
            EaseType.EaseOutSine);
    }
}
