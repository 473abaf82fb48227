namespace Kavora.Desktop;

/// <summary>How the window begins.</summary>
public sealed record DesktopSettings
{
    public string Title { get; init; } = "Kavora";

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>The window grows by the scale that the player has set for his display, as far as there is room, and fits on a small one.</summary>
    public bool GrowsByScale { get; init; }

    /// <summary>How the player has left the window, which goes before the size. None at his first start.</summary>
    public WindowPlace? Place { get; init; }

    /// <summary>Opens no sound device.</summary>
    public bool Silent { get; init; }

    /// <summary>Opens the icon, a PNG file.</summary>
    public Func<Stream>? OpenIcon { get; init; }

    /// <summary>Opens a font file by its name.</summary>
    public required Func<string, Stream> OpenFont { get; init; }
}
