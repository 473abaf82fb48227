/*
 * Keeps the list of running tweens and moves them on once a frame. The public helpers wrap a
 * getter and setter of some type into Vector4 form and hand them to Start, which adds the tween to
 * the list. Frame moves each one, stops those that fail and drops those that are over. Tweens
 * taken into a sequence leave the list and are moved by that sequence's own tween.
 */
using System.Numerics;

namespace Kavora.Host;

/// <summary>All running tweens. New ones start with the next update.</summary>
public sealed class Tweens
{
    private readonly World _world;
    private readonly List<Tween> _running = [];

    internal Tweens(World world) => _world = world;

    public int Count => _running.Count;

    /// <summary>
    /// The number fills all four components, but only X is read back.
    /// </summary>
    public Tween To(Func<float> get, Action<float> set, float end, float seconds, object target) =>
        Start(target, () => new Vector4(get()), value => set(value.X), new Vector4(end), seconds);

    public Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds, object target) =>
        Start(target, () => new Vector4(get(), 0, 0), value => set(new Vector2(value.X, value.Y)), new Vector4(end, 0, 0), seconds);

    public Tween To(Func<Color> get, Action<Color> set, Color end, float seconds, object target) =>
        Start(target, () => Pack(get()), value => set(new Color(value.X, value.Y, value.Z, value.W)), Pack(end), seconds);

    public Tween Move(Node node, Vector2 end, float seconds) => To(() => node.Position, value => node.Position = value, end, seconds, node);

    public Tween MoveLocal(Node node, Vector2 end, float seconds) =>
        To(() => node.LocalPosition, value => node.LocalPosition = value, end, seconds, node);

    public Tween MoveWorld(Node node, Vector2 end, float seconds) =>
        To(() => node.WorldPosition, value => node.WorldPosition = value, end, seconds, node);

    public Tween Scale(Node node, Vector2 end, float seconds) => To(() => node.Scale, value => node.Scale = value, end, seconds, node);

    public Tween Scale(Node node, float end, float seconds) => Scale(node, new Vector2(end), seconds);

    public Tween Rotate(Node node, float end, float seconds) => To(() => node.Angle, value => node.Angle = value, end, seconds, node);

    public Tween Fade(Node node, float end, float seconds) => To(() => node.Alpha, value => node.Alpha = value, end, seconds, node);

    public Tween Shift(Node node, Vector2 end, float seconds) => To(() => node.Shift, value => node.Shift = value, end, seconds, node);

    public Tween Stretch(Node node, Vector2 end, float seconds) => To(() => node.Stretch, value => node.Stretch = value, end, seconds, node);

    public Tween Tint(Visual visual, Color end, float seconds) =>
        To(() => visual.Color, value => visual.Color = value, end, seconds, visual);

    /// <summary>
    /// The new sequence registers its own paused tween here, which begins to play with the first
    /// part appended.
    /// </summary>
    public TweenSequence Sequence() => new(this);

    /// <summary>Ends all tweens of an object without completing them.</summary>
    public void Kill(object target)
    {
        // Only marks the tweens as over. The list stays unchanged until Frame clears it, so a
        // setter or callback may call this while Frame is walking the list.
        foreach (var tween in _running)
        {
            if (ReferenceEquals(tween.Target, target))
            {
                tween.Kill();
            }
        }
    }

    internal void Frame(float seconds)
    {
        // Taken before the loop, so tweens that callbacks add wait for the next frame. An index is
        // used because a foreach would throw when the list grows.
        int count = _running.Count;
        for (int i = 0; i < count; i++)
        {
            // A part gets its time from its sequence and would otherwise move twice. A tween whose
            // node stands still keeps its time and goes on later.
            if (_running[i].IsPart || _running[i].Node is { StandsStill: true })
            {
                continue;
            }

            try
            {
                _running[i].Move(seconds);
            }
            catch (Exception error)
            {
                // Killed so that the same error does not come back every frame; the remaining
                // tweens still move.
                _running[i].Kill();
                _world.Fail(error, _running[i].Node);
            }
        }

        // Paused tweens are still active and stay in the list.
        _running.RemoveAll(static tween => !tween.IsActive || tween.IsPart);
    }

    private static Vector4 Pack(Color color) => new(color.R, color.G, color.B, color.A);

    private Tween Start(object target, Func<Vector4> get, Action<Vector4> set, Vector4 end, float seconds)
    {
        var tween = new Tween(target, get, set, end, seconds);
        _running.Add(tween);
        _world.Stir(tween.Node);
        return tween;
    }
}
