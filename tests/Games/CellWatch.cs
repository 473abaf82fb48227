using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>Finds cells that are framed as won while their symbol lies in the dark, or is missing.</summary>
internal sealed class CellWatch(Node screen)
{
    private const int FramesBetweenLooks = 60;

    /// <summary>What is drawn at the middle of a cell over the shade that darkens the reels.</summary>
    private readonly DrawList _bright = new();

    public HashSet<string> Faults { get; } = [];

    public void Look()
    {
        if (screen.World.FrameCount % FramesBetweenLooks != 0)
        {
            return;
        }

        foreach (var shade in screen.FindAll<Image>(false).Where(static image => image.Node is { Name: "shade", Parent.Name: "reels", IsSeen: true }))
        {
            var frames = shade.Node.Parent!.FindAll<Image>(false).Where(static image => image is { Enabled: true, Picture.Name: "slot-kit/win-frame", Node.IsSeen: true });
            foreach (var frame in frames.Select(static image => image.Node).Where(frame => ListOver(shade, frame) && !ShowsSymbol(frame)))
            {
                Faults.Add($"{frame.Path} {frame.SiblingIndex} frames a symbol that is dark or missing");
            }
        }
    }

    /// <summary>Tells whether the cell can be seen: no board lies over it, and no great win.</summary>
    private bool ListOver(Image shade, Node frame)
    {
        var (order, cell) = (screen.World.Order, screen.World.Order.OnScreen(frame));
        shade.Hit = true;
        bool isOpen = ReferenceEquals(order.At(cell.CenterX, cell.CenterY), shade);
        if (isOpen)
        {
            order.ListOver(shade.Node, cell.CenterX, cell.CenterY, _bright);
        }

        shade.Hit = false;
        return isOpen;
    }

    /// <summary>Whatever is as small as a cell and no piece of the kits, such as its ground, is a symbol or stands for one.</summary>
    private bool ShowsSymbol(Node frame)
    {
        var (art, cell) = (screen.World.Art, screen.World.Order.OnScreen(frame));
        foreach (var (state, first, count) in _bright.Commands)
        {
            for (int quad = first; quad < first + count; quad++)
            {
                var (a, b) = (_bright.Vertices[4 * quad], _bright.Vertices[4 * quad + 2]);
                if (Math.Abs(a.X - b.X) < 2 * cell.W && IsBetween(cell.CenterX, a.X, b.X) && IsBetween(cell.CenterY, a.Y, b.Y)
                    && art.PageOf(state.Texture) is { } page
                    && art.Of(page.Group).First(picture => picture.Page == page && IsBetween((a.U + b.U) / 2, picture.U0, picture.U1) && IsBetween((a.V + b.V) / 2, picture.V0, picture.V1))
                        is var shown && !shown.Name.Contains("kit/", StringComparison.Ordinal))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private static bool IsBetween(float value, float a, float b) => value >= Math.Min(a, b) && value <= Math.Max(a, b);
}
