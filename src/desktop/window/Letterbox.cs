using System.Numerics;
using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>Where what is seen of the design lies in the window, in pixels from the top left: as large as fits, margins around it.</summary>
public readonly record struct Letterbox(int WindowWidth, int WindowHeight, int X, int Y, int Width, int Height, float Scale, Rect Seen)
{
    /// <summary>A window in whole pixels misses the proportions by less than this. Margins so thin would only cost time.</summary>
    private const int LeastMargins = 2;

    public static Letterbox Fit(int windowWidth, int windowHeight, in Rect seen)
    {
        float scale = Math.Min(windowWidth / seen.W, windowHeight / seen.H);
        int width = Fill(windowWidth, seen.W * scale);
        int height = Fill(windowHeight, seen.H * scale);
        return new Letterbox(windowWidth, windowHeight, (windowWidth - width) / 2, (windowHeight - height) / 2, width, height, scale, seen);
    }

    /// <summary>From a window pixel to a design pixel.</summary>
    public Vector2 ToDesign(float x, float y) => new((x - X) / Scale + Seen.X, (y - Y) / Scale + Seen.Y);

    /// <summary>From a design pixel to a window pixel.</summary>
    public Vector2 ToWindow(float x, float y) => new((x - Seen.X) * Scale + X, (y - Seen.Y) * Scale + Y);

    private static int Fill(int window, float picture) => Math.Max(1, window - picture < LeastMargins ? window : (int)MathF.Round(picture));
}
