using System.Numerics;

namespace Kavora.Desktop;

/// <summary>Where the design form lies in the window, in pixels from the top left: as large as fits, margins around it.</summary>
public readonly record struct Letterbox(int WindowWidth, int WindowHeight, int X, int Y, int Width, int Height, float Scale)
{
    public static Letterbox Fit(int windowWidth, int windowHeight, Vector2 form)
    {
        float scale = Math.Min(windowWidth / form.X, windowHeight / form.Y);
        int width = Math.Max(1, (int)MathF.Round(form.X * scale));
        int height = Math.Max(1, (int)MathF.Round(form.Y * scale));
        return new Letterbox(windowWidth, windowHeight, (windowWidth - width) / 2, (windowHeight - height) / 2, width, height, scale);
    }

    /// <summary>From a window pixel to a design pixel.</summary>
    public Vector2 ToDesign(float x, float y) => new((x - X) / Scale, (y - Y) / Scale);

    /// <summary>From a design pixel to a window pixel.</summary>
    public Vector2 ToWindow(float x, float y) => new(x * Scale + X, y * Scale + Y);
}
