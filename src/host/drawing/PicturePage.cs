namespace Kavora.Host;

/// <summary>One sheet of pixels. The window uploads it when it is asked to; without a window it is only a number.</summary>
public sealed class PicturePage(int texture, string group, int width, int height, bool mips, Func<Stream> open)
{
    /// <summary>The number that draw states carry; 0 is plain white.</summary>
    public int Texture { get; } = texture;

    public string Group { get; } = group;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>Whether the page's pictures are drawn much smaller than they were baked.</summary>
    public bool Mips { get; } = mips;

    /// <summary>The page's pixels at half their size, which is enough for a small window; none where there is only one size.</summary>
    public Func<Stream>? OpenHalf { get; init; }

    /// <summary>The page's pictures bear words, which are others in another language.</summary>
    public bool HasWords { get; init; }

    /// <summary>The one form of the screen that shows the page's pictures; null for both.</summary>
    public bool? IsUpright { get; init; }

    /// <summary>Encoded pixels: PNG or JPEG.</summary>
    public Stream Open() => open();
}
