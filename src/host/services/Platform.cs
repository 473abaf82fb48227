namespace Kavora.Host;

/// <summary>What a world needs from the machine below it. Without a window only the device is there.</summary>
public sealed record Platform
{
    public required Device Device { get; init; }

    public Log Log { get; init; } = new();

    public IPagePool? Pages { get; init; }

    public IGlyphPages? Glyphs { get; init; }

    public IVoices? Voices { get; init; }

    public IScreen? Screen { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>Real time at which the world's clock begins.</summary>
    public DateTimeOffset Start { get; init; } = DateTimeOffset.UtcNow;

    /// <summary>Whether the clock stands while something outside is asked, so that a run can be repeated.</summary>
    public bool Repeatable { get; init; }
}
