using System.Numerics;

namespace Kavora.Games.G002;

/// <summary>A coin that springs from a cell, flies spinning in a bow into the bowl and leaves a shine there.</summary>
public sealed class G002_WildCoin : Component
{
    private const float Size = 44;
    private const int Frames = 6;
    private const float Shines = .5f;
    private const float Springs = .3f;
    private const float Flies = .5f;
    private const float FarthestRight = 5;
    private const float FarthestRightUpright = 3;

    public float m_fInBowlScale = .3f;

    private readonly EasingMove _move;
    private readonly EasingScale _scale;
    private readonly EasingRotate _erCoin;
    private readonly SpriteAnimation_Image _spaniCoin;
    private readonly Image _spShine;

    public G002_WildCoin(Node node)
        : base(node)
    {
        _move = new EasingMove(node) { bUseWorldPosition = true };
        _scale = new EasingScale(node);
        node.Scale = Vector2.Zero;
        _erCoin = new EasingRotate(node);
        _spaniCoin = new SpriteAnimation_Image(node.Picture("kit/coin-turn-1", -Size / 2, -Size / 2, Size).Node)
        {
            m_vecSP = [.. Enumerable.Range(1, Frames).Select(frame => World.Art[FormattableString.Invariant($"kit/coin-turn-{frame}")])],
            m_fChangTime = .06f,
        };
        _spShine = node.Picture("kit/sparkle", -Size, -Size, 2 * Size);
        _spShine.Enabled = false;
    }

    /// <summary>Places are counted in the world.</summary>
    public void SetCoin(Vector2 start, Vector2 ready, Vector2 bowl, Action arrived)
    {
        var chance = World.Random;
        float right = World.Screen.Upright ? FarthestRightUpright : FarthestRight;
        var bow = new Vector2(Math.Min(ready.X + chance.Range(3.5f, 5f), right), chance.Range(0, .3f) + (bowl.Y + ready.Y) / 2);
        var end = bowl + new Vector2(chance.Range(-.6f, .6f), chance.Range(0, .6f));
        int angle = chance.Range(0, 180);
        _erCoin.From(-angle).To(360 - angle, 1);
        _spaniCoin.m_iCurrentIndex = chance.Range(0, Frames);
        _scale.From(0).To(1, Springs).Stay(Flies).To(m_fInBowlScale, Flies, EaseType.EaseInQuint);
        _move.From(start)
            .To(ready, Springs)
            .To(bow, Flies, EaseType.EaseOutSine, EaseType.EaseInSine)
            .To(end, Flies, EaseType.EaseInSine, EaseType.EaseOutSine)
            .OnComplete(() => Arrive(arrived));
    }

    private void Arrive(Action arrived)
    {
        arrived();
        (_spaniCoin.Node.Active, _spShine.Enabled) = (false, true);
        _scale.Cancel();
        Node.Scale = Vector2.One;
        World.Tweens.Scale(Node, 0, Shines).Eased(Ease.Linear).OnComplete(Node.Destroy);
    }
}
