namespace Kavora.Client;

/// <summary>
/// The usual board of a respin: cells that turn one by one, and coins that bear their worth. Where they bear nothing, a board derives from
/// <see cref="LockingGrid{TGrid}"/>.
/// </summary>
public sealed class CoinGrid(ReelsView view, SlotTheme theme, CoinLabels labels, Range fillers, Func<int, bool> isCoin)
    : LabelledGrid<Text_ReelMgr_Voltaris>(view, theme, labels, cells => ReelBuilder.TextCells(cells), fillers, isCoin);
