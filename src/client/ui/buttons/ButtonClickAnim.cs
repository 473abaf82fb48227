/*
 * Shifts a node from a stored rest position, vertically or sideways, and puts it back. Each shift
 * is counted from VecOriginalPosition and not from the current place, so repeated calls don't add
 * up and one axis resets the other.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Nudges the content of a button.</summary>
public sealed class ButtonClickAnim(Node node) : Component(node)
{
    public Node rectTransform = node;

    /// <summary>Place at rest.</summary>
    public Vector2 VecOriginalPosition { get; set; }

    public void Btn_VerticalDisplacement(float fValue) => rectTransform.LocalPosition = VecOriginalPosition + new Vector2(0, fValue);

    public void Btn_HorizontalDisplacement(float fValue) => rectTransform.LocalPosition = VecOriginalPosition + new Vector2(fValue, 0);

    public void Btn_InitDisplacement() => rectTransform.LocalPosition = VecOriginalPosition;
}
