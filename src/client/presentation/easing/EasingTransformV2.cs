/*
 * Holds the target and the Vector2 segments for easings of two numbers. Unlike its three-number
 * counterpart it does not play them itself: a subclass supplies Play, calls Vector2Update there
 * and applies the value.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Plays segments of two numbers on an object.</summary>
public abstract class EasingTransformV2(Node node) : EasingSegments<EasingVector2>(node)
{
    public enum TransformComponentType
    {
        Unset = 0,
        Transform = 1,
        Rectangle = 2,
    }

    public Node? tfObj;
    public List<EasingVector2> vecObjEasing = [];
    public TransformComponentType transformType;

    protected override List<EasingVector2> Segments => vecObjEasing;

    /// <summary>Arms one segment.</summary>
    public void SetInformation(
        int Count, float time, Vector2 start, Vector2 end, bool bAutoStart, bool bLoop, EaseType x = EaseType.Linear, EaseType y = EaseType.Linear)
    {
        // Count must be an index already in the list; only an empty list is given a first segment.
        Segment(Count).SetInformation(time, start, end, x, y);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(int Count, float time, Vector2 start, Vector2 end, bool bAutoStart, bool bLoop, Action? callback, EaseType x = EaseType.Linear, EaseType y = EaseType.Linear)
    {
        actFinishCB = callback;
        SetInformation(Count, time, start, end, bAutoStart, bLoop, x, y);
    }

    public T? GetTransformComponent<T>()
        where T : class => tfObj as T;

    protected override void Create()
    {
        // Both target and type must be set beforehand to be kept; otherwise the own node takes
        // over.
        if (!tfObj.Exists() || transformType == TransformComponentType.Unset)
        {
            tfObj = Node;
            transformType = TransformComponentType.Rectangle;
        }

        // Adds a blank segment and disables the component if the list is empty.
        base.Create();
    }
}
