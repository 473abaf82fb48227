/*
 * Draws the mascot's SVG with Rasteriser, scales it into a square of 128 by 128 pixels and bakes
 * that as the one member icon.png.
 */
using SkiaSharp;

namespace Kavora.Bake;

/// <summary>The window's icon: the mascot in a square.</summary>
public sealed class IconGroup(Sources sources) : Group("icon")
{
    private const string Mascot = "art/kit/owl.svg";
    private const int Side = 128;

    public override IReadOnlyList<string> Inputs { get; } = sources.Has(Mascot) ? [Mascot] : [];

    public override IReadOnlyList<Member> Bake()
    {
        using var drawn = SKImage.FromBitmap(Rasteriser.Draw(new SvgFile(Mascot, sources.Text(Mascot)), new ArtSource(Name, Mascot)).Whole!.Bitmap);
        using var icon = SKSurface.Create(new SKImageInfo(Side, Side));
        // AspectFit keeps the proportions and centres the drawing: one of 200 by 400 pixels takes
        // 64 by 128, with 32 empty columns on each side.
        var place = SKRect.Create(Side, Side).AspectFit(new SKSize(drawn.Width, drawn.Height));
        icon.Canvas.DrawImage(drawn, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var image = icon.Snapshot();
        using var png = image.Encode();
        return [new Member("icon.png", png.ToArray())];
    }
}
