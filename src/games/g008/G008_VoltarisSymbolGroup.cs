using System.Numerics;

namespace Kavora.Games.G008;

/// <summary>The coins of all cells, column by column from the top.</summary>
public sealed class G008_VoltarisSymbolGroup : Component
{
    public readonly List<G008_VoltarisSymbol> vtxSymbolList = [];

    public G008_VoltarisSymbolGroup(Node node, SlotStage stage)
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
                vtxSymbolList.Add(AddCoin(view.OnCell(node, reel, row, "coin"), frame, view));
            }
        }
    }

    public void SymbolInit() => vtxSymbolList.ForEach(coin => coin.HideCoin());

    protected override void OnFirstFrame() => Enabled = false;

    private static G008_VoltarisSymbol AddCoin(Node cell, Node frame, ReelsView view)
    {
        var coin = new Node(cell, "shown") { Scale = new Vector2(World.PixelsPerUnit), Active = false };
        var face = new FaceView(coin, view.Symbols);
        return new G008_VoltarisSymbol(cell, frame)
        {
            goCoin = coin,
            sprCoin = face.Symbol,
            txtCoin = face.Value,
            face = face,
            spineAnima = new SymbolFigure(new Node(cell, "figure"), coin),
        };
    }
}
