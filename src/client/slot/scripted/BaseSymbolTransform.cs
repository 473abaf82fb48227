/*
 * Keeps a 3D position beside a scene node and writes its X and Y to the node at each change.
 * InitSceneObject has to supply the node first, since without one SetObjectLocalPosition and
 * SetObjectLocalScale do nothing.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Moves an object through a place that is remembered here and never read back.</summary>
public class BaseSymbolTransform
{
    public Node? transform;
    public Vector3 localPosition;

    public void InitSceneObject(Node? rSceneObject)
    {
        // A missing node is ignored, so one set earlier stays in use.
        if (rSceneObject.Exists())
        {
            transform = rSceneObject;
        }
    }

    public void SetObjectLocalPosition(Vector3 rPos)
    {
        if (transform.Exists())
        {
            localPosition = rPos;
            transform.LocalPosition = new Vector2(rPos.X, rPos.Y);
        }
    }

    public void MoveDistance(float rDistanceX, float rDistanceY)
    {
        // Steps from the remembered position, not the node's own: (10, 5) moved by (3, -2) gives
        // (13, 3).
        localPosition += new Vector3(rDistanceX, rDistanceY, 0);
        SetObjectLocalPosition(localPosition);
    }

    public Vector3 GetLocalPosition() => localPosition;

    public float GetLocalPositionX() => localPosition.X;

    public float GetLocalPositionY() => localPosition.Y;

    public void SetObjectLocalScale(Vector3 rScale)
    {
        if (transform.Exists())
        {
            transform.Scale = new Vector2(rScale.X, rScale.Y);
        }
    }
}
