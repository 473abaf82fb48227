namespace Kavora.Games.G001;

/// <summary>Shows what the grown reels won and what landed on them.</summary>
public sealed class G001_SuperFreeWinSymManager(Node node) : Component(node)
{
    public int iShowCount;
    public bool bShowAllWin;
    public Gs.WinScreenTable? showWinFace;
    public List<SymbolFigure> objStopSymbol = [];
    public List<IWinReel> vecWinReelPosition = [];
    public List<G001_PigAni> vecPigAni = [];
    public List<Node> vecSpAniWinFrame = [];
    public int iReel;
    public int iRow;
    public float m_fHideTime = .3f;
    public float m_fShowTime = .7f;

    [Scene]
    public EasingTimer etWaitTime = null!;

    private static G001_GameManager Hub => G001_GameManager.Instance;

    public void ShowWinSymbol()
    {
        bShowAllWin = true;
        iShowCount = 0;
        Enabled = true;
        ShowWinLoop();
    }

    public void WinSymbolInit()
    {
        iShowCount = 0;
        Enabled = false;
        etWaitTime.Cancel();
        ClearWins();
        objStopSymbol.ForEach(figure => figure.Hide());
        vecPigAni.ForEach(pig => pig.Init());
    }

    public void SetWinFace() => showWinFace = bShowAllWin ? Hub.gameData.winAllFacePos : Hub.gameData.vecWinFacePos[iShowCount];

    public void ShowWinLoop()
    {
        etWaitTime.SetInformationWithCallback(m_fHideTime, true, false, WaitShowWinLoop);
        SetWinFace();
        ClearWins();
        foreach (var point in showWinFace!.Points)
        {
            var cell = vecWinReelPosition[point.X].vecWinFace[point.Y];
            int symbol = cell.reelFace!.m_iReelFaceSymbol;
            cell.ShowWin(Hub.spriteStore.vecSymbolSkeletonData[symbol], Hub.spriteStore.vecSymbolAnimatorController[symbol]);
            vecSpAniWinFrame[point.X * iRow + point.Y].Active = true;
        }
    }

    public void WaitShowWinLoop()
    {
        if (bShowAllWin)
        {
            bShowAllWin = false;
        }
        else
        {
            iShowCount++;
        }

        if (iShowCount == Hub.gameData.vecWinFacePos.Count)
        {
            bShowAllWin = true;
            iShowCount = 0;
        }

        etWaitTime.SetInformationWithCallback(m_fShowTime, true, false, ShowWinLoop);
    }

    protected override void OnFirstFrame() => WinSymbolInit();

    private void ClearWins()
    {
        vecSpAniWinFrame.ForEach(frame => frame.Active = false);
        foreach (var cell in vecWinReelPosition.SelectMany(reel => reel.vecWinFace))
        {
            cell.reelFace!.m_spSymbol.Enabled = true;
            cell.winFigure!.Hide();
        }
    }
}
