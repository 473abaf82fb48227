namespace Kavora.Client;

/// <summary>Rows of panels and what usually stands on them.</summary>
public static class RowKit
{
    /// <summary>A light row, for what can be pressed or earned.</summary>
    public static Node Plate(Node on, float x, float y, float width, float height) => Named(on.Bar("kit/row-nineslice", x, y, width, height), "row");

    /// <summary>A dark row, for sums and what is locked.</summary>
    public static Node Dark(Node on, float x, float y, float width, float height) => Named(on.Bar("kit/row-dark", x, y, width, height), "row");

    /// <summary>A sunken field with an icon in its middle.</summary>
    public static FittedImage Well(Node on, string icon, float x, float y, float width, float height)
    {
        var well = Named(on.Bar("kit/well", x, y, width, height), "well");
        var node = new Node(well, "icon") { AnchorMin = new(.065f, .08f), AnchorMax = new(.935f, .92f) };
        return new FittedImage(node, on.World.Art[icon]);
    }

    /// <summary>A player's picture in its round frame.</summary>
    public static FittedImage Avatar(Node on, string picture, float x, float y, float size)
    {
        var group = on.Box("avatar", x, y, size, size * 92 / 88);
        var disc = group.Picture("kit/disc", size * .09f, size * .09f, size * .82f).Node;
        _ = new ShapeMask(disc);
        var face = new FittedImage(new Node(disc, "face").Fill(), on.World.Art[picture]);
        group.Picture("kit/round-frame", 0, 0, size);
        return face;
    }

    /// <summary>A coin with an amount behind it.</summary>
    public static Label Coins(Node on, float x, float y, float coin, decimal amount, TextLook look)
    {
        var group = on.Box("coins", x, y, coin, coin);
        group.Picture("kit/coin", 0, 0, coin);
        var label = group.Text("", coin + 8, coin * .5f + 1, look, Align.Left);
        label.Set(amount);
        return label;
    }

    /// <summary>A clock with the time that is left.</summary>
    public static Label Clock(Node on, float x, float y, string text, float size = 44)
    {
        var group = on.Box("clock", x, y, size, size);
        group.Picture("kit/clock", 0, 0, size);
        return group.Text(text, size + 10, size * .51f, Looks.Row with { Size = size * .59f }, Align.Left);
    }

    /// <summary>A task with its progress, its prize and its button; number <paramref name="index"/> of the rows of a panel.</summary>
    public static TaskRow Task(Node on, int index, Action? click = null)
    {
        var row = Plate(on, 0, 0, 908, 114).Stands(new Place(36, 96 + 121 * index, 908, 114), new Place(36, 128 + 214 * index, 624, 204));
        return new TaskRow(row, click);
    }

    private static Node Named(Image bar, string name)
    {
        bar.Node.Name = name;
        return bar.Node;
    }
}
