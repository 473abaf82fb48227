/*
 * Plays Vector3 segments on a node and leaves it to the subclass, through Write, what the three
 * numbers change. The base class drives it: each frame that may run calls Play with the current
 * segment, which moves on and hands its value to Write. The target is settled at creation.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Plays segments of three numbers on an object's place, angle or scale.</summary>
public abstract class EasingTransform(Node node) : EasingSegments<EasingVector3>(node)
{
    public enum TransformComponentType
    {
        Unset = 0,
        Transform = 1,
        Rectangle = 2,
    }

    public Node? tfObj;
    public List<EasingVector3> vecObjEasing = [];
    public TransformComponentType transformType;

    protected override List<EasingVector3> Segments => vecObjEasing;

    /// <summary>Arms one segment.</summary>
    public void SetInformation(int Count, float time, Vector3 start, Vector3 end, bool bAutoStart, bool bLoop, EaseType x = EaseType.Linear, EaseType y = EaseType.Linear, EaseType z = EaseType.Linear)
    {
        Segment(Count).SetInformation(time, start, end, x, y, z);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(int Count, float time, Vector3 start, Vector3 end, bool bAutoStart, bool bLoop, Action? callback, EaseType x = EaseType.Linear, EaseType y = EaseType.Linear, EaseType z = EaseType.Linear)
    {
        actFinishCB = callback;
        SetInformation(Count, time, start, end, bAutoStart, bLoop, x, y, z);
    }

    public void Stop()
    {
        // Halt drops the callback and the loop. Rewind then sets the segments back, but nothing is
        // written, so the object stays where it is.
        Halt();
        Rewind();
    }

    public T? GetTransformComponent<T>()
        where T : class => tfObj as T;

    protected override void Create()
    {
        // A target counts only together with its type; if either is missing, the component's own
        // node is used as a Rectangle.
        if (!tfObj.Exists() || transformType == TransformComponentType.Unset)
        {
            tfObj = Node;
            transformType = TransformComponentType.Rectangle;
        }

        base.Create();
    }

    protected override void Play(EasingVector3 segment)
    {
        if (transformType != TransformComponentType.Unset && tfObj is { } target)
        {
            // Time moves on inside Vector3Update, so a segment stands still while there is no
            // target.
            Write(target, segment.Vector3Update());
        }
    }

    protected abstract void Write(Node target, Vector3 value);
}
