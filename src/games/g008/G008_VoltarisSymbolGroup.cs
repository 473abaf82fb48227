/*
 * Makes a coin and its frame for each cell of the main reels and keeps them in one list, which the
 * respin reads as its Coins.
 */
namespace Kavora.Games.G008;

/// <summary>The coins of all cells, column by column from the top.</summary>
public sealed class G008_VoltarisSymbolGroup : Component
{
    public readonly List<G008_VoltarisSymbol> vtxSymbolList = [];

    public G008_VoltarisSymbolGroup(Node node, SlotStage stage, CoinLabels labels)
        : base(node)
    {
        var view = stage.View;
        var locks = new Node(node, "locks").Fill();
        for (int reel = 0; reel < view.Reels.Length; reel++)
        {
            for (int row = 0; row < G008_SlotMainGame.VisibleRows; row++)
            {
                var frame = locks.Picture(stage.Theme.Own("coin-lock"), 0, 0).Node.Stands(view.Wide.Cell(reel, row), view.Upright.Cell(reel, row));
                frame.Active = false;
                // The order of the two loops makes the list index the cell number, reel * 3 + row,
                // on which Coins[cell] relies: reel 2, row 1 is cell 7.
                vtxSymbolList.Add(new G008_VoltarisSymbol(view.OnCell(node, reel, row, "coin"), view.Symbols, labels, frame));
            }
        }
    }

    public void SymbolInit() => vtxSymbolList.ForEach(coin => coin.HideCoin());

    protected override void OnFirstFrame() => Enabled = false;
}
