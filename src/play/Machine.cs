using Kavora.Desktop;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What the client is told about the machine it runs on.</summary>
internal static class Machine
{
    private const string IdFile = "device-id";

    public static Device Device(Folders folders, Options options)
    {
        var language = options.Headless ? SystemLanguage.Of("en", "US") : SystemLanguage.Read();
        return new Device
        {
            DataFolder = folders.Data,
            CacheFolder = folders.Cache,
            BuiltinFolder = folders.Builtin,
            UniqueId = options.Seed is { } seed ? $"seed-{seed}" : OwnId(folders.Data),
            Language = language.Language,
            Region = language.Region,
        };
    }

    /// <summary>Made at the first start, then always the same.</summary>
    private static string OwnId(string folder)
    {
        string file = Path.Combine(folder, IdFile);
        if (!File.Exists(file))
        {
            // A program that is ended meanwhile must not leave half an id.
            File.WriteAllText(file + ".new", Guid.NewGuid().ToString("N"));
            File.Move(file + ".new", file, true);
        }

        return File.ReadAllText(file).Trim();
    }
}
