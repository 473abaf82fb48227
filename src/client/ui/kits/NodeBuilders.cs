using System.Numerics;

namespace Kavora.Client;

/// <summary>The few words that all kits are made of. Numbers are the guides': design pixels from the parent's top left corner, down.</summary>
public static class NodeBuilders
{
    private const float LineBox = 400;

    /// <summary>A group without a picture.</summary>
    public static Node Box(this Node on, string name, float x, float y, float width, float height) =>
        new Node(on, name).At(x, y, width, height);

    /// <summary>A picture; without a width it keeps its own size, without a height its proportions.</summary>
    public static Image Picture(this Node on, string name, float x, float y, float width = 0, float height = 0)
    {
        var picture = on.World.Art[name];
        width = width > 0 ? width : picture.Width;
        height = height > 0 ? height : picture.Height * width / picture.Width;
        return new Image(on.Box(name[(name.LastIndexOf('/') + 1)..], x, y, width, height), picture);
    }

    /// <summary>A cut picture at any size. One that is cut left and right only scales its ends with its height.</summary>
    public static Image Bar(this Node on, string name, float x, float y, float width, float height)
    {
        var bar = on.Picture(name, x, y, width, height);
        if (bar.Picture.Cuts.Top + bar.Picture.Cuts.Bottom == 0)
        {
            bar.CutScale = height / bar.Picture.Height;
        }

        return bar;
    }

    /// <summary>A picture in its movable parts, each on an object with the part's name and turning about its own point.</summary>
    /// <param name="isBare">Leaves the word off its plate, for live text.</param>
    public static Node Figure(this Node on, string name, float x, float y, float width, bool isBare = false)
    {
        var picture = on.World.Art[name];
        float scale = width / picture.Width;
        var figure = on.Box(name[(name.LastIndexOf('/') + 1)..], x, y, width, picture.Height * scale);
        if (picture.Parts.Count == 0)
        {
            _ = new Image(new Node(figure, "still").Fill(), picture.Bare);
        }

        foreach (var part in picture.Parts)
        {
            var node = figure.Box(part.Name, part.OffsetX * scale, part.OffsetY * scale, part.Picture.Width * scale, part.Picture.Height * scale);
            _ = new Image(node, part.Picture);
            node.TurnAbout((part.PivotX - part.OffsetX) * scale, (part.PivotY - part.OffsetY) * scale);
        }

        if (!isBare && picture.Word is { } word)
        {
            var node = figure.Box(word.Name, word.OffsetX * scale, word.OffsetY * scale, word.Picture.Width * scale, word.Picture.Height * scale);
            _ = new Image(node, word.Picture);
            if (picture.Plate.W > 0 && picture.Parts.Count > 0)
            {
                node.MoveTo(figure.Child(picture.Parts[^1].Name)!, true);
            }
        }

        return figure;
    }

    /// <summary>One line. X is its left end, middle or right end, y the middle of its capitals; it shrinks to the width of <paramref name="fit"/>.</summary>
    public static Label Text(this Node on, string text, float x, float y, TextLook look, Align align = Align.Middle, float fit = 0, float spacing = 0)
    {
        var label = new Label(new Node(on, "text"), look) { Text = text, Align = align, FitWidth = fit, Spacing = spacing };
        label.MoveTo(x, y);
        return label;
    }

    /// <summary>What an amount would be without its bonus.</summary>
    public static Label StruckOut(this Label line)
    {
        line.Color = Color.Hex(0xE9D6FF);
        line.Stroke = Color.Hex(0xFF3D5A);
        return line;
    }

    public static Label Text(this Node on, string text, float x, float y, float size, Face face = Face.White, Align align = Align.Middle, float fit = 0, float edge = -1) =>
        on.Text(text, x, y, new TextLook(size, face, edge), align, fit);

    /// <summary>Puts a line elsewhere, counted as in <see cref="Text(Node, string, float, float, TextLook, Align, float, float)"/>.</summary>
    public static Label MoveTo(this Label line, float x, float y)
    {
        float left = line.Align switch
        {
            Align.Left => x,
            Align.Right => x - LineBox,
            _ => x - LineBox / 2,
        };
        line.Node.At(left, y - line.Look.Size / 2, LineBox, line.Look.Size);
        return line;
    }

    /// <summary>Lines that break at the width and shrink to the height.</summary>
    public static Label Paragraph(this Node on, string text, float x, float y, float width, float height, TextLook look, Align align = Align.Left) =>
        new(on.Box("text", x, y, width, height), look) { Text = text, Align = align, AlignY = AlignY.Top, Wraps = true, FitWidth = -1 };

    /// <summary>
    /// A line in the middle of a piece, growing and shrinking with it; <paramref name="middle"/> is its height as a part from the top.
    /// </summary>
    public static Label TextInside(this Node on, string text, TextLook look, float margin = 12, float middle = .5f) =>
        new GrowingLabel(on.Band(margin, middle), look, on.Size.Y) { Text = text, FitWidth = -1 };

    /// <summary>The largest band of a piece that has its middle at a part of the height from the top.</summary>
    public static Node Band(this Node on, float margin, float middle) => new(on, "text")
    {
        AnchorMin = new Vector2(0, Math.Max(0, 1 - 2 * middle)),
        AnchorMax = new Vector2(1, Math.Min(1, 2 - 2 * middle)),
        SizeDelta = new Vector2(-2 * margin, 0),
    };

    /// <summary>Places a group by its table: once for the wide screen, once for the upright one.</summary>
    public static Node Stands(this Node node, Place wide, Place upright)
    {
        _ = new FormSwitch(node, isUpright => node.Put(isUpright ? upright : wide));
        return node;
    }

    /// <summary>Arranges now and each time the screen turns; the argument tells whether it stands upright.</summary>
    public static Node OnForm(this Node node, Action<bool> arrange)
    {
        _ = new FormSwitch(node, arrange);
        return node;
    }

    public static Node Put(this Node node, Place place)
    {
        node.At(place.X, place.Y, place.Width, place.Height);
        node.Scale = new Vector2(place.Scale);
        var grown = node.SizeDelta * (place.Scale - 1);
        node.Position += new Vector2(grown.X * node.Pivot.X, -grown.Y * (1 - node.Pivot.Y));
        return node;
    }
}
