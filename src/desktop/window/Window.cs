/*
 * Opens the window, gives it an OpenGL context and turns the system's events into the world's
 * input. The constructor starts the video driver, sets the OpenGL attributes and creates and
 * places the window; OpenGl then makes the context. In each round PumpEvents first runs Look,
 * which stores the seen part of the design in _seen, and then hands each event to Take. Point and
 * StartTyping rely on _seen to convert between design and window, so Look must have run before
 * them.
 */
using System.Drawing;
using Kavora.Host;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>The one window. Without a display it is drawn off screen.</summary>
public sealed unsafe partial class Window : IScreen, IDisposable
{
    private const string Offscreen = "offscreen";

    /// <summary>Half the design size, in either form.</summary>
    private const int LeastSide = 360;

    private readonly SDL_Window* _window;
    private readonly bool _offscreen;
    /// <summary>
    /// Null until OpenGl has made it.
    /// </summary>
    private SDL_GLContextState* _context;
    /// <summary>
    /// The part of the design that was seen at the last Look.
    /// </summary>
    private Rect _seen;
    /// <summary>
    /// Together with IsMinimised it decides whether the world is paused; SetAway changes both.
    /// </summary>
    private bool _unfocused;

    public Window(DesktopSettings settings, Log log)
    {
        // The program answers the system's signals itself.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        SDL_SetHint(SDL_HINT_APP_NAME, settings.Title);
        SDL_SetHint(SDL_HINT_APP_ID, settings.Title.ToLowerInvariant());

        // Through this extension of X11 the library hears a very short click twice.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        Init(log);
        // Asks the driver that is really running: it may be the fallback in Init or one that the
        // environment named.
        _offscreen = SDL_GetCurrentVideoDriver() == Offscreen;
        // These attributes count for windows and contexts made later, so they stand before
        // SDL_CreateWindow.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        // With high density a window unit may be several pixels, so event positions are multiplied
        // by the density. A window with a known place is born hidden, and Restore shows it once it
        // lies there.
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | (settings.Place is null || _offscreen ? 0 : SDL_WindowFlags.SDL_WINDOW_HIDDEN);

        // Without a display the picture keeps the room that the window was born with, so it is born with room for both forms.
        int side = Math.Max(settings.Width, settings.Height);
        _window = _offscreen ? SDL_CreateWindow(settings.Title, side, side, flags) : SDL_CreateWindow(settings.Title, settings.Width, settings.Height, flags);
        if (_window == null)
        {
            throw NoDriver();
        }

        if (_offscreen)
        {
            SDL_SetWindowSize(_window, settings.Width, settings.Height);
        }
        else
        {
            SDL_SetWindowMinimumSize(_window, LeastSide, LeastSide);
            // Only the part of the display's scale that the pixel density does not cover enlarges
            // the window: scale 1.5 at density 1 gives 1.5, scale 2 at density 2 gives 1.
            float scale = settings.GrowsByScale ? Math.Max(1, SDL_GetWindowDisplayScale(_window) / SDL_GetWindowPixelDensity(_window)) : 1;
            _first = new Size((int)(settings.Width * scale), (int)(settings.Height * scale));
            if (settings.Place is { } place)
            {
                Restore(place);
            }
            else if (settings.GrowsByScale && FirstBounds is var first && first != Bounds)
            {
                Put(first);
                SDL_SyncWindow(_window);
            }

            if (settings.OpenIcon is { } openIcon)
            {
                SetIcon(openIcon());
            }
        }

        // The first picture is always wide. The first upright one gets the size that was asked for.
        if (settings.Place is null)
        {
            Turn(upright: false);
        }
    }

    /// <summary>Nobody sees the window.</summary>
    public bool IsOffscreen => _offscreen;

    public bool IsMinimised { get; private set; }

    /// <summary>Shows a message in a box of the system until it is closed. Without a display nothing happens.</summary>
    public static void Alert(string title, string message) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);

    /// <summary>
    /// Called once the window stands. Makes the context with the attributes set in the constructor,
    /// and throws when the driver cannot provide it.
    /// </summary>
    public GL OpenGl()
    {
        _context = SDL_GL_CreateContext(_window);
        if (_context == null)
        {
            throw NoDriver();
        }

        // On a display each swap waits for the screen's refresh; off screen there is none to wait
        // for.
        SDL_GL_SetSwapInterval(_offscreen ? 0 : 1);
        return GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    /// <summary>
    /// Measures the window anew at each call, so a resize between two events already counts for the
    /// second.
    /// </summary>
    public Letterbox Place(in Rect seen)
    {
        var size = Pixels;
        return Letterbox.Fit((int)size.X, (int)size.Y, seen);
    }

    /// <summary>Tells the world how large the window is now.</summary>
    public void Look(World world)
    {
        var size = Pixels;
        world.Screen.Look(size.X, size.Y);
        _seen = world.Screen.Seen;
    }

    public void PumpEvents(World world)
    {
        // Before the events, so that clicks are converted with what is seen at the present size.
        Look(world);
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            Take(world, e);
        }
    }

    public void Swap(GlRenderer renderer)
    {
        if (_offscreen)
        {
            // This driver's swap does not flush: without a finish, frames pile up in memory.
            renderer.Finish();
        }

        SDL_GL_SwapWindow(_window);
    }

    /// <summary>
    /// False for anything but an absolute http or https address, and when the system does not open
    /// it.
    /// </summary>
    public bool OpenAddress(Uri address) => AddressOpener.Open(address);

    /// <summary>
    /// Tells the system where the text field lies, so that its input windows can keep to it. The
    /// place is in design pixels; SDL wants window units, so after ToWindow the pixels are divided
    /// by the density.
    /// </summary>
    public void StartTyping(Rect place)
    {
        var box = Place(_seen);
        float density = SDL_GetWindowPixelDensity(_window);
        var corner = box.ToWindow(place.X, place.Y) / density;
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)(place.W * box.Scale / density), h = (int)(place.H * box.Scale / density) };
        SDL_SetTextInputArea(_window, &area, 0);
        SDL_StartTextInput(_window);
    }

    public void StopTyping() => SDL_StopTextInput(_window);

    public void Dispose()
    {
        // The context goes before the window that it was made for.
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);

        // Not the whole library: it would wait for a sound server that hangs.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>
    /// Tries up to three ways: the driver that SDL picks under the given settings, then one it
    /// looks for itself, then the one without a display. Throws only when all fail.
    /// </summary>
    private static void Init(Log log)
    {
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            return;
        }

        // The environment may name a driver that belongs to another kind of session. Without a name the library looks for one itself.
        string? fault = SDL_GetError();
        if (InitWith(""))
        {
            log.Info($"{fault}: the window opens another way");
        }
        else if (!InitWith(Offscreen))
        {
            throw new DesktopException($"no window can be opened: {SDL_GetError()}");
        }

        static bool InitWith(string driver)
        {
            // The override priority is needed for the hint to win over a driver named in the
            // environment.
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, driver, SDL_HintPriority.SDL_HINT_OVERRIDE);
            return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        }
    }

    /// <summary>
    /// Reads the library's last error, so it is to be called right after the call that failed.
    /// </summary>
    private static DesktopException NoDriver() =>
        new($"no driver for OpenGL 3.3 was found ({SDL_GetError()}). On Debian and Ubuntu install libegl1 libgl1 libgl1-mesa-dri; elsewhere install the graphics card's driver.");

    /// <summary>
    /// Takes over the stream and closes it.
    /// </summary>
    private void SetIcon(Stream png)
    {
        using (png)
        {
            using var picture = SKBitmap.Decode(png);
            // The surface is declared as plain RGBA bytes, so the picture is first converted to
            // that order, with colours not multiplied by alpha.
            using var plain = new SKBitmap(picture.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul));
            picture.PeekPixels().ReadPixels(plain.PeekPixels());
            // The surface uses the bitmap's memory without copying it, so the bitmap must outlive
            // it; it does, as it is disposed of at the end of the block.
            var icon = SDL_CreateSurfaceFrom(plain.Width, plain.Height, SDL_PIXELFORMAT_RGBA32, plain.GetPixels(), plain.RowBytes);
            SDL_SetWindowIcon(_window, icon);
            SDL_DestroySurface(icon);
        }
    }

    /// <summary>
    /// Events without a case are ignored.
    /// </summary>
    private void Take(World world, in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                world.RequestQuit();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.button == SDL_BUTTON_LEFT:
                Point(world, InputKind.Down, e.button.x, e.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == SDL_BUTTON_LEFT:
                Point(world, InputKind.Up, e.button.x, e.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Point(world, InputKind.Move, e.motion.x, e.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                world.Input.Put(new InputEvent(InputKind.Wheel, e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(world, e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Type(world, InputKind.Text, e.text.GetText());
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Type(world, InputKind.Composing, e.edit.GetText());
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                // Each of these cases changes one of the two reasons for being away and passes the
                // other on as it was.
                SetAway(world, true, _unfocused);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                SetAway(world, false, _unfocused);
                // A turn that was put off while the window filled its screen is made up for here,
                // and after leaving full screen.
                TurnIfDue();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                TurnIfDue();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                SetAway(world, IsMinimised, true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                SetAway(world, IsMinimised, false);
                break;
        }
    }

    /// <summary>
    /// Mouse events come in window units. At density 2 an x of 100 is pixel 200, which the
    /// letterbox then converts to the design. A click on the margins gives a place outside the seen
    /// part.
    /// </summary>
    private void Point(World world, InputKind kind, float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(_window);
        var at = Place(_seen).ToDesign(x * density, y * density);
        world.Input.Put(new InputEvent(kind, at.X, at.Y));
    }

    private void Press(World world, in SDL_KeyboardEvent key)
    {
        if (key.key == SDL_Keycode.SDLK_F11)
        {
            // A held F11 would otherwise switch back and forth.
            if (!key.repeat)
            {
                SDL_SetWindowFullscreen(_window, !IsFullScreen);
            }

            return;
        }

        // Pastes with Control or the system key. Line breaks become spaces, so "a", a break and
        // "b" arrive as "a b", and the V itself is not looked up as a key.
        if (key.key == SDL_Keycode.SDLK_V && (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0)
        {
            string line = (SDL_GetClipboardText() ?? "").ReplaceLineEndings(" ");
            Type(world, InputKind.Text, line);
            return;
        }

        var known = Keys.Of(key.key);
        // Keys that move or delete in a text repeat while held. Back, Space and Enter count once
        // per press, so holding one does not trigger its action again.
        bool edits = known is not (Key.None or Key.Back or Key.Space or Key.Enter);
        if (known != Key.None && (!key.repeat || edits))
        {
            world.Input.Put(new InputEvent(InputKind.Key, Key: known));
        }
    }

    private static void Type(World world, InputKind kind, string? text) =>
        world.Input.Put(new InputEvent(kind, Text: text ?? ""));

    /// <summary>
    /// Pauses the world while the window is minimised or unfocused, and calls it only when that
    /// changes. Losing focus pauses; minimising after that changes nothing; restoring without focus
    /// keeps the pause, and regaining focus ends it.
    /// </summary>
    private void SetAway(World world, bool minimised, bool unfocused)
    {
        bool before = IsMinimised || _unfocused;
        IsMinimised = minimised;
        _unfocused = unfocused;
        if ((minimised || unfocused) != before)
        {
            // The state has just flipped, so the opposite of the old one is the new one.
            world.SetPaused(!before);
        }
    }
}
