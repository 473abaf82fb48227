using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// The design form that everything is laid out for: 1280x720, or 720x1280 when the machine stands upright. A turn takes effect
/// on a later frame, as it does on every machine.
/// </summary>
public sealed class ScreenForm
{
    /// <summary>No window shows more than that on a side of the form.</summary>
    public const float MostBeyond = 214;

    private static readonly Vector2 Wide = new(1280, 720);
    private static readonly Vector2 Tall = new(720, 1280);

    /// <summary>The longest and the squarest window that is filled; upright it is the other way round.</summary>
    private const float Longest = 64 / 27f;
    private const float Squarest = 4 / 3f;

    private readonly World _world;
    private Vector2 _window;

    internal ScreenForm(World world) => _world = world;

    public Vector2 Size { get; private set; } = Wide;

    /// <summary>What the window shows beyond the design form on each side, in design pixels. It is nothing where their forms agree.</summary>
    public Vector2 Beyond { get; private set; }

    /// <summary>All that is seen, in design pixels from the form's upper left corner.</summary>
    public Rect Seen => new(-Beyond.X, -Beyond.Y, Size.X + 2 * Beyond.X, Size.Y + 2 * Beyond.Y);

    /// <summary>How much larger a picture of the whole form must be to cover all that is seen.</summary>
    public float Cover => 1 + 2 * Math.Max(Beyond.X / Size.X, Beyond.Y / Size.Y);

    public bool Upright => Size.Y > Size.X;

    public Orientation Orientation { get; private set; } = Orientation.LandscapeLeft;

    /// <summary>Free of notches and bars, from the lower left, in design pixels.</summary>
    public Rect SafeArea => new(0, 0, Seen.W, Seen.H);

    /// <summary>Pixels of the window's picture for one design pixel.</summary>
    public float Density { get; set; } = 1;

    /// <summary>The form, or what the window shows beyond it; told before all objects hear of it.</summary>
    public event Action? Changed;

    public void Turn(Orientation orientation) => _world.Outside.After(2, () => Take(orientation));

    /// <summary>The window has this size now.</summary>
    public void Look(float width, float height)
    {
        _window = new Vector2(width, height);
        var before = Beyond;
        if (Fit() != before)
        {
            TellChange();
        }
    }

    private void Take(Orientation orientation)
    {
        Orientation = orientation;
        bool upright = orientation <= Orientation.PortraitUpsideDown;
        var size = upright ? Tall : Wide;

        // Window and form turn in one frame: neither is seen with the other's old one.
        _window = _world.Platform.Screen?.Turn(upright) ?? _window;
        if (size == Size)
        {
            return;
        }

        Size = size;
        Fit();
        TellChange();
    }

    private void TellChange()
    {
        Changed?.Invoke();
        _world.Lifecycle.ScreenChanged();
    }

    /// <summary>Less than a pixel is not worth a change.</summary>
    private Vector2 Fit()
    {
        if (_window != Vector2.Zero)
        {
            var (least, most) = Upright ? (1 / Longest, 1 / Squarest) : (Squarest, Longest);
            float aspect = Math.Clamp(_window.X / _window.Y, least, most);
            var beyond = Vector2.Max(Vector2.Zero, new Vector2(Size.Y * aspect - Size.X, Size.X / aspect - Size.Y)) / 2;
            Beyond = beyond.X + beyond.Y < 1 ? Vector2.Zero : beyond;
        }

        return Beyond;
    }
}
