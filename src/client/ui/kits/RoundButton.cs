/*
 * Shrinks the whole button while it is held and lets it overshoot back to full size on release, by
 * tweens on its node's stretch.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A button that is one picture: it gives way as a whole and springs back.</summary>
public sealed class RoundButton(Node node, Image? face) : Button(node, face)
{
    private const float Pressed = .92f;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (IsDown)
        {
            Squeeze(Pressed, .06f, Ease.Out);
        }
    }

    public override void OnPointerUp(PointerEvent e)
    {
        // Asked before the base handles the release, since that may end the press.
        if (IsDown)
        {
            Squeeze(1, .16f, Ease.OutBack);
        }

        base.OnPointerUp(e);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Node.Stretch = Vector2.One;
    }

    private void Squeeze(float to, float seconds, Ease ease)
    {
        // Ends a squeeze still under way, so that two tweens don't pull at one stretch.
        World.Tweens.Kill(Node);
        World.Tweens.Stretch(Node, new Vector2(to), seconds).Eased(ease);
    }
}
