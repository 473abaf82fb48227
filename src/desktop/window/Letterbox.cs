using System.Numerics;
using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>Where what is seen of the design lies in the window, in pixels from the top left: as large as fits, margins around it.</summary>
public readonly record struct Letterbox(int WindowWidth, int WindowHeight, int X, int Y, int Width, int Height, float Scale, Rect Seen)
{
    public static Letterbox Fit(int windowWidth, int windowHeight, in Rect seen)
    {
        float scale = Math.Min(windowWidth / seen.W, windowHeight / seen.H);
        int width = Math.Max(1, (int)MathF.Round(seen.W * scale));
        int height = Math.Max(1, (int)MathF.Round(seen.H * scale));
        return new Letterbox(windowWidth, windowHeight, (windowWidth - width) / 2, (windowHeight - height) / 2, width, height, scale, seen);
    }

    /// <summary>From a window pixel to a design pixel.</summary>
    public Vector2 ToDesign(float x, float y) => new((x - X) / Scale + Seen.X, (y - Y) / Scale + Seen.Y);

    /// <summary>From a design pixel to a window pixel.</summary>
    public Vector2 ToWindow(float x, float y) => new((x - Seen.X) * Scale + X, (y - Seen.Y) * Scale + Y);
}
