/*
 * Builds the respin's own board on the main stage and swaps it with the main reels. Every reel of
 * the new board reports its stop to ReelStopOverCB, which locks landed chillis, and ShowBoard
 * decides which board is active.
 */
namespace Kavora.Games.G012;

public sealed partial class G012_Titanex
{
    private readonly CellsView _cells;
    private readonly Node _mainReels;

    internal G012_Titanex(Node node, G012_GameManager hub, SlotStage stage)
        : base(node)
    {
        g012gm = hub;
        // Switching this one node covers the main reels that share reel 0's parent.
        _mainReels = stage.View.Reels[0].Parent!;
        _cells = CellKit.Cells(stage.View, stage.Theme);
        _cells.GreyOut();
        tnxUICtrl = new G012_TitanexUICtrl(stage, hub);
        shakeEfx = new ScreenShake(new Node(node, "shake"), stage.View.Node);
        reelMgr = ReelBuilder.PlainCells(_cells);
        reelMgr.Fillers = 3..12;
        foreach (var reel in reelMgr.vecReelGroup.SelectMany(column => column.vecReel))
        {
            reel.m_actStopOver = ReelStopOverCB;
            reel.actExtra = G012_SlotMainGame.TNXReelFaceExtraInfoCheck;
        }
    }

    protected override void OnCreated() => _cells.Node.Active = false;

    /// <summary>
    /// Exactly one of the two boards is active after this call.
    /// </summary>
    private void ShowBoard(bool isRespin)
    {
        _cells.Node.Active = isRespin;
        _mainReels.Active = !isRespin;
    }
}
