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
        _move = new EasingMove(node) { bUseWorldPosition = true, vecObjEasing = [new(), new(), new()] };
        _scale = new EasingScale(node) { vecObjEasing = [new(), new(), new()] };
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
        _erCoin.SetInformation(0, 1, new Vector3(0, 0, -angle), new Vector3(0, 0, 360 - angle), bAutoStart: true, bLoop: false);
        _spaniCoin.m_iCurrentIndex = chance.Range(0, Frames);
        _scale.SetInformation(0, Springs, Vector3.Zero, Vector3.One, bAutoStart: false, bLoop: false);
        _scale.SetInformation(1, Flies, Vector3.One, Vector3.One, bAutoStart: false, bLoop: false);
        _scale.SetInformation(2, Flies, Vector3.One, new Vector3(m_fInBowlScale), bAutoStart: true, bLoop: false, EaseType.EaseInQuint, EaseType.EaseInQuint);
        _move.SetInformation(0, Springs, new Vector3(start, 0), new Vector3(ready, 0), bAutoStart: false, bLoop: false);
        _move.SetInformation(1, Flies, new Vector3(ready, 0), new Vector3(bow, 0), bAutoStart: false, bLoop: false, EaseType.EaseOutSine, EaseType.EaseInSine);
        _move.SetInformationWithCallback(
            2, Flies, new Vector3(bow, 0), new Vector3(end, 0), bAutoStart: true, bLoop: false, () => Arrive(arrived), EaseType.EaseInSine, EaseType.EaseOutSine);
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
