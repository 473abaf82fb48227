using Kavora.Host;

namespace Kavora.Client;

/// <summary>What the bars of a machine have in common.</summary>
public static class BarKit
{
    private const float DrawnHeight = 76;

    /// <summary>A sunken display; low ones take its corners smaller.</summary>
    public static Node Field(Node on, float x, float y, float width, float height)
    {
        var field = on.Bar("slot-kit/field", x, y, width, height);
        field.CutScale = height < 48 ? .5f : Math.Min(1, height / DrawnHeight);
        field.Node.Name = "field";
        return field.Node;
    }

    /// <summary>A display with a small name over its value.</summary>
    public static Label Value(Node on, string name, Place wide, Place upright, TextLook look)
    {
        var field = Field(on, wide.X, wide.Y, wide.Width, wide.Height).Stands(wide, upright);
        field.Name = name;
        field.TextInside(name, new TextLook(17 * wide.Height / 74, Face.Cream, 0), 12, .25f).Spacing = 1;
        return field.TextInside("", look, 15, .65f);
    }
}
