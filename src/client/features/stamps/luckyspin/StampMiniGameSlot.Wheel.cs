/*
 * Lays the views out from a single offset, mContentY, instead of moving them step by step.
 * UpdateWheel works out which cells are near the window and at what height, and Place hands them
 * to the views through SetCellPos. Views and cells are the same ones that the reel uses.
 */
using System.Numerics;
using System.Text;

namespace Kavora.Client;

/// <summary>Another way to lay out the cells: by how far the whole wheel has been turned.</summary>
public sealed partial class StampMiniGameSlot
{
    public float mContentY;
    public int mCellH = 136;
    public int mVSpace = 49;
    /// <summary>
    /// Each index below this number is looked up in _luckySpinCell, so there must be at least as
    /// many cells.
    /// </summary>
    public int mCellCount = 10;
    public int mViewH = 379;

    private Vector2 _position;

    public void UpdateWheel()
    {
        if (_luckySpinCell.Count == 0)
        {
            return;
        }

        int pitch = mCellH + mVSpace;
        int length = mCellCount * pitch;
        mContentY %= length;
        // How far from the middle a cell can lie and still touch the window: (379 + 136 + 1) / 2 =
        // 258.
        int reach = (mViewH + mCellH + 1) / 2;
        var open = new List<(int Index, float CellY)>();
        for (int row = (int)MathF.Ceiling((mContentY - reach) / pitch); row <= (int)MathF.Floor((mContentY + reach) / pitch); row++)
        {
            int index = (row % mCellCount + mCellCount) % mCellCount;
            // Takes the short way round the wheel of 1850. At offset 0, index 9 lies at 1665 and
            // becomes -185; at offset 1800, index 0 lies at -1800 and becomes 50.
            float y = pitch * index - mContentY;
            y -= y >= length - reach ? length : 0;
            y += y <= reach - length ? length : 0;
            open.Add((index, y));
        }

        // The nearest to the middle come first, so if views run short the outermost cells go
        // without.
        Place([.. open.OrderBy(static cell => Math.Abs(cell.CellY))]);
    }

    public bool SetCellPos(StampSlotItem container, int cellIndex, float realCellY)
    {
        _position.Y = realCellY;
        container.Node.LocalPosition = _position;
        return container.DataInit(cellIndex, _luckySpinCell[cellIndex]);
    }

    /// <summary>A view keeps the cell that it shows; what is left over goes to the others.</summary>
    private void Place(List<(int Index, float CellY)> cells)
    {
        var free = m_StampSlotItem.ToList();
        var text = new StringBuilder().Append(System.Globalization.CultureInfo.InvariantCulture, $"mContentY: {mContentY}");
        // Loops over a copy, because cells that find their view are removed from the list.
        foreach (var cell in cells.ToArray())
        {
            if (free.Find(view => view.Shows(cell.Index)) is { Destroyed: false } view)
            {
                Put(view, cell);
                cells.Remove(cell);
            }
        }

        foreach (var cell in cells.Take(free.Count).ToArray())
        {
            Put(free[0], cell);
        }

        World.Log.Error(text.ToString());

        void Put(StampSlotItem view, (int Index, float CellY) cell)
        {
            free.Remove(view);
            bool changed = SetCellPos(view, cell.Index, cell.CellY);
            text.Append(System.Globalization.CultureInfo.InvariantCulture, $", {cell.Index} {changed} {cell.CellY}");
        }
    }
}
