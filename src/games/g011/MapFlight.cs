using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>Something that the fox has found: it grows on its place and flies over the bars to where it counts.</summary>
public abstract class MapFlight : Component
{
    public float fFlyTime = .5f;

    private readonly OneShot _landing;

    protected MapFlight(Node screen, G011_SoundSystem sounds)
        : base(screen.Box("found", 0, 0, 0, 0))
    {
        Sounds = sounds;
        _landing = OneShotKit.Flash(screen, 0, 0, 260, .6f);
    }

    protected G011_SoundSystem Sounds { get; }

    /// <summary>The answer takes what is to fly.</summary>
    protected Node Lift(Node from)
    {
        (Node.WorldPosition, Node.Scale) = (from.WorldPosition, Vector2.Zero);
        World.Tweens.Scale(Node, 1.5f, .25f).Eased(Ease.OutBack);
        EffectKit.Sparks(new Node(Node, "trail"), 30, new Vector2(14, 30), new Vector2(60, 140));
        return Node;
    }

    protected IEnumerator<Wait> Fly(Node goal)
    {
        World.Tweens.MoveWorld(Node, goal.WorldPosition, fFlyTime).Eased(Ease.Linear);
        World.Tweens.Scale(Node, .7f, fFlyTime).Eased(Ease.InCubic);
        yield return fFlyTime;
        Node.DestroyChildren();
        _landing.Node.WorldPosition = goal.WorldPosition;
        _landing.Play();
    }
}
