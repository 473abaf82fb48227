using System.Numerics;

namespace Kavora.Client;

/// <summary>The faces of a reel that lies over one or more columns of a machine, in a window of its own. They count from the top.</summary>
public sealed record ColumnStrip(Node Window, Node Node, FaceView[] Faces, float FaceHeight, float Lowest)
{
    public static Place Over(ReelForm form, int column, int columns = 1) =>
        form.Cell(column, 0) with { Width = columns * form.CellWidth + (columns - 1) * form.Gap, Height = form.Reels.H };

    /// <param name="hidden">Faces above the window, and as many below it.</param>
    /// <param name="uprightSymbol">The scale of its symbols in the upright form.</param>
    public static ColumnStrip Build(Node on, Place wide, Place upright, SymbolSet symbols, int rows, int hidden, float uprightSymbol)
    {
        int count = rows + 2 * hidden;
        float height = wide.Height / rows / World.PixelsPerUnit;
        float lowest = -(count - 1) / 2f * height;
        var window = on.Box("window", 0, 0, 1, 1).Stands(wide, upright);
        _ = new RectMask(window);
        _ = new SortGroup(window);
        var strip = new Node(window, "strip");
        FaceView[] faces = [.. Enumerable.Range(0, count).Select(face =>
            new FaceView(new Node(strip, "face") { Position = new Vector2(0, lowest + (count - 1 - face) * height) }, symbols))];
        strip.OnForm(isUpright =>
        {
            var stretch = new Vector2(1, isUpright ? upright.Height / wide.Height : 1);
            strip.Scale = stretch * World.PixelsPerUnit;
            Array.ForEach(faces, face => face.Content.Scale = new Vector2(isUpright ? uprightSymbol : 1) / stretch);
        });
        return new ColumnStrip(window, strip, faces, height, lowest);
    }
}
