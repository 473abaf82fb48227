using System.Numerics;

namespace Kavora.Client;

/// <summary>Slides an object to a place.</summary>
public sealed class UIOffsetField
{
    /// <summary>The runs that move an object, by its id: one for each axis. Shared, so that a new slide stops the old one.</summary>
    private static readonly Dictionary<int, string[]> LerpKeys = [];

    public Node? Target { get; set; }

    public bool UseRelativeOffset { get; set; }

    public Vector2 ToPos { get; set; }

    /// <summary>How long the slide takes; 0 moves the object at once.</summary>
    public float MoveDuration { get; set; }

    public Vector2 OriginalPos { get; set; }

    public static void StopTargetLerpKey(Node? target)
    {
        if (target.Exists() && LerpKeys.Remove(target.Id, out string[]? keys))
        {
            Array.ForEach(keys, LerpMethod.Stop);
        }
    }

    public void Exe()
    {
        if (!Target.Exists())
        {
            App.World.Log.Error("offsetConfig.Target = null");
            return;
        }

        var target = Target;
        StopTargetLerpKey(target);
        var end = UseRelativeOffset ? OriginalPos + ToPos : ToPos;
        if (MoveDuration <= 0)
        {
            target.LocalPosition = end;
            return;
        }

        var place = target.LocalPosition;
        LerpKeys[target.Id] =
        [
            LerpMethod.LerpValue(MoveDuration, place.X, end.X, x => target.LocalPosition = place = place with { X = x }),
            LerpMethod.LerpValue(MoveDuration, place.Y, end.Y, y => target.LocalPosition = place = place with { Y = y }),
        ];
    }

    public void Clear()
    {
        StopTargetLerpKey(Target);
        Target = null;
    }
}
