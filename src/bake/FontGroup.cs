using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>The fonts and, so that text can be measured without drawing it, the widths of their letters.</summary>
public sealed class FontGroup(Sources sources) : Group("fonts")
{
    private const string Folder = "art/fonts";
    private const string Latin = $"{Folder}/LilitaOne-Regular.ttf";
    private const string Chinese = $"{Folder}/NotoSansTC-Black.ttf";

    public override IReadOnlyList<string> Inputs { get; } = [.. sources.Files(Folder, ".ttf"), .. sources.Files(Folder, ".txt")];

    public override IReadOnlyList<Member> Bake() =>
    [
        new Member("widths-latin.txt", Widths(Latin)),
        new Member("widths-tw.txt", Widths(Chinese)),
        .. Inputs.Select(file => new Member(Path.GetFileName(file), sources.Bytes(file))),
    ];

    /// <summary>All lengths in thousandths of the font's size: lines above and below the base line, then each character's advance.</summary>
    private StringBuilder Widths(string file)
    {
        using var data = SKData.CreateCopy(sources.Bytes(file));
        using var face = SKTypeface.FromData(data) ?? throw new BakeException(file, "is no font");
        using var font = new SKFont(face, 1000) { Hinting = SKFontHinting.None, LinearMetrics = true };

        var table = new StringBuilder();
        var lines = font.Metrics;
        table.Append(CultureInfo.InvariantCulture, $"ascent {-lines.Ascent:0}\ndescent {lines.Descent:0}\ncap {lines.CapHeight:0}\n");
        for (int character = ' '; character <= char.MaxValue; character++)
        {
            ushort glyph = font.GetGlyph(character);
            if (glyph != 0)
            {
                table.Append(CultureInfo.InvariantCulture, $"{character} {font.GetGlyphWidths([glyph])[0]:0}\n");
            }
        }

        return table;
    }
}
