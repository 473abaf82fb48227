/*
 * Builds the tools for showing wins, one set for each visible cell. The constructor walks the
 * cells reel by reel, and AddCell appends an animation control and a win frame, so one index means
 * the same cell in both lists.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_WinSymbolSystem
{
    public G007_WinSymbolSystem(Node node, ReelsView view, G007_GameManager hub)
        : base(node, view, hub, hub.soundSystem.Entry(G007_SoundSystem.SE.G001_SE_ReadyHand), stepTime: 0)
    {
        // Must be set before the loop, since AddCell reaches the reels through it.
        _hub = hub;
        goFocusFrameAniList = [.. view.FocusFrames];
        var layer = view.NewLayer("symbols");
        for (int place = 0; place < G007_SlotMainGame.Cells; place++)
        {
            AddCell(layer, view, place / G007_SlotMainGame.VisibleRows, place % G007_SlotMainGame.VisibleRows);
        }
    }

    internal void AddCoins(Node screen, ReelsView view) => AddCoins(screen, view, _hub.coinMeterBar.Start, node => new G007_CoinCollectAni(node, _hub));

    private void AddCell(Node layer, ReelsView view, int reel, int row)
    {
        // A reel has faces above the visible ones; the offset skips them, and the figure below
        // uses the same index so that both mean one symbol.
        var face = _hub.reelMgr.m_vecReel[reel].m_vecReelFace[G007_SlotMainGame.FirstVisibleFace + row];
        var cell = view.OnCell(layer, reel, row);
        var figure = new SymbolFigure(new Node(cell, "figure"), view.Faces[reel][G007_SlotMainGame.FirstVisibleFace + row].Content);
        SymAniAnimationCtrlList.Add(new G007_Symbols_Animation_Ctrl(cell)
        {
            targetReelFace = face,
            figure = figure,
            view = view,
        });
        goWinFrameAniList.Add(view.WinFrames[reel][row]);
    }
}
