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
        : base(view, theme, reels, fillers, isCoin)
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

    /// <summary>What a coin bears. One that passes may seem to be worth something; one that stays has only what the server gives it.</summary>
    protected override string TextOf(ReelFace face, bool lands)
    {
        if (lands && _labels.ComplaintOf(face.m_iReelFaceSymbol, face.sExtraInfo) is { } complaint)
        {
            Node.World.Log.Error(complaint, Node);
        }

        return _labels.IsUntold(face.m_iReelFaceSymbol, face.sExtraInfo) ? "" : base.TextOf(face, lands);
    }
}
