using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lights the one cell that a grid still lacks.</summary>
public sealed class G031_VoltarisDrawCardGridFx
{
    private const float Margin = 20;

    private readonly Node imgGrid;

    public G031_VoltarisDrawCardGridFx(Node grid)
    {
        imgGrid = new Node(grid, "missing") { Active = false };
        _ = new Image(imgGrid, grid.World.Art["slot-kit/focus-frame"]);
    }

    public void Open(Node cell)
    {
        imgGrid.World.Tweens.Kill(imgGrid);
        imgGrid.MoveTo(cell);
        imgGrid.Fill().SizeDelta = new Vector2(Margin);
        (imgGrid.Alpha, imgGrid.Active) = (1, true);
    }

    public void CloseGrid() => imgGrid.World.Tweens.Fade(imgGrid, 0, .25f).OnComplete(() => imgGrid.Active = false);
}
