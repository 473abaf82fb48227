namespace Kavora.Host;

/// <summary>Draws an image's picture in its place.</summary>
public interface IPainter
{
    /// <summary>False leaves the picture to the image, which shows it as it is.</summary>
    bool Draw(Pen pen, Picture picture, in Rect box, uint tint);
}
