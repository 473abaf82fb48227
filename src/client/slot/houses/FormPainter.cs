namespace Kavora.Client;

/// <summary>Draws a picture in its own way in each form of the screen, or plainly.</summary>
internal sealed class FormPainter(World world, IPainter? wide, IPainter? upright) : IPainter
{
    public bool Draw(Pen pen, Picture picture, in Rect box, uint tint) => (world.Screen.Upright ? upright : wide)?.Draw(pen, picture, box, tint) ?? false;
}
