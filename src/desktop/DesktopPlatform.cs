using Kavora.Host;

namespace Kavora.Desktop;

/// <summary>One window with all that hangs on it: pictures, letters, sound.</summary>
public sealed class DesktopPlatform : IDisposable
{
    private readonly GlTextures _textures;
    private readonly GlRenderer _renderer;
    private readonly HeldLoop _held;

    public DesktopPlatform(DesktopSettings settings, Log log)
    {
        var typefaces = Typefaces.Load(settings.OpenFont);
        Window = new Window(settings, log);
        var gl = Window.OpenGl();
        _textures = new GlTextures(gl);
        _renderer = new GlRenderer(gl, _textures);
        Pages = new PagePool(_textures, log);
        Glyphs = new GlyphPages(_textures, typefaces);
        Voices = settings.Silent ? null : new Voices(log);
        _held = new HeldLoop(() => FrameAsked?.Invoke());
    }

    /// <summary>The system holds the program inside <see cref="Update"/>, and the window is to move on all the same.</summary>
    public event Action? FrameAsked;

    public Window Window { get; }

    public PagePool Pages { get; }

    public GlyphPages Glyphs { get; }

    public Voices? Voices { get; }

    /// <summary>Hands the world what happened at the window since the last frame, and the pictures that are ready.</summary>
    public void Update(World world)
    {
        Window.PumpEvents(world);
        _held.Rethrow();
        Fit(world);
    }

    /// <summary>Gets the world ready for a frame that was asked for, which must not look for events.</summary>
    public void UpdateHeld(World world)
    {
        Window.Look(world);
        Fit(world);
    }

    /// <summary>Draws the world's last frame.</summary>
    public void Show(World world)
    {
        _renderer.Draw(world.Picture, Window.Place(world.Screen.Seen));
        Window.Swap(_renderer);
    }

    /// <summary>Saves the world's last frame as the window shows it.</summary>
    public void Save(World world, string file)
    {
        var place = Window.Place(world.Screen.Seen);
        PngFile.Write(file, _renderer.Picture(world.Picture, place), place.WindowWidth, place.WindowHeight);
    }

    /// <summary>Forgets everything that belonged to a world, so that another one can begin.</summary>
    public void Reset()
    {
        Voices?.StopAll();
        Pages.Clear();
        Window.StopTyping();
    }

    public void Dispose()
    {
        Voices?.Dispose();
        Pages.Clear();
        _held.Dispose();
        Window.Dispose();
    }

    private void Fit(World world)
    {
        world.Screen.Density = Window.Place(world.Screen.Seen).Scale;
        Glyphs.Prepare(world.Screen.Density);
        Pages.Prepare(world.Screen.Density);
        Pages.Update(world.IsLoading);
        if (Voices is not null)
        {
            Voices.DevicePaused = Window.IsMinimised;
        }
    }
}
