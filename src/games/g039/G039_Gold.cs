/*
 * Flies one pooled coin between two places in world coordinates. The outer node moves in a
 * straight line by a tween, while a clip moves, turns or scales the inner "coin" node, so the two
 * motions add up. Whether the outer node is active is the coin's only busy sign: a flight sets it,
 * its end clears it, and G039_GoldManager reads it to reuse coins and to wait for them.
 */
using System.Numerics;

namespace Kavora.Games.G039;

/// <summary>One coin of the pool. From the reels it flies in a bow, turning over; on the card it rolls from cell to cell.</summary>
public sealed class G039_Gold : Component
{
    private const float MoveTime = .5f;
    private const float BuffMoveTime = .4f;
    private const float Size = 72;
    private const float Bow = 90;
    private const int Frames = 6;

    /// <summary>
    /// The clips share their times with the tween in Fly, so both end together. "Fly" lifts the
    /// coin by 90 at .25 seconds and lands it at .5. "Idle" is no rest but the roll across the
    /// card.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "gold",
        new Clip(
            "Fly",
            MoveTime,
            false,
            new Track("coin", Moves.Y, (0, 0), (MoveTime / 2, Bow, Ease.Out), (MoveTime, 0, Ease.In)),
            new Track("coin", Moves.Scale, (0, 1), (MoveTime / 2, 1.3f), (MoveTime, .8f))),
        new Clip("Idle", BuffMoveTime, false, new Track("coin", Moves.Angle, (0, 0), (BuffMoveTime, -360, Ease.Linear)), new Track("coin", Moves.Scale, (0, .5f), (BuffMoveTime, .9f))));

    private readonly Animator _animator;
    private readonly SpriteAnimation_Image _turning;

    internal G039_Gold(Node layer) : base(new Node(layer, "gold"))
    {
        var coin = new Node(Node, "coin");
        EffectKit.Sparks(new Node(coin, "trail"), 30, new Vector2(16, 34), new Vector2(40, 140));
        _turning = new SpriteAnimation_Image(coin.Picture("kit/coin-turn-1", -Size / 2, -Size / 2, Size).Node)
        {
            m_vecSP = [.. Enumerable.Range(1, Frames).Select(frame => World.Art[FormattableString.Invariant($"kit/coin-turn-{frame}")])],
            m_fChangTime = .04f,
        };
        _animator = new Animator(Node, Motions);
        Node.Active = false;
    }

    /// <summary>The coin lies idle and can fly again.</summary>
    public bool bCollectFinish => !Node.Active;

    public void CollectGold(Vector2 start, Vector2 end) => Fly(start, end, "Fly", MoveTime);

    public void CollectBuffGold(Vector2 start, Vector2 end) => Fly(start, end, "Idle", BuffMoveTime);

    private void Fly(Vector2 start, Vector2 end, string motion, float seconds)
    {
        Node.WorldPosition = start;
        // Takes effect within the call, so a manager that sends several coins in one loop gets a
        // different one each time.
        Node.Active = true;
        // The roll turns the picture itself, so the frames of the turning coin run only in the
        // bow.
        _turning.Enabled = motion == "Fly";
        _animator.Play(motion, 0);
        // This callback frees the coin; the manager's wait lasts until it has run for all coins in
        // flight.
        World.Tweens.MoveWorld(Node, end, seconds).Eased(Ease.Linear).OnComplete(() => Node.Active = false);
    }
}
