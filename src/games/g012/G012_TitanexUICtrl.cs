namespace Kavora.Games.G012;

/// <summary>The chillis of the respin: one for each cell, which stands until the spin's blocks are known, and those made for the blocks.</summary>
public sealed class G012_TitanexUICtrl : Component
{
    /// <summary>The chillis of the cells, column by column from the top.</summary>
    public readonly List<G012_ChilliReelCtrl> tnxSymbolList;

    private readonly SlotStage _stage;
    private readonly G012_SpriteStore _store;

    internal G012_TitanexUICtrl(SlotStage stage, G012_GameManager hub)
        : base(stage.View.NewLayer("chillis"))
    {
        (_stage, _store) = (stage, hub.spriteStore);
        tnxSymbolList =
            [.. hub.winSymbolAniSystem.Cells.Select(cell => new G012_ChilliReelCtrl(Node, stage, _store, (cell.Reel, cell.Row, cell.Reel, cell.Row)))];
    }

    /// <summary>The chillis that have landed since the last merge.</summary>
    public IEnumerable<G012_ChilliReelCtrl> Landed => tnxSymbolList.Where(chilli => chilli.Node.Active);

    /// <summary>A hidden chilli of any size.</summary>
    public G012_ChilliReelCtrl GenerateChilliReel(Gs.WinScreenTable block) => new(Node, _stage, _store, G012_ChilliReelCtrl.RangesOf(block));

    public void HideCells() => tnxSymbolList.ForEach(chilli => chilli.Node.Active = false);
}
