/*
 * Gathers what the client learns of the computer from the program's folders, the data folder and
 * the system's language.
 */
using Kavora.Desktop;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What the client is told about the computer it runs on.</summary>
internal static class DeviceInfo
{
    /// <summary>
    /// Asking for the id may write its file, or throw a DataException.
    /// </summary>
    public static Device Read(Folders folders, DataFolder data, Options options)
    {
        // A headless run gets en and US whatever the system speaks.
        var language = options.Headless ? SystemLanguage.Of("en", "US") : SystemLanguage.Read();
        return new Device
        {
            DataFolder = data.Root,
            CacheFolder = data.Cache,
            BuiltinFolder = folders.Builtin,
            UniqueId = DeviceId.Of(data),
            Language = language.Language,
            Region = language.Region,
        };
    }
}
