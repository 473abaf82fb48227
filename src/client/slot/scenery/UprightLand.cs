using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// How a picture of the land behind a machine, drawn for the wide screen, stands on the upright one. What is worth seeing stands at its two sides,
/// so these come together and the middle is left out. What hangs from above hangs from the jackpots.
/// </summary>
internal sealed class UprightLand
{
    private const float Width = 1280;
    private const float Screen = 720;

    /// <summary>What ends above this line is in the air, and as far from the jackpots as from the wide screen's bar.</summary>
    private const float Air = 340;
    private const float Bar = 54;

    /// <summary>So much of what hangs is behind the jackpots.</summary>
    private const float Hook = 18;

    private readonly float _seam;
    private readonly float _lost;
    private readonly float _ceiling;

    /// <param name="seam">Where the left side ends; without it both sides are as wide.</param>
    /// <param name="height">So much of the picture's height is seen between the jackpots and the reels.</param>
    /// <param name="shore">The line of the picture that meets the reels.</param>
    /// <param name="ceiling">The lower edge of the jackpots.</param>
    /// <param name="floor">The upper edge of the reels.</param>
    public UprightLand(float? seam, float height, float shore, float ceiling, float floor)
    {
        Scale = Math.Min(1, (floor - ceiling) / height);
        Top = floor - shore * Scale;
        _lost = Width - Screen / Scale;
        _seam = seam ?? (Width - _lost) / 2;
        _ceiling = (ceiling - Top) / Scale;
    }

    public float Scale { get; }

    /// <summary>Where the picture begins on the screen.</summary>
    public float Top { get; }

    /// <summary>Where a point of the picture comes to stand; null if it is left out.</summary>
    public float? Across(float x) => x <= _seam ? x : x >= _seam + _lost ? x - _lost : null;

    /// <summary>How far a part is moved as a whole.</summary>
    public Vector2 Moves(in Rect part, bool hangs)
    {
        float down = hangs ? _ceiling - Hook - part.Y : part.Y + part.H < Air ? _ceiling - Bar : 0;
        return new Vector2(part.X >= _seam + _lost ? -_lost : 0, down);
    }

    /// <summary>Draws the two sides of a part that has both; null for all others.</summary>
    public IPainter? Painter(in Rect part) => part.X < _seam + _lost && part.X + part.W > _seam ? new Halves(_seam - part.X, _lost) : null;

    private sealed class Halves(float seam, float lost) : IPainter
    {
        public bool Draw(Pen pen, Picture picture, in Rect box, uint tint)
        {
            var held = picture.Held;
            float first = held.X * box.W;
            float last = first + held.W * box.W;
            float foot = box.Y + held.Y * box.H;
            float head = foot + held.H * box.H;
            float perPixel = (picture.U1 - picture.U0) / (last - first);
            float middle = box.X + seam;
            if (seam > first)
            {
                float end = Math.Min(seam, last);
                pen.Quad(
                    picture.Page.Texture, box.X + first, foot, Math.Min(middle, box.X + last), head,
                    picture.U0, picture.V0, picture.U0 + (end - first) * perPixel, picture.V1, tint);
            }

            if (seam + lost < last)
            {
                float start = Math.Max(seam + lost, first);
                pen.Quad(
                    picture.Page.Texture, Math.Max(middle, box.X + first - lost), foot, box.X + last - lost, head,
                    picture.U0 + (start - first) * perPixel, picture.V0, picture.U1, picture.V1, tint);
            }

            return true;
        }
    }
}
