using System.Numerics;

namespace Kavora.Games.G013;

/// <summary>
/// The mermaid beside the reels. She floats, blows kisses and dances, and floats on after each. In free games she who holds the reels does it.
/// </summary>
public sealed class Mermaid : Component
{
    private const string Normal = "normal";
    private const string Kiss = "kiss";

    /// <summary>The mermaid's lips from where she floats, and those of her who holds the reels from her foot.</summary>
    private static readonly Vector2 OwnLips = new(10, 40);
    private static readonly Vector2 HostsLips = new(-23, 272);

    private static readonly Clip HostsKiss = new(
        Kiss,
        1.3f,
        false,
        new Track("", Moves.Angle, (0, 0), (.5f, 2), (.75f, -3), (1.3f, 0)),
        new Track("arm", Moves.Angle, (0, 0), (.5f, 24), (.75f, -12), (1.3f, 0)));

    private static readonly ClipSet Motions = new(
        "mermaid",
        new Clip(
            Normal,
            3.2f,
            true,
            new Track("", Moves.Y, (0, 0), (1.6f, 12), (3.2f, 0)),
            new Track("tail", Moves.Angle, (0, 0), (.8f, 7), (2.4f, -7), (3.2f, 0))),
        new Clip(
            Kiss,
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

    private readonly SlotStage _stage;
    private readonly Animator _animator;

    public Mermaid(SlotStage stage, Place wide, Place upright)
        : base(new Node(stage.Screen, "mermaid").Stands(wide, upright).Figure("g013/mermaid-figure", 0, 0, 240))
    {
        _stage = stage;
        foreach (var host in stage.HouseOf(SlotStage.FreeGames).Hosts.Concat(stage.HouseOf(SlotStage.SuperFreeGames).Hosts))
        {
            host.Teach(HostsKiss);
        }

        _animator = new Animator(Node, Motions, Normal);
        _animator.Ended += clip =>
        {
            if (clip != Normal)
            {
                _animator.Play(Normal, 0);
            }
        };
    }

    /// <summary>The lips from which a kiss comes now, in the world.</summary>
    public Vector2 Lips => Host is { } host ? host.Node.ToWorld(HostsLips) : Node.ToWorld(OwnLips);

    private Mascot? Host => _stage.Hosts.FirstOrDefault();

    public void BlowKiss()
    {
        if (Host is { } host)
        {
            host.Play(Kiss);
        }
        else
        {
            _animator.Play(Kiss, 0);
        }
    }

    public void Dance()
    {
        if (Host is { } host)
        {
            host.Play(Mascot.Hint);
        }
        else
        {
            _animator.Play("hint", 0);
        }
    }
}
