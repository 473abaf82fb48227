/*
 * Makes one coin for each cell in the constructor and keeps them in a list that the respin reads
 * by cell number, so the order must not change.
 */
namespace Kavora.Games.G007;

/// <summary>The coins of all cells, column by column from the top.</summary>
public sealed class G007_VoltarisCoinGroup : Component
{
    public readonly List<G007_VoltarisCoin> listCoinAni = [];

    public G007_VoltarisCoinGroup(Node node, ReelsView view, CoinLabels labels)
        : base(node)
    {
        for (int place = 0; place < G007_SlotMainGame.Cells; place++)
        {
            // Division gives the reel and the remainder the row: with three rows, place 7 is reel
            // 2, row 1, both counted from 0.
            var cell = view.OnCell(node, place / G007_SlotMainGame.VisibleRows, place % G007_SlotMainGame.VisibleRows, "coin");
            listCoinAni.Add(new G007_VoltarisCoin(cell, view.Symbols, labels));
        }
    }

    public void HideAll() => listCoinAni.ForEach(coin => coin.HideCoin());

    protected override void OnFirstFrame() => Enabled = false;
}
