/*
 * Draws a word onto a picture and also keeps the word as a part of its own. Write draws it on a
 * small transparent bitmap, over a ribbon where no plate is given, and then stamps that bitmap on
 * the whole.
 */
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>Letters a picture with its word: on its plate, or on a ribbon where it has none.</summary>
public static class PlateWord
{
    public const string Font = "art/fonts/LilitaOne-Regular.ttf";

    static readonly SKColor Plum = new(0xFF2A0D3F);
    static readonly SKRect Ribbon = SKRect.Create(44, 152, 112, 32);

    /// <summary>The whole picture gets the word. Returned are the picture as it was and the word alone, for figures and for live text.</summary>
    public static (Picture Bare, PartPicture Word) Write(Picture whole, string word, float[]? plate, SKTypeface letters)
    {
        // Copied first, because whole.Bitmap is changed in place below and a later copy would
        // already hold the word.
        var bare = whole with { Name = whole.Name + "#bare", Bitmap = whole.Bitmap.Copy() };
        var box = plate is null ? Ribbon : SKRect.Create(plate[0], plate[1], plate[2], plate[3]);
        // The margin of 10 holds the ribbon's outer rim, which reaches 9 units sideways and 8 up
        // and down. Rounding outwards to whole units makes the bitmap's size exact: the ribbon's
        // room is 132 by 52 units, or 264 by 104 pixels at scale 2.
        var room = SKRectI.Ceiling(SKRect.Inflate(box, 10, 10), true);
        var alone = new SKBitmap(room.Width * whole.Scale, room.Height * whole.Scale, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(alone))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(whole.Scale);
            // From here on drawing uses the picture's own units, with the room's corner at pixel
            // 0,0.
            canvas.Translate(-room.Left, -room.Top);
            if (plate is null) DrawRibbon(canvas, box);
            DrawLetters(canvas, word, box, letters);
        }

        using var onWhole = new SKCanvas(whole.Bitmap);
        onWhole.DrawBitmap(alone, room.Left * whole.Scale, room.Top * whole.Scale, SKSamplingOptions.Default);
        var picture = new Picture(whole.Name + "#word", alone, whole.Scale, [0, 0, 0, 0], PageKind.Part);
        return (bare, new PartPicture(whole.Name, "word", picture, box.MidX, box.MidY, room.Left, room.Top));
    }

    static void DrawRibbon(SKCanvas canvas, SKRect box)
    {
        // Painted from the outside in: each shape covers the middle of the last and leaves a rim 4
        // units wide.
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

    static void DrawLetters(SKCanvas canvas, string word, SKRect box, SKTypeface letters)
    {
        using var font = new SKFont(letters, Math.Max(box.Height * .95f, 26));
        // Only ever shrinks, even below the 26 above. On the ribbon the size starts at 30.4; a
        // word 126 wide exceeds the allowed 100.8, so it is scaled by .8 to 24.32.
        font.Size *= Math.Min(1, box.Width * .9f / font.MeasureText(word));
        using var path = font.GetTextPath(word);
        // Centres the drawn outline, not the line of text, so letters without descenders do not
        // sit too high.
        path.Offset(box.MidX - path.TightBounds.MidX, box.MidY - path.TightBounds.MidY);
        using var edge = new SKPaint { IsAntialias = true, Color = Plum, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = font.Size * .18f };
        edge.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, edge);
        using var shader = Downward(path.TightBounds, SKColors.White, 0xFFFFEFC2);
        using var face = new SKPaint { IsAntialias = true, Shader = shader };
        // Drawn over the edge, so only the outer half of the stroke stays visible.
        canvas.DrawPath(path, face);
    }

    static SKShader Downward(SKRect box, SKColor top, SKColor foot) =>
        SKShader.CreateLinearGradient(new SKPoint(0, box.Top), new SKPoint(0, box.Bottom), [top, foot], SKShaderTileMode.Clamp);
}
