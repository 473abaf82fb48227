using System.Numerics;

namespace Kavora.Client;

/// <summary>A row of icons that fly here one after the other; the first to arrive lights the effect. Scripts drive it for their games.</summary>
public sealed class MiniGameHitFly : Component
{
    private const float UprightStart = -2.741622f;
    private const float WideStart = -.55f;

    public MiniGameHitFlyObj[] flyObjs;

    /// <summary>Where the icons land.</summary>
    public Vector3 fromV3;

    /// <summary>Where the icons start.</summary>
    public Vector3 toV3;
    public EasingTimer esTimer;
    public float gapTime = .1f;
    public float flyTime = .5f;
    public float addX = 500;
    public float addy = -200;
    public Node effect;

    private StepTask? _coroutineFly;

    /// <param name="place">The icons land on its middle.</param>
    /// <param name="picture">What flies.</param>
    /// <param name="count">How many.</param>
    public MiniGameHitFly(Node place, string picture = "kit/star", int count = 5)
        : base(new Node(place, "hit-fly"))
    {
        effect = new Node(Node, "effect") { Active = false };
        EffectKit.Rays(effect, 0, 0, 200, .9f);
        flyObjs = [.. Enumerable.Range(0, count).Select(_ => new MiniGameHitFlyObj(new Node(Node, "icon") { SizeDelta = new Vector2(64) }, World.Art[picture]))];
        esTimer = new EasingTimer(new Node(Node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    /// <summary>A point of the world at which the icons start instead of the usual ones.</summary>
    public Vector2? Start { get; set; }

    public void StartPlay() => _coroutineFly = Run(PlayFly());

    public IEnumerator<Wait> PlayFly()
    {
        fromV3 = new Vector3(Node.LocalPosition, 0);
        toV3 = fromV3 + new Vector3(addX, addy, 0);
        if (Start is { } start)
        {
            toV3 = new Vector3(Node.ToLocal(start), 0);
        }
        else if (GameManager.Instance is { Destroyed: false } manager && manager.IsGaming())
        {
            toV3 = new Vector3(Node.ToLocal(new Vector2(0, RunningGame.Orientation == 1 ? UprightStart : WideStart)), 0);
        }

        effect.Active = false;
        for (int i = 0; i < flyObjs.Length; i++)
        {
            flyObjs[i].Node.LocalPosition = new Vector2(toV3.X, toV3.Y);
            flyObjs[i].StartPlay(toV3, fromV3, flyTime, i == 0 ? () => effect.Active = true : null);
            esTimer.SetInformation(gapTime);
            yield return Wait.Until(() => esTimer.bIsFinish);
        }
    }

    protected override void OnFirstFrame()
    {
        foreach (var icon in flyObjs)
        {
            icon.icon.Enabled = false;
        }
    }

    protected override void OnDisabled()
    {
        _coroutineFly?.Stop();
        _coroutineFly = null;
        esTimer.Stop();
        effect.Active = false;
        foreach (var icon in flyObjs)
        {
            icon.Stop();
        }
    }
}
