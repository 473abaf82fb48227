namespace Kavora.Client;

/// <summary>What only scripts use of the bar.</summary>
public partial class BarBottomGame
{
    /// <summary>What is heard while a win counts up that the scripts show by themselves.</summary>
    private SoundSource? _winningLowAudio;
    private SoundSource? _winningLowStopAudio;

    /// <summary>Covers the screen behind the choice of automatic spins, and puts that away when it is pressed.</summary>
    public Node? m_rtAutoSpinDisableBtn;

    public bool m_bSetAutoSpinDisableBtnPosOk;

    public System.Numerics.Vector2 v2GlobalCameraPos;

    public Image? m_imgFreeGameWord;

    /// <summary>A press that the scripts make for automatic spins; a win that still counts up does not hold it back.</summary>
    public void AutoSpinCallback()
    {
        if (IsSpinRefused())
        {
            return;
        }

        if (m_unaTotalWin.Enabled)
        {
            ShowWinImmediately();
        }

        Spin();
    }

    public int GetCurrentAutoSpinCount() => m_iAutoSpinTimes;

    public void EnableSpinImage() => imgSpin.Hit = true;

    /// <summary>Shows the bet of this amount and keeps the selected one.</summary>
    public void SetRecoverBetCoin(decimal betCoin) => ShowBet(m_vecBetRange[Find(betCoin)]);

    public void RestoreSelectedBetLevel() => ShowBet(m_vecBetRange[Known(m_iBetRangeUse)]);

    public void EnableMaxBetButton() => Switch(m_btnMaxBet, btnMaxBetController, true);

    public void SetFreeGameTimesByInt(int nowRound, int maxRound) => SetFreeGameTimes(nowRound, maxRound);

    public void SetFreePanelOpenByInt(int nowRound, int maxRound, decimal decTotalBet) => SetFreePanelOpen(nowRound, maxRound, decTotalBet);

    public void ShowOrHideFreeGameWord(bool bShow)
    {
        if (m_imgFreeGameWord.Exists())
        {
            m_imgFreeGameWord.Enabled = bShow;
        }
    }

    /// <summary>Leaves the spin button alone while wins count up, for the rest of the scene.</summary>
    public void SetDontSetBtnSpinToOnlySpinWhenRolling() => _setBtnSpinOnlySpinWhenRolling = false;

    public void SetWinningLowAudio(SoundSource winningLowAudio, SoundSource winningLowStopAudio)
    {
        _winningLowAudio = winningLowAudio;
        _winningLowStopAudio = winningLowStopAudio;
    }

    public ShowWinTaskCs GetShowWinTaskCs(ISlotGameManager slotGameManager) => new(slotGameManager, _winningLowAudio, _winningLowStopAudio);

    private void PlaceCover()
    {
        if (!m_bSetAutoSpinDisableBtnPosOk && m_rtAutoSpinDisableBtn.Exists())
        {
            m_bSetAutoSpinDisableBtnPosOk = true;
            m_rtAutoSpinDisableBtn.WorldPosition = v2GlobalCameraPos;
        }
    }
}
