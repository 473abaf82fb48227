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
        SDL_free(locales);
        return Of(language, region);
    }

    /// <summary>From the system's short codes.</summary>
    public static SystemLanguage Of(string language, string region) => language switch
    {
        "zh" => new(region is "TW" or "HK" or "MO" ? Traditional : Simplified, region.Length == 0 ? "CN" : region),
        "en" or "" => new(English, region.Length == 0 ? "US" : region),
        _ => new(language, region),
    };

    private static unsafe string PtrToText(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
}
