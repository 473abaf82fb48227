using System.Numerics;

namespace Kavora.Client;

/// <summary>The handle of a popup or of a mask, made by <see cref="PopupLayers"/>.</summary>
public class PopupInfo
{
    public string SystemLabel = "";
    public string CallerName = "";
    public Node? ParentSceneObject;
    public Node? SceneObject;
    public Orientation Orientation;
    public Vector3 OriginalPosition;
}
