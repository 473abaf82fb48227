using System.Drawing;
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>Where the window lies and how large it is: as the player has left it, and turned while a machine stands upright.</summary>
public sealed unsafe partial class Window
{
    private const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    /// <summary>How large the window is where no player has left it.</summary>
    private readonly Size _first;

    /// <summary>What the player had chosen, and what has become of it where screens or frames are others now.</summary>
    private (WindowPlace Chosen, Rectangle Bounds)? _restored;

    /// <summary>How the window lay before and after it was last turned.</summary>
    private (Rectangle Before, Rectangle After) _turn;

    /// <summary>The window is upright because it was turned.</summary>
    private bool _isTurned;

    /// <summary>The window has filled its screen when it was to turn, and turns when that is over.</summary>
    private bool _isTurnDue;

    public bool IsFullScreen => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;

    private bool FillsScreen => (SDL_GetWindowFlags(_window) & Filling) != 0;

    private Rectangle Bounds
    {
        get
        {
            int x, y, width, height;
            SDL_GetWindowPosition(_window, &x, &y);
            SDL_GetWindowSize(_window, &width, &height);
            return new Rectangle(x, y, width, height);
        }
    }

    private Vector2 Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new Vector2(width, height);
        }
    }

    private static IReadOnlyList<(Rectangle Whole, Rectangle Free)> Screens
    {
        get
        {
            using var displays = SDL_GetDisplays();
            var screens = new List<(Rectangle, Rectangle)>();
            for (int i = 0; i < displays?.Count; i++)
            {
                SDL_Rect whole, free;
                SDL_GetDisplayBounds(displays[i], &whole);
                SDL_GetDisplayUsableBounds(displays[i], &free);
                screens.Add((Of(whole), Of(free)));
            }

            return screens;
        }
    }

    private Rectangle FirstBounds => FitIntoScreen(WindowPlace.Around(WindowPlace.MiddleOf(Bounds), _first));

    /// <summary>How the player has left it, whatever machine has turned it. What only shows when it fills no screen is known from before.</summary>
    public WindowPlace PlaceAfter(WindowPlace? before)
    {
        if (before is not null && (_offscreen || IsMinimised))
        {
            return before;
        }

        if (FillsScreen)
        {
            return before is null
                ? PlaceAt(FirstBounds)
                : OnThisScreen(before) with { IsFullScreen = IsFullScreen, IsMaximised = before.IsMaximised || !IsFullScreen };
        }

        var bounds = Bounds;
        bounds = _isTurned && IsUpright(bounds) ? Turned(bounds) : bounds;
        bounds = _restored is { } restored && restored.Bounds == bounds ? restored.Chosen.Bounds : bounds;
        return before?.Bounds == bounds ? before with { IsMaximised = false, IsFullScreen = false } : PlaceAt(bounds);
    }

    public Vector2 Turn(bool upright)
    {
        _isTurnDue = FillsScreen && _isTurned != upright;
        var now = Bounds;
        if (!FillsScreen && IsUpright(now) != upright)
        {
            var turned = Turned(now);
            Put(turned);
            SDL_SyncWindow(_window);

            // A slow system may not have turned it yet.
            _turn = (now, IsUpright(Bounds) == upright ? Bounds : turned);
            _isTurned = upright;
        }
        else if (!FillsScreen)
        {
            _isTurned &= upright;
        }

        return Pixels;
    }

    public void Resize(int width, int height)
    {
        SDL_SetWindowSize(_window, width, height);
        SDL_SyncWindow(_window);
    }

    private static bool IsUpright(Rectangle window) => window.Height > window.Width;

    private static Rectangle Of(SDL_Rect rect) => new(rect.x, rect.y, rect.w, rect.h);

    private static WindowPlace PlaceAt(Rectangle bounds) =>
        new(bounds.X, bounds.Y, bounds.Width, bounds.Height, IsMaximised: false, IsFullScreen: false, WindowPlace.Describe(Screens));

    /// <summary>Where a window comes back that fills another screen than the one on which it lay: on the screen that it fills.</summary>
    private WindowPlace OnThisScreen(WindowPlace place)
    {
        SDL_Rect screen;
        var lay = _restored is { } restored && restored.Chosen.Bounds == place.Bounds ? restored.Bounds : place.Bounds;
        return !SDL_GetDisplayBounds(SDL_GetDisplayForWindow(_window), &screen) || Of(screen).Contains(WindowPlace.MiddleOf(lay))
            ? place
            : PlaceAt(FitIntoScreen(WindowPlace.Around(WindowPlace.MiddleOf(Of(screen)), place.Bounds.Size)));
    }

    private void TurnIfDue()
    {
        if (_isTurnDue)
        {
            SDL_SyncWindow(_window);
            Turn(!_isTurned);
        }
    }

    /// <summary>Turns a window back to where it was, unless somebody has moved or resized it since: then around its middle, and it stays on its screen.</summary>
    private Rectangle Turned(Rectangle now) => now == _turn.After
        ? _turn.Before
        : FitIntoScreen(WindowPlace.Around(WindowPlace.MiddleOf(now), now.Size == _turn.After.Size ? _turn.Before.Size : new Size(now.Height, now.Width)));

    /// <summary>Puts the window wholly on its screen, frame included: as large as it is to be, else as large as fits. Off screen there is room for all.</summary>
    private Rectangle FitIntoScreen(Rectangle window)
    {
        if (_offscreen)
        {
            return window;
        }

        SDL_Rect free;
        int top, left, foot, right;
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(_window), &free);
        SDL_GetWindowBordersSize(_window, &top, &left, &foot, &right);
        return WindowPlace.Into(Rectangle.FromLTRB(free.x + left, free.y + top, free.x + free.w - right, free.y + free.h - foot), window);
    }

    private void Put(Rectangle window)
    {
        SDL_SetWindowSize(_window, window.Width, window.Height);
        SDL_SetWindowPosition(_window, window.X, window.Y);
    }

    /// <summary>Puts the window where it was left, and shows it only then.</summary>
    private void Restore(WindowPlace place)
    {
        var bounds = place.On(Screens);
        Put(bounds);
        SDL_ShowWindow(_window);
        SDL_SyncWindow(_window);
        if (bounds != place.Bounds)
        {
            // Its frame, which is known only now, is to be whole, too.
            Put(FitIntoScreen(bounds));
            SDL_SyncWindow(_window);
        }

        _restored = (place, Bounds);
        if (place.IsMaximised)
        {
            SDL_MaximizeWindow(_window);
        }

        if (place.IsFullScreen)
        {
            SDL_SetWindowFullscreen(_window, true);
        }

        SDL_SyncWindow(_window);
    }
}
