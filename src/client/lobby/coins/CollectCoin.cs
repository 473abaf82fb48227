using System.Numerics;

namespace Kavora.Client;

/// <summary>One flying coin: it dips to one side of its way, swings to the other, arrives and is gone.</summary>
public sealed class CollectCoin : Component
{
    private const int Frames = 6;

    /// <summary>A coin's size in the display's own pixels.</summary>
    private const float Size = 1.25f;
    private static readonly float[] Sizes = [.4f, .75f, .35f, .5f, .45f];

    public EasingMove easingMove;
    public EasingScale easingScale;
    public SpriteAnimation_SpriteRenderer spriteAnimation;

    /// <summary>The coin's scale at the start of each segment of its way, and at the end.</summary>
    public List<float> vecfScale = [];
    public float fTempDis;

    public CollectCoin(Node node)
        : base(node)
    {
        var level = GamePauseSystem.ActType.HighestLevel;
        easingMove = new EasingMove(node) { actType = level };
        easingScale = new EasingScale(node) { actType = level };
        var face = new Node(node, "face") { Scale = new Vector2(World.PixelsPerUnit * Size) };
        List<Picture> pictures = [.. Enumerable.Range(1, Frames).Select(i => World.Art[FormattableString.Invariant($"kit/coin-turn-{i}")])];
        _ = new Sprite(face, pictures[0]);
        spriteAnimation = new SpriteAnimation_SpriteRenderer(face) { m_vecSP = pictures, m_fChangTime = .05f, actType = level };
    }

    private event Action? onDestroy;

    public void AddListenerOnDestroy(Action action) => onDestroy += action;

    public void RemoveListenerOnDestroy(Action action) => onDestroy -= action;

    public void SetSortingOrder(int sorting) => spriteAnimation.SetSortingOrder(sorting);

    /// <summary>Lays out the way from start to end. With a target the coin shrinks and grows with the target's size in the world.</summary>
    public void SetCoin(Vector3 v3Start, Vector3 v3End, float fDis, float fMaxHeight, float fHeight, float fTime, Node? tfTarget)
    {
        if (tfTarget.Exists())
        {
            vecfScale = [.. Sizes.Select(size => size * tfTarget.WorldScale.X)];
        }
        else if (vecfScale.Count != Sizes.Length)
        {
            vecfScale = [.. Sizes];
        }

        fTempDis = fDis;
        float first = World.Random.Range(.4f, .6f);
        float last = 1 - first;
        float height = fHeight == -1 ? Math.Min(fTempDis * .25f, fMaxHeight) : fHeight;
        var way = v3End - v3Start;
        var middle = v3Start + way * first;
        float t1 = first * fTime / 2;
        float t2 = last * fTime / 2;
        easingMove.From(v3Start)
            .To(v3Start + way * (first / 2) - new Vector3(0, 2 * first * height, 0), t1, EaseType.Linear, EaseType.EaseOutSine)
            .To(middle, t1, EaseType.Linear, EaseType.EaseInSine)
            .To(middle + way * (last / 2) + new Vector3(0, 2 * last * height, 0), t2, EaseType.Linear, EaseType.EaseOutSine)
            .To(v3End, t2, EaseType.Linear, EaseType.EaseInSine)
            .OnComplete(Node.Destroy);
        easingScale.From(vecfScale[0]).To(vecfScale[1], t1).To(vecfScale[2], t1).To(vecfScale[3], t2).To(vecfScale[4], t2);

        // The easings write from the next frame on.
        Node.LocalPosition = new Vector2(v3Start.X, v3Start.Y);
        Node.Scale = new Vector2(vecfScale[0]);
        spriteAnimation.m_iCurrentIndex = World.Random.Range(0, spriteAnimation.m_vecSP.Count);
    }

    protected override void OnDestroyed()
    {
        var told = onDestroy;
        onDestroy = null;
        told?.Invoke();
    }
}
