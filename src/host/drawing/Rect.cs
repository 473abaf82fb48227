using System.Numerics;

namespace Kavora.Host;

/// <summary>A rectangle; whether Y grows upward is the business of the space it lies in.</summary>
public readonly record struct Rect(float X, float Y, float W, float H)
{
    public float Right => X + W;

    public float Top => Y + H;

    public float CenterX => X + W / 2;

    public float CenterY => Y + H / 2;

    public bool Contains(float x, float y) => x >= X && y >= Y && x < Right && y < Top;

    /// <summary>So much larger on each side.</summary>
    public Rect Grown(Vector2 by) => new(X - by.X, Y - by.Y, W + 2 * by.X, H + 2 * by.Y);

    internal Rect And(in Rect other)
    {
        float x = Math.Max(X, other.X);
        float y = Math.Max(Y, other.Y);
        return new Rect(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }

    /// <summary>The smallest rectangle round both.</summary>
    public Rect With(in Rect other)
    {
        float x = Math.Min(X, other.X);
        float y = Math.Min(Y, other.Y);
        return new Rect(x, y, Math.Max(Right, other.Right) - x, Math.Max(Top, other.Top) - y);
    }
}
