using static Kavora.Games.G014.G014_GameManager;

namespace Kavora.Games.G014;

/// <summary>The board of the express: cells that turn, the trains that stay on them and their coins.</summary>
public sealed class G014_VoltarisWinSymbolGroup : LockingGrid<ReelMgr_Voltaris>
{
    /// <summary>The cells of the board, column by column from the top.</summary>
    public readonly List<G014_VoltarisWinSymbol> listSymbolAnim;

    public G014_VoltarisWinSymbolGroup(SlotStage stage, G014_GameManager hub)
        : base(stage.View, stage.Theme, cells => ReelBuilder.PlainRespinCells(cells), FirstFiller..AfterFiller, HasPrize)
    {
        Manager.vecReelGroup.ForEach(column => column.vecReel.ForEach(cell => cell.actExtra = Dress));
        Reached = symbol =>
        {
            if (HasPrize(symbol))
            {
                hub.LandingSound.Special(hub.soundSystem.Entry(G014_SoundSystem.Sound.G014_SE_C2Stop));
            }
        };
        var prizes = new Node(Node, "prizes").Fill();
        listSymbolAnim =
            [.. Coins.Select((train, cell) => new G014_VoltarisWinSymbol(stage.View.OnCell(prizes, cell / Rows, cell % Rows), train, stage.Theme, hub))];
    }

    /// <summary>The trains that have not turned into coins yet.</summary>
    public List<G014_VoltarisWinSymbol> Arrived => listSymbolAnim.FindAll(cell => cell.ShowsTrain);

    public static int PlaceOf(Gs.SymbolPoint point) => point.X * Rows + point.Y;

    /// <summary>Shows a whole board at once, with trains and without coins; only fillers while none has come.</summary>
    public void InitWinSymbol(Gs.ReelScreenTable? board = null)
    {
        Show(board is null ? (column, row) => new() { Id = FirstFiller + (column + row) % (AfterFiller - FirstFiller) } : Of(board));
        listSymbolAnim.ForEach(cell => cell.InitWinSymbol());
    }

    /// <summary>The coins learn what a table says of their worth.</summary>
    public void SetCoinData(Gs.ReelScreenTable? table)
    {
        foreach (var (cell, symbol) in listSymbolAnim.Zip(table?.Screens.SelectMany(screen => screen.Symbols.Take(Rows)) ?? []))
        {
            cell.g014_VoltarisCoin.SetCoinData(symbol);
        }
    }
}
