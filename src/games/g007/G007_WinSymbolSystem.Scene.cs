namespace Kavora.Games.G007;

public sealed partial class G007_WinSymbolSystem
{
    private const float StepTime = 2.5f;

    public G007_WinSymbolSystem(Node node, ReelsView view, G007_GameManager hub)
        : base(node, view)
    {
        _hub = hub;
        slotGameManager = hub;
        AllTime = OneTime = StepTime;
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(G007_SoundSystem.SE.G001_SE_ReadyHand).Source);
        goFocusFrameAniList = [.. view.FocusFrames];
        var layer = view.NewLayer("symbols");
        for (int place = 0; place < G007_SlotMainGame.Cells; place++)
        {
            AddCell(layer, view, place / G007_SlotMainGame.VisibleRows, place % G007_SlotMainGame.VisibleRows);
        }
    }

    /// <summary>Coins fly over bars and jackpots, so they come later than the rest.</summary>
    internal void AddCoins(Node screen, ReelsView view)
    {
        var layer = view.NewLayer("coins");
        layer.MoveTo(screen);
        tfCoinCollectTarget = _hub.coinMeterBar.Start;
        for (int place = 0; place < G007_SlotMainGame.Cells; place++)
        {
            var cell = view.OnCell(layer, place / G007_SlotMainGame.VisibleRows, place % G007_SlotMainGame.VisibleRows, "coin");
            vecCoinCollectAni.Add(new G007_CoinCollectAni(new Node(cell, "flying")));
        }
    }

    private void AddCell(Node layer, ReelsView view, int reel, int row)
    {
        var face = _hub.reelMgr.m_vecReel[reel].m_vecReelFace[G007_SlotMainGame.FirstVisibleFace + row];
        var cell = view.OnCell(layer, reel, row);
        var figure = new SymbolFigure(new Node(cell, "figure"), view.Faces[reel][G007_SlotMainGame.FirstVisibleFace + row].Content);
        SymAniAnimationCtrlList.Add(new G007_Symbols_Animation_Ctrl(cell)
        {
            targetReelFace = face,
            figure = figure,
            view = view,
            goSymbolsAnimaionList = [.. Enumerable.Repeat(figure.Node, view.Symbols.Pictures.Length)],
        });
        goWinFrameAniList.Add(view.WinFrames[reel][row]);
    }
}
