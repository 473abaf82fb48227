using System.Numerics;
using static Kavora.Client.SlotStateBase;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>After the last round the coins fly into the win one by one, and the player collects it.</summary>
public sealed partial class G007_Voltaris
{
    private const int Grand = 3;
    private const float GrandRolls = 3;
    private const float CoinFlies = 1.5f;

    [Scene]
    public Node voltarisWinBar = null!;

    [Scene]
    public Label txtVoltarisWinBarNum = null!;

    [Scene]
    public NumberAnimation_UGUI naniVoltarisWinBarNum = null!;

    /// <summary>Keeps the sum so far.</summary>
    [Scene]
    public NumberAnimation_UGUI naniVoltarisCollectWinNum = null!;

    [Scene]
    public Node goVoltarisWinBarNumFX = null!;

    public decimal iWin;
    public bool bShowWinFinished;

    /// <summary>Jackpots that were paid, the smallest first.</summary>
    private readonly bool[] _got = new bool[Grand + 1];

    public bool bMiniGot => _got[0];

    public bool bMinorGot => _got[1];

    public bool bMajorGot => _got[2];

    public bool bGrandGot => _got[Grand];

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
        Array.Clear(_got);
        if (Data.extraInfo.IsJpGrand)
        {
            _got[Grand] = true;
            decimal grand = ServerNumber.Decimal(Data.vecVoltarisRandJp[Grand]);
            naniVoltarisWinBarNum.SetNumber(0, grand, GrandRolls, true, null, false);
            naniVoltarisCollectWinNum.SetNumber(0, grand, GrandRolls, true, null, false);
            iWin = grand;
        }

        for (int cell = 0; cell < G007_SlotMainGame.Cells; cell++)
        {
            if (SymbolOf(Data.currentScreenTable, cell, 0).Id >= 0)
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
        yield return Seconds(CoinFlies);
        ShowFaces(cell, false);
        goVoltarisWinBarNumFX.Active = true;
        SetWin(naniVoltarisCollectWinNum.m_decEndNum + WorthOf(Coins[cell]));
        yield return Seconds(.5f);
    }

    /// <summary>The first coin of a jackpot wins what the bar shows, each further one the least that it pays.</summary>
    private decimal WorthOf(G007_VoltarisCoin coin)
    {
        int jackpot = coin.iCoinId - G007_SlotMainGame.FirstJackpotCoin;
        if (coin.iCoinId is G007_SlotMainGame.Coin or G007_SlotMainGame.HighCoin)
        {
            return coin.decCoinNum;
        }

        if (jackpot is < 0 or >= Grand)
        {
            World.Log.Error($"Voltaris金幣出現錯誤ID：{coin.iCoinId}，請檢查", this);
            return 0;
        }

        var prizes = _got[jackpot] ? Data.vecVoltarisBaseJp : Data.vecVoltarisRandJp;
        _got[jackpot] = true;
        return ServerNumber.Decimal(prizes[jackpot]);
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
        g007_gameManager.panelManager.ShowVoltarisCollect(iWin);
        g007_gameManager.soundSystem.Play(SE.G007_LSE_VoltarisResult);
    }

    private IEnumerator<Wait> VoltarisStateFinish()
    {
        yield return Wait.While(() => g007_gameManager.panelManager.voltarisCollect.Active);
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
        bShowWinFinished = bVoltarisFinished = bBtnVoltarisCollectClick = false;
        Main.slotStateBase.m_slotState = SlotGameState.ShowResult;
    }

    private void RestartJackpots()
    {
        if (!g007_gameManager.gameJpManager.Exists())
        {
            return;
        }

        g007_gameManager.gameJpManager.Enabled = true;
        for (int jackpot = 0; jackpot <= Grand; jackpot++)
        {
            if (_got[jackpot])
            {
                g007_gameManager.gameJpManager.SetJpNumByType(jackpot);
            }
        }
    }
}
