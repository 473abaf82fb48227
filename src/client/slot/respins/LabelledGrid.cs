namespace Kavora.Client;

/// <summary>Cells whose coins bear their worth, also while they pass.</summary>
public abstract class LabelledGrid<TGrid> : LockingGrid<TGrid>
    where TGrid : ReelGrid<Text_Reel>
{
    private readonly CoinLabels _labels;

    /// <param name="view">The frame in which it lies.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="labels">What stands on its coins.</param>
    /// <param name="reels">Puts reels on the cells.</param>
    /// <param name="fillers">The symbols that may stand on empty cells.</param>
    /// <param name="isCoin">The symbols that stay.</param>
    protected LabelledGrid(ReelsView view, SlotTheme theme, CoinLabels labels, Func<CellsView, TGrid> reels, Range fillers, Func<int, bool> isCoin)
        : base(view, theme, labels.Hub, reels, fillers, isCoin)
    {
        _labels = labels;
        foreach (var cell in Manager.vecReelGroup.SelectMany(column => column.vecReel))
        {
            cell.actExtra = (face, symbol, place) =>
            {
                labels.Write(face, symbol);
                Dress(face, symbol, place);
            };
        }
    }

    protected override void Rest(int cell)
    {
        bool isNew = !Coins[cell].IsLocked;
        base.Rest(cell);
        if (isNew && _labels.HasNoWorth is { } complaint && Coins[cell] is { IsLocked: true, Worth: 0 } coin && _labels.Passing.ContainsKey(coin.Symbol))
        {
            Node.World.Log.Error(complaint, Node);
        }
    }
}
