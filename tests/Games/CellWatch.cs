using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>Finds cells that are framed as won while their symbol lies in the dark, or is missing.</summary>
internal sealed class CellWatch(SlotStage stage)
{
    private const int FramesBetweenLooks = 60;

    /// <summary>All that the machine has drawn for itself, but for pieces of the kit, such as the ground of a cell.</summary>
    private readonly List<Picture> _symbols =
        [.. stage.Screen.World.Art.Of(stage.Theme.Game).Where(static picture => !picture.Name.Contains("/slot-kit/", StringComparison.Ordinal))];

    /// <summary>What is drawn at the middle of a cell over the shade that darkens the reels.</summary>
    private readonly DrawList _bright = new();

    public HashSet<string> Faults { get; } = [];

    public void Look()
    {
        if (stage.Screen.World.FrameCount % FramesBetweenLooks != 0)
        {
            return;
        }

        foreach (var shade in stage.Screen.FindAll<Image>(false).Where(static image => image.Node is { Name: "shade", Parent.Name: "reels", IsSeen: true }))
        {
            foreach (var frame in shade.Node.Parent!.FindAll<Image>(false).Where(static image => image is { Enabled: true, Picture.Name: "slot-kit/win-frame", Node.IsSeen: true }))
            {
                LookInto(frame.Node, shade);
            }
        }
    }

    private void LookInto(Node frame, Image shade)
    {
        var order = frame.World.Order;
        var cell = order.OnScreen(frame);
        shade.Hit = true;

        // Otherwise a board or a great win lies over the reels.
        if (ReferenceEquals(order.At(cell.CenterX, cell.CenterY), shade))
        {
            order.ListOver(shade.Node, cell.CenterX, cell.CenterY, _bright);
            if (!ShowsSymbol(cell.CenterX, cell.CenterY))
            {
                Faults.Add($"{frame.Path} {frame.SiblingIndex} frames a symbol that is dark or missing");
            }
        }

        shade.Hit = false;
    }

    private bool ShowsSymbol(float x, float y)
    {
        foreach (var (state, first, count) in _bright.Commands)
        {
            for (int quad = first; quad < first + count; quad++)
            {
                var (a, b) = (_bright.Vertices[4 * quad], _bright.Vertices[4 * quad + 2]);
                var (u, v) = ((a.U + b.U) / 2, (a.V + b.V) / 2);
                if (IsBetween(x, a.X, b.X) && IsBetween(y, a.Y, b.Y)
                    && _symbols.Exists(symbol => symbol.Page.Texture == state.Texture && IsBetween(u, symbol.U0, symbol.U1) && IsBetween(v, symbol.V0, symbol.V1)))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private static bool IsBetween(float value, float a, float b) => value >= Math.Min(a, b) && value <= Math.Max(a, b);
}
