using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// How a picture of the land behind a machine, drawn for 16:9, stands on a screen of another form. What is worth seeing stands at its two sides.
/// Where its width has no room, these come together and the middle is left out.
/// </summary>
internal sealed class LandForm
{
    private const float Width = 1280;
    private const float Height = 720;
    private const float Screen = 720;

    /// <summary>What ends above this line of the picture is in the air, and as far from the jackpots as from the wide screen's bar.</summary>
    private const float Air = 340;
    private const float Bar = 54;

    /// <summary>So much of what hangs is behind the jackpots.</summary>
    private const float Hook = 18;

    /// <summary>What ends below this line of the picture stands on the ground.</summary>
    private const float Ground = 600;

    /// <summary>So much of what a long window cuts off would have been seen above and below the bars.</summary>
    private const float BehindNoBar = .75f;

    private readonly float _seam;
    private readonly float _lost;
    private readonly float _ceiling;
    private readonly float _cut;
    private readonly Vector2 _middle = new(Width / 2, Height / 2);

    /// <summary>The land's form in a window that the wide screen has.</summary>
    /// <param name="ground">The line that the land grows about in a squarer one.</param>
    public LandForm(ScreenForm screen, float ground)
    {
        Scale = 1;
        Cover = screen.Cover;
        float seen = 1 / screen.Cover;
        if (screen.Beyond.Y > 0)
        {
            _lost = Width * (1 - seen);
            _middle.Y = ground;
        }
        else
        {
            float cut = Height * (1 - seen) / 2;
            (_cut, _ceiling) = (cut * BehindNoBar, cut + Bar * seen);
            IsLong = true;
        }

        _seam = (Width - _lost) / 2;
        Left = _lost / 2;
    }

    /// <summary>The land's form on the upright screen, where what hangs from above hangs from the jackpots.</summary>
    /// <param name="seam">Where the left side ends; without it both sides are as wide.</param>
    /// <param name="height">So much of the picture's height is seen between the jackpots and the reels.</param>
    /// <param name="shore">The line of the picture that meets the reels.</param>
    /// <param name="ceiling">The lower edge of the jackpots.</param>
    /// <param name="floor">The upper edge of the reels.</param>
    /// <param name="seen">So much of the screen's width is in the window.</param>
    public LandForm(float? seam, float height, float shore, float ceiling, float floor, float seen)
    {
        IsUpright = true;
        Scale = Math.Min(1, (floor - ceiling) / height);
        Top = floor - shore * Scale;
        Left = (Screen - seen) / 2;
        _lost = Width - seen / Scale;
        _seam = seam ?? (Width - _lost) / 2;
        _ceiling = (ceiling - Top) / Scale;
    }

    public bool IsUpright { get; }

    public float Scale { get; }

    /// <summary>The window is longer than 16:9, and the land moves outward.</summary>
    public bool IsLong { get; }

    /// <summary>In a wide window, how much larger the land is than what stands before it.</summary>
    public float Cover { get; } = 1;

    /// <summary>Where the picture begins on the screen.</summary>
    public float Left { get; }

    public float Top { get; }

    /// <summary>Where a point of the picture comes to stand; null if it is left out.</summary>
    public float? Across(float x) => x <= _seam ? x : x >= _seam + _lost ? x - _lost : null;

    /// <summary>How far the sky is moved, so that its moon or sun stays beside the reels.</summary>
    public float MovesSky(Vector2? light) => light is { } at && Across(at.X) is { } x ? Left + x - at.X : 0;

    /// <summary>How far a part is moved as a whole.</summary>
    public Vector2 Moves(in Rect part, bool hangs)
    {
        float foot = part.Y + part.H;
        float down = IsUpright ? hangs ? _ceiling - Hook - part.Y : foot < Air ? _ceiling - Bar : 0
            : hangs ? Math.Clamp(_ceiling - part.Y, 0, _cut) : foot > Ground && part.Y > Air ? -_cut : 0;
        return new Vector2(part.X >= _seam + _lost ? -_lost : 0, down);
    }

    /// <summary>Where a point of the picture has to stand so that the land does not draw it away from the reels.</summary>
    public Vector2 Holds(Vector2 point) => _middle + (point - _middle) / Cover - new Vector2(Left, 0);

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
