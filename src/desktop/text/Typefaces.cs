using SkiaSharp;

namespace Kavora.Desktop;

/// <summary>The two fonts: one for Latin letters and digits, the other for everything that it lacks.</summary>
internal sealed record Typefaces(SKTypeface Latin, SKTypeface Chinese)
{
    private const string LatinFile = "LilitaOne-Regular.ttf";
    private const string ChineseFile = "NotoSansTC-Black.ttf";

    /// <summary>Reads on a worker: the first font costs a tenth of a second, because all fonts of the machine are looked through.</summary>
    public static Task<Typefaces> Load(Func<string, Stream> open) =>
        Task.Run(() => new Typefaces(Read(open, LatinFile), Read(open, ChineseFile)));

    private static SKTypeface Read(Func<string, Stream> open, string file)
    {
        using var stream = open(file);
        using var data = SKData.Create(stream);
        return SKTypeface.FromData(data) ?? throw new DesktopException($"the font {file} cannot be read");
    }
}
