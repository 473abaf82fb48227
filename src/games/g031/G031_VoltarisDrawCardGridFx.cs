/*
 * Puts a focus frame on a given cell at once, and lets it fade out on closing; one frame is reused
 * for each cell.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>Lights the one cell that a grid still lacks.</summary>
public sealed class G031_VoltarisDrawCardGridFx
{
    private const float Margin = 20;

    private readonly Node _grid;

    public G031_VoltarisDrawCardGridFx(Node grid)
    {
        _grid = new Node(grid, "missing") { Active = false };
        _ = new Image(_grid, grid.World.Art["slot-kit/focus-frame"]);
    }

    public void Open(Node cell)
    {
        // Ends a fade that CloseGrid may have left running, since its completion would hide the
        // frame just opened.
        _grid.World.Tweens.Kill(_grid);
        _grid.MoveTo(cell);
        _grid.Fill().SizeDelta = new Vector2(Margin);
        (_grid.Alpha, _grid.Active) = (1, true);
    }

    public void CloseGrid() => _grid.World.Tweens.Fade(_grid, 0, .25f).OnComplete(() => _grid.Active = false);
}
