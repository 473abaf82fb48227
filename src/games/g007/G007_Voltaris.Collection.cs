using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>After the last round the coins fly into the win one by one, and the player collects it.</summary>
public sealed partial class G007_Voltaris
{
    private const float CoinFlies = 1.5f;

    [Scene] public Node voltarisWinBar = null!;
    [Scene] public Label txtVoltarisWinBarNum = null!;
    [Scene] public NumberAnimation_UGUI naniVoltarisWinBarNum = null!;

    /// <summary>Keeps the sum so far.</summary>
    [Scene] public NumberAnimation_UGUI naniVoltarisCollectWinNum = null!;
    [Scene] public Node goVoltarisWinBarNumFX = null!;

    public decimal iWin;

    /// <summary>The win of a respin that is over waits to be collected.</summary>
    public void VoltarisCollectRecover()
    {
        SetSpecialCB();
        SetBottomBarBtnCB();
        SetCells(true);
        SetVoltarisUI();
        iWin = ServerNumber.Decimal(Data.reConnectInfo!.CollectWin);
        txtVoltarisWinBarNum.Set(iWin);
        if (iWin > 0)
        {
            Bar.SetWinImmediately(iWin);
        }

        Bar.SetBtnState(SpinBtnState.Disable);
        Main.bPassWaitVoltarisStart = true;
        g007_gameManager.bInVoltarisGame = true;
        g007_gameManager.bVoltarisCollectedCanShowWin = true;
        Run(ShowVoltarisCollectPanel());
    }

    private IEnumerator<Wait> WaitShowWin()
    {
        _sign.ShowCompleted();
        yield return Seconds(1);
        World.Log.Info("WaitVoltarisShowWin", this);
        freeSpinsRemaining.Active = false;
        SetWin(0);
        voltarisWinBar.Active = true;
        iWin = WinGrand(Data.extraInfo.IsJpGrand);
        if (iWin > 0)
        {
            yield return Wait.For(g007_gameManager.Boards.TellGrand(iWin));
            SetWin(iWin);
        }

        for (int cell = 0; cell < CellCount; cell++)
        {
            if (IsFilled(cell))
            {
                yield return Wait.For(Collect(cell));
            }
        }

        naniVoltarisCollectWinNum.SetNumberImmediately(Data.decWinNum, false);
        if (iWin > 0)
        {
            Bar.ShowWin(iWin, false, false, -1, null, true);
        }

        SetButton(SpinBtnState.Disable);
        yield return Wait.EndOfFrame;
        bShowWinFinished = true;
        yield return Seconds(2);
        Run(ShowVoltarisCollectPanel());
    }

    private IEnumerator<Wait> Collect(int cell)
    {
        goVoltarisWinBarNumFX.Active = false;
        var coin = g007_gameManager.winSymbolAniSystem.vecCoinCollectAni[cell];
        coin.SetTargetAndMode(new Vector3(naniVoltarisWinBarNum.Node.WorldPosition, 0), true);
        coin.Node.Active = true;
        ShowCounted(cell);
        yield return Seconds(CoinFlies);
        goVoltarisWinBarNumFX.Active = true;
        SetWin(naniVoltarisCollectWinNum.m_decEndNum + Win(Coins[cell]));
        yield return Seconds(.5f);
    }

    private void SetWin(decimal win)
    {
        iWin = win;
        naniVoltarisWinBarNum.SetNumberImmediately(win, false);
        naniVoltarisCollectWinNum.SetNumberImmediately(win, false);
    }

    private IEnumerator<Wait> ShowVoltarisCollectPanel()
    {
        bShowWinFinished = true;
        g007_gameManager.soundSystem.FadeOut(BG.G007_BGM_Voltaris, .8f);
        g007_gameManager.soundSystem.Stop(BG.G007_BGM_Voltaris);
        yield return Seconds(.3f);
        g007_gameManager.panelManager.VoltarisCollect.ShowWin(iWin);
    }

    private IEnumerator<Wait> VoltarisStateFinish()
    {
        yield return Wait.For(g007_gameManager.panelManager.VoltarisCollect.Collect());
        VoltarisWheelHide();
        RestartJackpots();
        g007_gameManager.voltarisCoinGroup.HideAll();
        voltarisWinBar.Active = false;
        ShowRounds(FirstRounds);
        freeSpinsRemaining.Active = false;
        coinMeterBar.Node.Active = true;
        Main.ShowWin(Data.decWinNum, true);

        // The round goes on from its result; this win has been shown.
        Data.decWinNum = 0;
        yield return Wait.While(() => g007_gameManager.winEffectManager.m_rimgDarkBg.Enabled);
        yield return Seconds(1);
        Data.bigWinType = Gs.EnumBigWinType.BigwinNone;
        Main.SetBarBtnCB();
        Main.bPassWaitVoltarisStart = false;
        g007_gameManager.bInVoltarisGame = false;
        g007_gameManager.bVoltarisCollectedCanShowWin = true;
        bShowWinFinished = bVoltarisFinished = false;
        Main.slotStateBase.m_slotState = SlotGameState.ShowResult;
    }
}
