using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>The mermaid beside the reels. She floats, blows kisses and dances, and floats on after each.</summary>
public sealed class Mermaid : Component
{
    private const string Normal = "normal";

    private static readonly ClipSet Motions = new(
        "mermaid",
        new Clip(
            Normal,
            3.2f,
            true,
            new Track("", Moves.Y, (0, 0), (1.6f, 12), (3.2f, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.8f, 7), (2.4f, -7), (3.2f, 0))),
        new Clip(
            "kiss",
            1.3f,
            false,
            new Track("", Moves.Angle, (0, 0), (.5f, 6), (.75f, -9), (1.3f, 0)),
            new Track("arms", Moves.Y, (0, 0), (.5f, 9), (.75f, -3), (1.3f, 0))),
        new Clip(
            "hint",
            2.2f,
            false,
            new Track("", Moves.Y, (0, 0), (.4f, 44), (.8f, 6), (1.2f, 52), (1.7f, 4), (2.2f, 0)),
            new Track("", Moves.Angle, (0, 0), (.4f, 10), (1.2f, -10), (2.2f, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.3f, 16), (.7f, -16), (1.1f, 16), (1.6f, -16), (2.2f, 0))));

    private readonly Animator _animator;

    public Mermaid(Node screen, Place wide, Place upright)
        : base(new Node(screen, "mermaid").Stands(wide, upright).Figure("g013/mermaid-figure", 0, 0, 240))
    {
        _animator = new Animator(Node, Motions, Normal);
        _animator.Ended += clip =>
        {
            if (clip != Normal)
            {
                _animator.Play(Normal, 0);
            }
        };
    }

    /// <summary>In the world.</summary>
    public Vector2 Lips => Node.ToWorld(new Vector2(10, 40));

    public void BlowKiss() => _animator.Play("kiss", 0);

    public void Dance() => _animator.Play("hint", 0);
}
