using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// The design form that everything is laid out for: 1280x720, or 720x1280 when the machine stands upright. A turn takes effect
/// on a later frame, as it does on every machine.
/// </summary>
public sealed class ScreenForm
{
    private static readonly Vector2 Wide = new(1280, 720);
    private static readonly Vector2 Tall = new(720, 1280);

    private readonly World _world;

    internal ScreenForm(World world) => _world = world;

    public Vector2 Size { get; private set; } = Wide;

    public bool Upright => Size.Y > Size.X;

    public Orientation Orientation { get; private set; } = Orientation.LandscapeLeft;

    /// <summary>Free of notches and bars, from the lower left, in design pixels.</summary>
    public Rect SafeArea => new(0, 0, Size.X, Size.Y);

    /// <summary>Pixels of the window's picture for one design pixel.</summary>
    public float Density { get; set; } = 1;

    public event Action? Changed;

    public void Turn(Orientation orientation)
    {
        _world.Platform.Screen?.Turn(orientation <= Orientation.PortraitUpsideDown);
        _world.Outside.After(2, () => Take(orientation));
    }

    private void Take(Orientation orientation)
    {
        Orientation = orientation;
        var size = orientation <= Orientation.PortraitUpsideDown ? Tall : Wide;
        if (size == Size)
        {
            return;
        }

        Size = size;
        _world.Lifecycle.ScreenChanged();
        Changed?.Invoke();
    }
}
