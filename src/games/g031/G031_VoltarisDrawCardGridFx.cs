using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lights the one cell that a grid still lacks.</summary>
public sealed class G031_VoltarisDrawCardGridFx
{
    private const float Margin = 20;

    private readonly Node _imgGrid;

    public G031_VoltarisDrawCardGridFx(Node grid)
    {
        _imgGrid = new Node(grid, "missing") { Active = false };
        _ = new Image(_imgGrid, grid.World.Art["slot-kit/focus-frame"]);
    }

    public void Open(Node cell)
    {
        _imgGrid.World.Tweens.Kill(_imgGrid);
        _imgGrid.MoveTo(cell);
        _imgGrid.Fill().SizeDelta = new Vector2(Margin);
        (_imgGrid.Alpha, _imgGrid.Active) = (1, true);
    }

    public void CloseGrid() => _imgGrid.World.Tweens.Fade(_imgGrid, 0, .25f).OnComplete(() => _imgGrid.Active = false);
}
