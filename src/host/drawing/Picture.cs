using System.Numerics;

namespace Kavora.Host;

/// <summary>Edges that keep their form when a picture is stretched, in design pixels.</summary>
public readonly record struct Cuts(float Left, float Top, float Right, float Bottom)
{
    public bool Any => Left + Top + Right + Bottom > 0;
}

/// <summary>A part of a figure's picture: the part's own picture, its turning point and its place in the whole, from the top left.</summary>
public readonly record struct PicturePart(string Name, Picture Picture, float PivotX, float PivotY, float OffsetX, float OffsetY);

/// <summary>An eye that can be closed: its middle from the picture's top left, half its size, half its outline, and a point of the skin beside it.</summary>
public readonly record struct Eye(float X, float Y, float HalfWidth, float HalfHeight, float Edge, float SkinX, float SkinY);

/// <summary>One picture of an atlas. Sizes are design pixels.</summary>
public sealed class Picture(string name, PicturePage page, float u0, float v0, float u1, float v1, float width, float height)
{
    public string Name { get; } = name;

    public PicturePage Page { get; } = page;

    public float U0 { get; } = u0;

    public float V0 { get; } = v0;

    public float U1 { get; } = u1;

    public float V1 { get; } = v1;

    public float Width { get; } = width;

    public float Height { get; } = height;

    public Cuts Cuts { get; init; }

    /// <summary>What the page holds of the picture, in parts of its size from the lower left. The rest of it is empty.</summary>
    public Rect Held { get; private init; } = new(0, 0, 1, 1);

    /// <summary>As parts of its size from the lower left: the middle, or the turning point where it is a part of a figure.</summary>
    public Vector2 Pivot { get; private set; } = new(.5f);

    /// <summary>The box for live text, from the picture's top left; empty where there is none.</summary>
    public Rect Plate { get; internal set; }

    /// <summary>The picture without the word that is baked into it, for whoever writes on its plate.</summary>
    public Picture Bare
    {
        get => field ?? this;
        set;
    }

    /// <summary>The picture as it is seen on a reel at full speed, smeared beyond its upper and lower edge. Only what turns on reels has one.</summary>
    public Picture? AtSpeed { get; set; }

    /// <summary>The word that is baked into the picture, alone; it is none of the <see cref="Parts"/>.</summary>
    public PicturePart? Word { get; internal set; }

    /// <summary>Parts that can move by themselves; drawn in order they give the whole picture.</summary>
    public IReadOnlyList<PicturePart> Parts => _parts;

    public IReadOnlyList<Eye> Eyes => _eyes;

    /// <summary>A figure that ends in a straight cut, which must stay where it is hidden.</summary>
    public bool IsBust { get; internal set; }

    private readonly List<PicturePart> _parts = [];
    private readonly List<Eye> _eyes = [];

    /// <summary>The picture's pixels in another size; cuts, parts and plate stay behind.</summary>
    public Picture Resized(float width, float height) => new(Name, Page, U0, V0, U1, V1, width, height)
    {
        AtSpeed = AtSpeed?.Resized(width, AtSpeed.Height * height / Height),
    };

    /// <summary>The picture as a part of a larger one that is empty elsewhere, at a place from its top left.</summary>
    internal Picture Within(float x, float y, float width, float height) => new(Name, Page, U0, V0, U1, V1, width, height)
    {
        Held = new Rect(x / width, 1 - (y + Height) / height, Width / width, Height / height),
    };

    internal void Add(Eye eye) => _eyes.Add(eye);

    internal void Add(PicturePart part)
    {
        part.Picture.Pivot = new Vector2((part.PivotX - part.OffsetX) / part.Picture.Width, 1 - (part.PivotY - part.OffsetY) / part.Picture.Height);
        _parts.Add(part);
    }
}
