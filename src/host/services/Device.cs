namespace Kavora.Host;

/// <summary>Facts about the machine and the program's folders.</summary>
public sealed record Device
{
    public required string DataFolder { get; init; }

    public required string CacheFolder { get; init; }

    /// <summary>What ships with the program: first pictures, fonts, sounds.</summary>
    public required string BuiltinFolder { get; init; }

    public string AppVersion { get; init; } = "1.0.0";

    public int VersionCode { get; init; } = 1;

    public string UniqueId { get; init; } = "";

    public string Model { get; init; } = "Desktop";

    public string System { get; init; } = Environment.OSVersion.VersionString;

    /// <summary>"English", "ChineseTraditional" or another language's English name.</summary>
    public string Language { get; init; } = "English";

    public string Region { get; init; } = "US";

    public int MemoryMegabytes { get; init; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
}
