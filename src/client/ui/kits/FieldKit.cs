namespace Kavora.Client;

public static class FieldKit
{
    /// <summary>A sunken line that the player types into.</summary>
    public static TextField Typed(Node on, float x, float y, float width, float height, string hint)
    {
        var field = on.Bar("kit/well", x, y, width, height);
        field.Hit = true;
        field.Node.Name = "field";
        var line = field.Node.TextInside("", Looks.Row with { Size = height * .46f }, 18);
        line.Align = Align.Left;
        return new TextField(field.Node, line) { Hint = hint };
    }

    /// <summary>A sunken display for an amount, with a coin on its left end.</summary>
    public static Label Coins(Node on, float x, float y, float width, float height = 38)
    {
        var field = on.Bar("kit/progress-track", x, y, width, height).Node;
        field.Picture("kit/coin", -height * .2f, -height * .14f, height * 1.25f);
        return field.TextInside("", Looks.Amount with { Size = height * .68f, Edge = -1 }, height * 1.1f, .48f);
    }
}
