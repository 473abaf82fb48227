/*
 * Makes the respin's own cells and switches between them and the reels of the game around it.
 * ShowBoard derives the whole picture from two facts, isRespin and Hub.bInFreeGame, so it is
 * called again whenever the respin comes or goes.
 */
namespace Kavora.Games.G008;

public sealed partial class G008_Voltaris
{
    private readonly CellsView _cells;
    private readonly Node _mainReels;

    internal G008_Voltaris(Node node, G008_GameManager hub, SlotStage stage, Node mainReels)
        : base(node)
    {
        g008gm = hub;
        _mainReels = mainReels;
        _cells = CellKit.Cells(stage.View, stage.Theme);
        reelMgr = ReelBuilder.TextCells(_cells);
        // A range leaves out its end: 3..12 means the symbols 3 to 11, without jackpot coins.
        reelMgr.Fillers = 3..G008_SlotMainGame.FirstJackpotCoin;
        _cells.GreyOut();
    }

    /// <summary>In the free games the large symbol is seen between the outer columns.</summary>
    private void ShowBoard(bool isRespin)
    {
        bool isInFree = Hub.bInFreeGame;
        _cells.Node.Active = isRespin;
        _cells.Node.Child("ground")!.Visible = !isInFree;
        for (int cell = 0; cell < CellCount; cell++)
        {
            // Cells are numbered down each column: cell 7 is column 7 / 3 = 2, row 7 % 3 = 1.
            _cells.Cells[cell / G008_SlotMainGame.VisibleRows][cell % G008_SlotMainGame.VisibleRows].Visible = IsOpen(cell);
        }

        _mainReels.Active = !isRespin && !isInFree;
        Hub.freeGame.ShowOuterReels(!isRespin);
        Screen.SwitchBG(isRespin ? isInFree ? G008_UICtrl.RespinInFree : G008_UICtrl.Respin : isInFree ? G008_UICtrl.Free : G008_UICtrl.Base);
    }
}
