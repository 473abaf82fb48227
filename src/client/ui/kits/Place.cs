namespace Kavora.Client;

/// <summary>Where a group stands in its parent: design pixels from the top left corner, the size of its inside, and a scale.</summary>
public readonly record struct Place(float X, float Y, float Width, float Height, float Scale = 1)
{
    public Place(in Rect box)
        : this(box.X, box.Y, box.W, box.H)
    {
    }
}
