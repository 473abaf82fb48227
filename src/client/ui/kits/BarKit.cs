namespace Kavora.Client;

/// <summary>What the bars of a machine have in common.</summary>
public static class BarKit
{
    /// <summary>Name of the object on the bar that tells what a value is.</summary>
    public const string NameOfValue = "name";

    private const float DrawnHeight = 76;
    private const float RoundProportion = 72 / 76f;

    /// <summary>A round button as large as its square allows, in both forms.</summary>
    public static Button Round(Node on, string picture, float x, float y, float size, float uprightX, float uprightY, float uprightSize)
    {
        var button = ButtonKit.Round(on, picture, x, y, size * RoundProportion);
        button.Node.Stands(Square(x, y, size), Square(uprightX, uprightY, uprightSize));
        return button;
    }

    /// <summary>A sunken display; low ones take its corners smaller.</summary>
    public static Node Field(Node on, float x, float y, float width, float height)
    {
        var field = on.Bar("slot-kit/field", x, y, width, height);
        field.CutScale = height < 48 ? .5f : Math.Min(1, height / DrawnHeight);
        field.Node.Name = "field";
        return field.Node;
    }

    /// <summary>A display with a small name, given by its key, over its value; upright the value has a size of its own.</summary>
    public static Label Value(Node on, string name, Place wide, Place upright, TextLook look, float uprightSize)
    {
        var field = Field(on, wide.X, wide.Y, wide.Width, wide.Height).Stands(wide, upright);
        field.Name = name;
        new Label(field.Band(12, .25f), new TextLook(19, Face.Cream, 0)) { Spacing = 1, FitWidth = -1 }.Says(name).Node.Name = NameOfValue;
        var value = new Label(field.Band(15, .65f), look) { FitWidth = -1 };
        field.OnForm(isUpright => value.Look = look with { Size = isUpright ? uprightSize : look.Size });
        return value;
    }

    private static Place Square(float x, float y, float size) =>
        new(x + size * (1 - RoundProportion) / 2, y, size * RoundProportion, size);
}
