using System.Drawing;

namespace Kavora.Desktop;

/// <summary>How a player has left the window: its bounds while it is neither maximised nor full screen, whether it was, and the screens that were there.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximised, bool IsFullScreen, string Screens)
{
    internal Rectangle Bounds => new(X, Y, Width, Height);

    /// <summary>
    /// The window's bounds on these screens: as it was left while they are the same and one shows its middle and its upper edge. Otherwise it comes
    /// wholly onto the nearest of them.
    /// </summary>
    /// <param name="screens">Each as a whole, and what the system leaves free of it.</param>
    public Rectangle On(IReadOnlyList<(Rectangle Whole, Rectangle Free)> screens)
    {
        var middle = MiddleOf(Bounds);
        return Screens == Describe(screens) && screens.Any(screen => screen.Whole.Contains(middle) && screen.Whole.Contains(middle.X, Y))
            ? Bounds
            : Into(screens.MinBy(screen => DistanceBetween(middle, screen.Whole)).Free, Bounds);
    }

    /// <summary>The window within a room: as large as it is to be, else as large as fits, and as near as can be.</summary>
    internal static Rectangle Into(Rectangle room, Rectangle window)
    {
        float scale = Math.Min(1, Math.Min((float)room.Width / window.Width, (float)room.Height / window.Height));
        var (width, height) = ((int)(window.Width * scale), (int)(window.Height * scale));
        var middle = MiddleOf(window);
        return new Rectangle(
            Math.Clamp(middle.X - (width / 2), room.Left, room.Right - width), Math.Clamp(middle.Y - (height / 2), room.Top, room.Bottom - height), width, height);
    }

    internal static Rectangle Around(Point middle, Size size) => new(middle.X - (size.Width / 2), middle.Y - (size.Height / 2), size.Width, size.Height);

    internal static Point MiddleOf(Rectangle window) => new(window.X + (window.Width / 2), window.Y + (window.Height / 2));

    internal static string Describe(IEnumerable<(Rectangle Whole, Rectangle Free)> screens) =>
        string.Join(' ', screens.Select(static screen => FormattableString.Invariant($"{screen.Whole.X},{screen.Whole.Y},{screen.Whole.Width},{screen.Whole.Height}")));

    private static long DistanceBetween(Point point, Rectangle screen)
    {
        long x = point.X - Math.Clamp(point.X, screen.Left, screen.Right);
        long y = point.Y - Math.Clamp(point.Y, screen.Top, screen.Bottom);
        return (x * x) + (y * y);
    }
}
