using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The sky behind a machine on the upright screen. It reaches down to the reels; its moon or sun keeps its form and shines below the
/// jackpots, where nothing high stands.
/// </summary>
internal sealed class UprightSky : IPainter
{
    private const float Width = 1280;
    private const float PictureHeight = 720;

    /// <summary>How far down the sky reaches; below this the land covers it.</summary>
    private const float Height = 600;
    private const float Screen = 720;

    /// <summary>So far above and below the light the picture keeps its form.</summary>
    private const float Halo = 100;

    /// <summary>No moon with spots is wider than this.</summary>
    private const float Disc = 76;

    /// <summary>Where the middle of moon or sun stands: between the figure and what is high on the right, and so far below the jackpots.</summary>
    private const float Across = 486;
    private const float Below = 60;

    /// <summary>Below the halo the picture is pressed together, little by little, in so many steps.</summary>
    private const int Steps = 6;

    private readonly Column[] _columns;
    private readonly float[] _rows;
    private readonly float[] _y;

    /// <param name="light">The middle of the moon or sun, if there is one.</param>
    /// <param name="head">Where the window begins.</param>
    public UprightSky(Vector2? light, float scale, float ceiling, float floor, float head)
    {
        if (light is not { } at)
        {
            _columns = [new(0, Screen, 0, Width)];
            (_rows, _y) = ([0, Height], [head, floor]);
            return;
        }

        // The light stands at a side of the picture, where half of its halo is cut off. So the whole half is seen on both sides; only the moon's
        // spots are not mirrored.
        float edge = at.X < Width / 2 ? 0 : Width;
        float inward = edge == 0 ? 1 / scale : -1 / scale;
        float disc = Disc * scale;
        float round = Math.Min(Halo, Math.Abs(at.X - edge)) * scale;
        _columns =
        [
            new(0, Across, at.X + Across * inward, at.X),
            new(Across, Screen, at.X, at.X + (Screen - Across) * inward),
            new(Across, Across + disc, at.X, at.X - disc * inward),
            new(Across + disc, Across + round, at.X - disc * inward, at.X - round * inward, Fades: true),
        ];

        float half = Halo * scale;
        float down = ceiling + Below;
        float left = floor - down - half;
        float pressed = Height - at.Y - Halo - left / scale;
        _rows = new float[Steps + 3];
        _y = new float[Steps + 3];
        _y[0] = head;
        (_rows[1], _y[1]) = (at.Y - Halo, down - half);
        for (int step = 0; step <= Steps; step++)
        {
            float part = (float)step / Steps;
            (_rows[step + 2], _y[step + 2]) = (at.Y + Halo + part * left / scale + part * part * pressed, down + half + part * left);
        }
    }

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        float perU = (picture.U1 - picture.U0) / Width;
        float perV = (picture.V1 - picture.V0) / PictureHeight;
        foreach (var column in _columns)
        {
            var start = new Vertex(box.X + column.X, 0, picture.U0 + column.From * perU, 0, tint);
            var end = new Vertex(box.X + column.End, 0, picture.U0 + column.To * perU, 0, column.Fades ? 0 : tint);
            for (int row = 1; row < _rows.Length; row++)
            {
                (float head, float foot) = (box.Top - _y[row - 1], box.Top - _y[row]);
                (float first, float last) = (picture.V0 + _rows[row - 1] * perV, picture.V0 + _rows[row] * perV);
                pen.Shape(
                    picture.Page.Texture,
                    start with { Y = head, V = first },
                    end with { Y = head, V = first },
                    end with { Y = foot, V = last },
                    start with { Y = foot, V = last });
            }
        }

        return true;
    }

    /// <summary>A strip of the screen and the part of the picture that it shows.</summary>
    /// <param name="Fades">Toward its end it gives way to what lies below it.</param>
    private readonly record struct Column(float X, float End, float From, float To, bool Fades = false);
}
