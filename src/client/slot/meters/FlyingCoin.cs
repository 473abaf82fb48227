using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A coin that flies to its goal each time it is switched on, and is gone then. It lies on a cell in machines whose scripts know each coin; others
/// throw theirs with <see cref="Flights"/>.
/// </summary>
public abstract class FlyingCoin : Component
{
    private const float Size = 72;

    /// <summary>Where the coin starts, in the world.</summary>
    public Vector3 v3PosOri;

    /// <summary>The coin is the first of its spin, which moves the meter when it arrives.</summary>
    public bool bShowBarMove;

    public Node tfCoin;
    public EasingMove emCoinAni;
    public EasingScale esCoinAni;

    protected FlyingCoin(Node node, string picture = "kit/coin")
        : base(node)
    {
        tfCoin = node;
        emCoinAni = new EasingMove(node) { bUseWorldPosition = true };
        esCoinAni = new EasingScale(node);
        Face = node.Picture(picture, -Size / 2, -Size / 2, Size).Node;
        node.Active = false;
    }

    /// <summary>The coin's picture, which may move on the way.</summary>
    protected Node Face { get; }

    /// <summary>Lets the coin wait at its place for some seconds and then fly.</summary>
    protected void Fly(Vector2 goal, float waits, float flies, EaseType x = EaseType.Linear, EaseType? y = null) =>
        emCoinAni.From(v3PosOri.AsVector2()).Stay(waits).To(goal, flies, x, y).OnComplete(() => Run(Land()));

    /// <summary>The coin has reached its goal.</summary>
    protected virtual void Arrive()
    {
    }

    protected override void OnEnabled() => v3PosOri = new Vector3(tfCoin.WorldPosition, 0);

    protected override void OnDisabled() => tfCoin.LocalPosition = Vector2.Zero;

    private IEnumerator<Wait> Land()
    {
        Arrive();
        yield return Wait.EndOfFrame;
        Node.Active = false;
    }
}
