/*
 * Picks the component of a node that a colour easing writes to, and does the writing. On returns
 * the component with its kind, or null with Unset, and Write takes that component back.
 */
namespace Kavora.Client;

/// <summary>Finds and colours what a colour easing works on.</summary>
internal static class ColorTarget
{
    public static (Component? Target, EasingColorBase.ColorComponentType Type) On(Node node)
    {
        // The order decides when a node carries several of these: Image goes before Sprite, Sprite
        // before Label, and Figure comes last.
        if (node.Get<Image>() is { } image)
        {
            return (image, EasingColorBase.ColorComponentType.Image);
        }

        if (node.Get<Sprite>() is { } sprite)
        {
            return (sprite, EasingColorBase.ColorComponentType.Sprite);
        }

        if (node.Get<Label>() is { } label)
        {
            return (label, label.Rich ? EasingColorBase.ColorComponentType.RichText : EasingColorBase.ColorComponentType.Text);
        }

        return node.Get<Figure>() is { } figure
            ? (figure, EasingColorBase.ColorComponentType.CanvasSkeleton)
            : (null, EasingColorBase.ColorComponentType.Unset);
    }

    public static void Write(Component? target, Color color)
    {
        // A null target matches neither case, so nothing is written.
        if (target is Visual visual)
        {
            visual.Color = color;
        }
        else if (target is Figure figure)
        {
            figure.SetColor(color);
        }
    }
}
