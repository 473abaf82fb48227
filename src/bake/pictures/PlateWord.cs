/*
 * Paints a word on a picture and also keeps the lettering as a picture of its own. Write makes the
 * lettering with its local Draw, which adds a ribbon where no plate is given, and Put lays it over
 * the picture. Where a Chinese font and a translation are both there, the same is done on a second
 * bitmap. The typefaces are opened on construction and live until Dispose, so Write must be called
 * before it.
 */
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>Letters pictures with their words, in both languages: on the plate, or on a ribbon where there is none.</summary>
public sealed class PlateWord(Sources sources) : IDisposable
{
    private const string LatinFont = "art/fonts/LilitaOne-Regular.ttf";
    private const string ChineseFont = "art/fonts/NotoSansTC-Black.ttf";

    /// <summary>The file with the words in Chinese. Words that it leaves out, such as names of jackpots, are the same.</summary>
    private const string Chinese = "art/words.json";

    private static readonly SKColor Plum = new(0xFF2A0D3F);
    private static readonly SKRect Ribbon = SKRect.Create(44, 152, 112, 32);

    private readonly Dictionary<string, string> _chinese = sources.Has(Chinese) ? JsonFile.Read<Dictionary<string, string>>(sources, Chinese) : [];
    private readonly SKTypeface _latinLetters = Open(sources, LatinFont);
    private readonly SKTypeface? _chineseLetters = sources.Has(ChineseFont) ? Open(sources, ChineseFont) : null;

    public static IReadOnlyList<string> Inputs => [LatinFont, ChineseFont, Chinese];

    public LetteredPicture Write(Picture whole, string word, float[]? plate)
    {
        // The copy must come before Put, which paints on the very bitmap that the caller handed
        // in.
        var bare = whole with { Name = whole.Name + "#bare", Bitmap = whole.Bitmap.Copy() };
        var box = plate is null ? Ribbon : SKRect.Create(plate[0], plate[1], plate[2], plate[3]);
        // Ten units more on each side make room for the outline and the ribbon's rim, rounded
        // outwards to whole units. The ribbon's box gives a room from 34,142 to 166,194, which is
        // 264 by 104 pixels at scale 2.
        var room = SKRectI.Ceiling(SKRect.Inflate(box, 10, 10), true);
        var alone = new Picture(whole.Name + "#word", Draw(word, _latinLetters), whole.Scale, [0, 0, 0, 0], PageKind.Part);
        if (_chineseLetters is not null && _chinese.TryGetValue(word, out string? other))
        {
            alone = alone with { Kind = PageKind.Worded, Chinese = Draw(other, _chineseLetters) };
            // Copied while the bitmap has no word yet; after the last Put the Chinese word would
            // lie over the Latin one.
            whole = whole with { Kind = PageKind.Worded, Chinese = whole.Bitmap.Copy() };
            Put(alone.Chinese, whole.Chinese);
        }

        Put(alone.Bitmap, whole.Bitmap);
        // The pivot is the middle of the box, but the offset is the corner of the larger room,
        // where the bitmap starts.
        return new LetteredPicture(whole, bare, new PartPicture(whole.Name, "word", alone, box.MidX, box.MidY, room.Left, room.Top));

        SKBitmap Draw(string text, SKTypeface letters)
        {
            var bitmap = new SKBitmap(room.Width * whole.Scale, room.Height * whole.Scale, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var canvas = new SKCanvas(bitmap);
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(whole.Scale);
            // Lets the drawing below use the units of the whole picture.
            canvas.Translate(-room.Left, -room.Top);
            if (plate is null)
            {
                DrawRibbon(canvas, box);
            }

            DrawLetters(canvas, text, box, letters);
            return bitmap;
        }

        void Put(SKBitmap lettering, SKBitmap on)
        {
            using var canvas = new SKCanvas(on);
            // The room's corner is in whole units, so each pixel of the lettering falls on one
            // pixel of the picture.
            canvas.DrawBitmap(lettering, room.Left * whole.Scale, room.Top * whole.Scale, SKSamplingOptions.Default);
        }
    }

    public void Dispose()
    {
        _latinLetters.Dispose();
        _chineseLetters?.Dispose();
    }

    private static SKTypeface Open(Sources sources, string file)
    {
        using var font = SKData.CreateCopy(sources.Bytes(file));
        return SKTypeface.FromData(font);
    }

    private static void DrawRibbon(SKCanvas canvas, SKRect box)
    {
        // From the outside in: each smaller shape covers the middle of the last and leaves a rim.
        Fill(SKRect.Inflate(box, 9, 8), Plum, Plum);
        Fill(SKRect.Inflate(box, 5, 4), 0xFFFFF3A6, 0xFFD98200);
        Fill(SKRect.Inflate(box, 1, 0), 0xFFFF4F6B, 0xFFA50F3C);

        void Fill(SKRect shape, SKColor top, SKColor foot)
        {
            using var shader = Downward(shape, top, foot);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            canvas.DrawRoundRect(shape, shape.Height * .4f, shape.Height * .4f, paint);
        }
    }

    private static void DrawLetters(SKCanvas canvas, string word, SKRect box, SKTypeface letters)
    {
        using var font = new SKFont(letters, Math.Max(box.Height * .95f, 26));
        // Shrinks a word wider than nine tenths of the box and never enlarges one. On the ribbon
        // the size starts at 30.4 and 100.8 units are free, so a word 126 wide is scaled by 0.8 to
        // 24.32.
        font.Size *= Math.Min(1, box.Width * .9f / font.MeasureText(word));
        using var path = font.GetTextPath(word);
        // Centres the outline of the letters themselves, not the font's line height.
        path.Offset(box.MidX - path.TightBounds.MidX, box.MidY - path.TightBounds.MidY);
        using var edge = new SKPaint { IsAntialias = true, Color = Plum, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = font.Size * .18f };
        edge.StrokeJoin = SKStrokeJoin.Round;
        // Goes under the face, which then covers the inner half of the stroke.
        canvas.DrawPath(path, edge);
        using var shader = Downward(path.TightBounds, SKColors.White, 0xFFFFEFC2);
        using var face = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, face);
    }

    private static SKShader Downward(SKRect box, SKColor top, SKColor foot) =>
        SKShader.CreateLinearGradient(new SKPoint(0, box.Top), new SKPoint(0, box.Bottom), [top, foot], SKShaderTileMode.Clamp);
}
