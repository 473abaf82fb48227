namespace Kavora.Host;

/// <summary>Something that is seen.</summary>
public abstract class Visual(Node node) : Component(node)
{
    public Color Color { get; set; } = Color.White;

    public Blend Blend { get; set; }

    /// <summary>Whether the visual catches the pointer.</summary>
    public bool Hit { get; set; }

    internal RectMask? Mask { get; set; }

    /// <summary>Where the visual stands in the draw order, or stood when it was last seen.</summary>
    internal DrawBlock? Block { get; set; }

    /// <summary>The figure that the visual is a part of.</summary>
    internal Figure? Whole { get; set; }

    /// <summary>Nothing is drawn at all, wherever it stands.</summary>
    internal virtual bool IsBlank => Color.A <= 0;

    public abstract void Draw(Pen pen);

    /// <summary>Whether a point in own space is on the visual.</summary>
    public virtual bool Covers(float x, float y) => Node.Reach.Contains(x, y);
}
