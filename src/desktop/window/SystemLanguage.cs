/*
 * Asks SDL for the preferred locales, takes the first, and has Of turn its codes into names for
 * English and the two Chinese scripts. Other languages keep the system's code.
 */
using static SDL.SDL3;

namespace Kavora.Desktop;

/// <summary>The player's first language and region, as the system tells them.</summary>
public readonly record struct SystemLanguage(string Language, string Region)
{
    private const string English = "English";
    private const string Traditional = "ChineseTraditional";
    private const string Simplified = "ChineseSimplified";

    public static unsafe SystemLanguage Read()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null || count == 0)
        {
            return new SystemLanguage(English, "US");
        }

        string language = PtrToText(locales[0]->language);
        string region = PtrToText(locales[0]->country);
        // Only after both texts were copied, because they lie in the memory that is freed here.
        SDL_free(locales);
        return Of(language, region);
    }

    /// <summary>From the system's short codes. macOS writes the script to one of them: "zh-Hant" and "TW", or "zh" and "Hant-TW".</summary>
    public static SystemLanguage Of(string language, string region)
    {
        // Both spellings give "zh", "Hant", "TW". The hyphen makes at least two codes, and the
        // last may be empty.
        string[] codes = $"{language}-{region}".Split('-');
        region = codes[^1] is "Hant" or "Hans" ? "" : codes[^1];
        // A named script outweighs the region: "zh-Hans" with "HK" is simplified, while "zh" with
        // "HK" is traditional.
        bool isTraditional = codes.Contains("Hant") || (region is "TW" or "HK" or "MO" && !codes.Contains("Hans"));
        return codes[0] switch
        {
            "zh" when isTraditional => new(Traditional, region.Length == 0 ? "TW" : region),
            "zh" => new(Simplified, region.Length == 0 ? "CN" : region),
            "en" or "" => new(English, region.Length == 0 ? "US" : region),
            _ => new(language, region),
        };
    }

    private static unsafe string PtrToText(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
}
