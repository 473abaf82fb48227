namespace Kavora.Client;

/// <summary>The usual board of a respin: its coins bear their worth, also while they pass.</summary>
public sealed class CoinGrid : LockingGrid<Text_ReelMgr_Voltaris>
{
    /// <param name="view">The frame in which it lies.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="labels">What stands on its coins.</param>
    /// <param name="fillers">The symbols that may stand on empty cells.</param>
    /// <param name="isCoin">The symbols that stay.</param>
    public CoinGrid(ReelsView view, SlotTheme theme, CoinLabels labels, Range fillers, Func<int, bool> isCoin)
        : base(view, theme, labels.Hub, cells => ReelBuilder.TextCells(cells), fillers, isCoin)
    {
        foreach (var cell in Manager.vecReelGroup.SelectMany(column => column.vecReel))
        {
            cell.actExtra = (face, symbol, place) =>
            {
                labels.Write(face, symbol);
                Dress(face, symbol, place);
            };
        }
    }
}
