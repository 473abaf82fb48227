/*
 * Overwrites the rectangle's layout once, on creation, if the screen is upright then; a later turn
 * is not followed.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Gives a rectangle another place, scale and size on an upright screen.</summary>
public sealed class RectTransformPostProcessController(Node node) : Component(node)
{
    public Node rectTransform { get; set; } = node;

    public Vector2 verticalPosition { get; set; }

    public Vector2 verticalScale { get; set; } = Vector2.One;

    /// <summary>
    /// Left unset, this is zero and is written as such; only the scale defaults to one.
    /// </summary>
    public Vector2 verticalSizeDelta { get; set; }

    protected override void OnCreated()
    {
        if (!GameTool.IsPortrait)
        {
            return;
        }

        rectTransform.LocalPosition = verticalPosition;
        rectTransform.Scale = verticalScale;
        rectTransform.SizeDelta = verticalSizeDelta;
    }
}
