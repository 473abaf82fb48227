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

    /// <summary>Below this the land covers it.</summary>
    private const float Height = 600;
    private const float Screen = 720;

    /// <summary>Half of what keeps its form round the light.</summary>
    private const float Halo = 100;

    /// <summary>Where its middle stands: between the figure and what is high on the right, and so far below the jackpots.</summary>
    private const float Across = 486;
    private const float Below = 60;

    private readonly float[] _columns;
    private readonly float[] _rows;
    private readonly float[] _x;
    private readonly float[] _y;

    /// <param name="light">The middle of the moon or sun, if there is one.</param>
    public UprightSky(Vector2? light, float scale, float ceiling, float floor)
    {
        if (light is not { } at)
        {
            (_columns, _x, _rows, _y) = ([0, Width], [0, Screen], [0, Height], [0, floor]);
            return;
        }

        // Its halo keeps its form as well. The rest of the sky fills what is left.
        bool isMirrored = at.X < Width / 2;
        float round = Math.Min(Halo, isMirrored ? at.X : Width - at.X);
        float half = Halo * scale;
        float down = ceiling + Below;
        _columns = [0, at.X - round, at.X + round, Width];
        if (isMirrored)
        {
            Array.Reverse(_columns);
        }

        _x = [0, Across - round * scale, Across + round * scale, Screen];
        _rows = [0, at.Y - Halo, at.Y + Halo, Height];
        _y = [0, down - half, down + half, floor];
    }

    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
    {
        float perU = (picture.U1 - picture.U0) / Width;
        float perV = (picture.V1 - picture.V0) / PictureHeight;
        for (int row = 1; row < _rows.Length; row++)
        {
            for (int column = 1; column < _columns.Length; column++)
            {
                pen.Quad(
                    picture.Page.Texture,
                    box.X + _x[column - 1],
                    box.Top - _y[row],
                    box.X + _x[column],
                    box.Top - _y[row - 1],
                    picture.U0 + _columns[column - 1] * perU,
                    picture.V0 + _rows[row - 1] * perV,
                    picture.U0 + _columns[column] * perU,
                    picture.V0 + _rows[row] * perV,
                    tint);
            }
        }

        return true;
    }
}
