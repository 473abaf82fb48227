/*
 * Writes the track values of one clip at one moment onto a root node and the nodes below it. Put
 * finds the target nodes when the clip changes, keeps them, and then writes each track's value on
 * every call. Rest sends those nodes back to rest and forgets the clip.
 */
using System.Numerics;

namespace Kavora.Host;

/// <summary>Puts a moment of a clip on an object's tree. It writes only what effects may write, so rest is always restored.</summary>
internal sealed class ClipPose(Node root)
{
    private Clip? _clip;
    private Node?[] _targets = [];

    public void Put(Clip clip, float time)
    {
        if (!ReferenceEquals(clip, _clip))
        {
            // Must run while _targets still holds the old clip's nodes, or parts that the new clip
            // does not move would keep their last pose.
            Rest();
            _clip = clip;
            // Index i here belongs to clip.Tracks[i]; a path that leads nowhere leaves null, which
            // the loop below skips.
            _targets = Array.ConvertAll(clip.Tracks, track => track.Child.Length == 0 ? root : Follow(track.Child));
        }

        for (int i = 0; i < _targets.Length; i++)
        {
            if (_targets[i] is { Destroyed: false } node)
            {
                Put(node, clip.Tracks[i].Moves, clip.Tracks[i].At(time));
            }
        }
    }

    public void Rest()
    {
        foreach (var node in _targets)
        {
            node?.Rest();
        }

        // With no clip remembered, the next Put looks the nodes up again, even for the same clip.
        _clip = null;
        _targets = [];
    }

    private Node? Follow(string path) => path.Contains('/') ? path.Split('/').Aggregate((Node?)root, (node, name) => node?.Child(name)) : root.Child(path);

    private static void Put(Node node, Moves moves, float value)
    {
        switch (moves)
        {
            case Moves.X:
                node.Shift = node.Shift with { X = value };
                break;
            case Moves.Y:
                node.Shift = node.Shift with { Y = value };
                break;
            case Moves.Scale:
                node.Stretch = new Vector2(value);
                break;
            case Moves.ScaleX:
                node.Stretch = node.Stretch with { X = value };
                break;
            case Moves.ScaleY:
                node.Stretch = node.Stretch with { Y = value };
                break;
            case Moves.Angle:
                node.Tilt = value;
                break;
            default:
                node.Fade = value;
                break;
        }
    }
}
