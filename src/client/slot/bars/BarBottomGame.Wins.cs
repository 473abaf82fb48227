using System.Numerics;

namespace Kavora.Client;

/// <summary>The total win, which counts up, stays a moment and fades with the next paid spin; and the panel of free games.</summary>
public partial class BarBottomGame
{
    private const float RaiseTime = .2f;
    private const float HoldTime = .5f;
    private const float FadeTime = .3f;
    private const float EffectFadeTime = .5f;
    private const int Hold = 1;
    private const int FadeOut = 2;
    private static readonly Vector3 Raised = new(1.5f, 1.5f, 1);

    /// <summary>The total win; it rolls while it is enabled.</summary>
    [Scene]
    public NumberAnimation_UGUI m_unaTotalWin = null!;

    [Scene]
    public EasingMove m_emWinNum = null!;

    [Scene]
    public EasingScale m_esWinNum = null!;

    public TextLook font_TotalWin_Nor = Looks.Amount;

    public TextLook font_TotalWin_High = Looks.Amount;

    public Vector3 m_v3WinNumPosOri = new(0, 8, 0);

    /// <summary>Where the number stands while a large win counts up.</summary>
    public Vector3 m_v3WinNumPosSmallWin = new(0, 55, 0);

    /// <summary>Only its alpha ever changes.</summary>
    public Color m_clrTemp = Color.White;

    public readonly EasingFloat m_efTotalWinFade = new();

    [Scene]
    public Node m_goSmallWinParticleGroup = null!;

    public List<ParticleSystemCtrl> m_vecPtsSmallWin = [];

    /// <summary>Pictures that fade with the effect.</summary>
    public List<Visual> m_vecMaterialFade = [];

    public readonly EasingFloat m_efSmallWinEffectFade = new();

    public bool m_bWinEffectFade;

    /// <summary>Ends the counting at once.</summary>
    [Scene]
    public Node m_goMoneyRollImmediatelyBtn = null!;

    public float fOpenRollImmediatelyBtnTime = .2f;

    public readonly EasingFloat efWaitOpenRollImmediatelyBtn = new() { bFinish = true };

    public float currentRollTIme;

    [Scene]
    public Node m_goFreeGamePanel = null!;

    public Image? m_imgFreeGameWord;

    [Scene]
    public Label m_txtFreeGameTimes = null!;

    [Scene]
    public Node m_goFreeGameTotalBetPanel = null!;

    [Scene]
    public Label m_txtTotalBetFreeGame = null!;

    /// <summary>The hub says who it is; otherwise the running game is asked for.</summary>
    internal ISlotGameManager? _slotGameManager;

    private SoundSource? _winningLowAudio;
    private SoundSource? _winningLowStopAudio;
    private bool _setBtnSpinOnlySpinWhenRolling = true;
    private bool _isInitWin;

    /// <summary>Where the number ends.</summary>
    public decimal m_decShowWinNum { get; set; }

    /// <summary>0 none, 1 hold, 2 fade out.</summary>
    public int m_iEasingFade { get; set; }

    /// <summary>Counts up to a win, or on by it. A time of -1 lets the bar choose.</summary>
    public void ShowWin(decimal win, bool bBig, bool bAdd, float fTimes, Action? actFinishCb, bool bOpenRollImmediatelyBtn)
    {
        decimal shown = GetBotBarCurrentMoney();
        if (bAdd)
        {
            Roll(shown, shown + win, win, bBig, fTimes, actFinishCb, bOpenRollImmediatelyBtn);
        }
        else
        {
            Roll(0, win, win, bBig, fTimes, actFinishCb, bOpenRollImmediatelyBtn);
        }
    }

    public void RollBotBarMoney(decimal startMoney, decimal endMoney, bool bBig, float fTimes, Action? actFinishCb, bool bOpenRollImmediatelyBtn) =>
        Roll(startMoney, endMoney, endMoney, bBig, fTimes, actFinishCb, bOpenRollImmediatelyBtn);

    /// <summary>Seconds that a win counts up: 3 to 6 for a large one, half a second to one for others.</summary>
    public float CheckWinNumRollingTimes(decimal win, bool bBig)
    {
        decimal bet = Hub().slotGameData.decCurrentBetCoins;
        if (bBig)
        {
            return bet <= 0 ? 3 : (float)Math.Clamp(win * 3 / (bet * 5), 3, 6);
        }

        return bet <= 0 ? 1 : (float)Math.Clamp(win / bet, .5m, 1);
    }

    public float GetCurrentRollTime() => currentRollTIme;

    /// <summary>The number jumps to its end; what follows the counting comes with the next frame.</summary>
    public void ShowWinImmediately() => m_unaTotalWin.SetNumberImmediately(m_decShowWinNum, false);

    public void Btn_MoneyRollImmediately()
    {
        if (m_unaTotalWin.Enabled)
        {
            ShowWinImmediately();
        }

        m_goMoneyRollImmediatelyBtn.Active = false;
    }

    /// <summary>Shows a win without counting, as soon as the bar can.</summary>
    public void SetWinImmediately(decimal win)
    {
        if (_isInitWin)
        {
            SetWinImmediateAction(win);
        }
        else
        {
            Run(SetWinWhenReady(win));
        }
    }

    public void SetWinImmediateAction(decimal win)
    {
        ShowNumberFully();
        m_decShowWinNum = win;
        m_unaTotalWin.SetNumberImmediately(win, false);
    }

    public void InitWin()
    {
        m_decShowWinNum = 0;
        m_unaTotalWin.SetNumberImmediately(0, false);
        m_unaTotalWin.m_txtNum.Color = Color.White.Fade(0);
        _isInitWin = true;
    }

    public void WinDisappear()
    {
        float alpha = m_unaTotalWin.m_txtNum.Color.A;
        if (alpha > 0)
        {
            m_iEasingFade = Hold;
            m_efTotalWinFade.SetInformation(HoldTime, alpha, 1, EaseType.Linear);
        }
    }

    public decimal GetBotBarCurrentMoney() => m_unaTotalWin.m_decNowNum;

    /// <summary>Leaves the spin button alone while wins count up, for the rest of the scene.</summary>
    public void SetDontSetBtnSpinToOnlySpinWhenRolling() => _setBtnSpinOnlySpinWhenRolling = false;

    public void SetWinningLowAudio(SoundSource winningLowAudio, SoundSource winningLowStopAudio)
    {
        _winningLowAudio = winningLowAudio;
        _winningLowStopAudio = winningLowStopAudio;
    }

    public ShowWinTaskCs GetShowWinTaskCs(ISlotGameManager slotGameManager) => new(slotGameManager, _winningLowAudio, _winningLowStopAudio);

    public void SetFreeGameTimes(long lNowTimes, long lTotalTimes) => m_txtFreeGameTimes.Text = $"{lNowTimes} of {lTotalTimes}";

    public void SetFreeGameTimesByInt(int nowRound, int maxRound) => SetFreeGameTimes(nowRound, maxRound);

    public void SetFreePanelOpen(long lNowTimes, long lTotalTimes, decimal decTotalBet)
    {
        SetFreeGameTimes(lNowTimes, lTotalTimes);
        m_txtTotalBetFreeGame.Set(decTotalBet);
        m_goBetPanel.Active = false;
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = true;
    }

    public void SetFreePanelOpenByInt(int nowRound, int maxRound, decimal decTotalBet) => SetFreePanelOpen(nowRound, maxRound, decTotalBet);

    public void SetFreePanelClose()
    {
        m_goBetPanel.Active = true;
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = false;
    }

    public void ShowOrHideFreeGameWord(bool bShow)
    {
        if (m_imgFreeGameWord.Exists())
        {
            m_imgFreeGameWord.Enabled = bShow;
        }
    }

    private void Roll(decimal start, decimal end, decimal timed, bool isBig, float seconds, Action? finished, bool offersRollButton)
    {
        var after = finished;
        if (offersRollButton)
        {
            OfferRollButton(isBig);
            after += HideRollButton;
        }

        if (_setBtnSpinOnlySpinWhenRolling)
        {
            after += AskForNewPress;
        }

        currentRollTIme = seconds == -1 ? CheckWinNumRollingTimes(timed, isBig) : seconds;
        if (isBig)
        {
            RaiseNumber();
        }

        m_unaTotalWin.SetNumber(start, end, currentRollTIme, true, isBig ? () => EndBigRoll(after) : after, false);
        ShowNumberFully();
        m_decShowWinNum = end;
    }

    private void AskForNewPress()
    {
        DisableSpinImage();
        bNeedRePressSpin = true;
    }

    private void OfferRollButton(bool isBig)
    {
        if (isBig)
        {
            efWaitOpenRollImmediatelyBtn.SetInformation(fOpenRollImmediatelyBtnTime, 0, 1, EaseType.Linear);
        }
        else
        {
            ShowRollButton();
        }
    }

    private void ShowRollButton()
    {
        if (!m_bIsAutoSpin && _setBtnSpinOnlySpinWhenRolling)
        {
            SetBtnState(SpinBtnState.OnlySpin);
        }

        m_goMoneyRollImmediatelyBtn.Active = true;
    }

    private void HideRollButton()
    {
        efWaitOpenRollImmediatelyBtn.bFinish = true;
        m_goMoneyRollImmediatelyBtn.Active = false;
    }

    private void RaiseNumber()
    {
        foreach (var particles in m_vecPtsSmallWin)
        {
            particles.IsLoop = true;
        }

        m_goSmallWinParticleGroup.Active = true;
        m_bWinEffectFade = false;
        ColourEffect(Color.White);
        m_unaTotalWin.m_txtNum.Look = font_TotalWin_High;
        m_emWinNum.SetInformation(0, RaiseTime, m_v3WinNumPosOri, m_v3WinNumPosSmallWin, true, false);
        m_esWinNum.SetInformationWithCallback(0, RaiseTime, Vector3.One, Raised, true, false, null);
    }

    private void EndBigRoll(Action? after)
    {
        m_unaTotalWin.SetNumberImmediately(m_decShowWinNum, false);
        after?.Invoke();
        m_emWinNum.SetInformation(0, RaiseTime, m_v3WinNumPosSmallWin, m_v3WinNumPosOri, true, false);
        m_esWinNum.SetInformationWithCallback(0, RaiseTime, Raised, Vector3.One, true, false, () => m_unaTotalWin.m_txtNum.Look = font_TotalWin_Nor);
        foreach (var particles in m_vecPtsSmallWin)
        {
            particles.IsLoop = false;
            if (particles.particleSys.Exists())
            {
                particles.particleSys.Stop();
            }
        }

        m_efSmallWinEffectFade.SetInformation(EffectFadeTime, 1, 0, EaseType.Linear);
        m_bWinEffectFade = true;
    }

    private void ShowNumberFully()
    {
        m_iEasingFade = 0;
        m_clrTemp = m_clrTemp with { A = 1 };
        m_unaTotalWin.m_txtNum.Color = m_clrTemp;
    }

    private void FadeWin()
    {
        if (m_iEasingFade == 0)
        {
            return;
        }

        m_unaTotalWin.m_txtNum.Color = m_clrTemp with { A = m_efTotalWinFade.FloatUpdate() };
        if (!m_efTotalWinFade.bFinish)
        {
            return;
        }

        if (m_iEasingFade == Hold)
        {
            m_iEasingFade = FadeOut;
            m_efTotalWinFade.SetInformation(FadeTime, m_unaTotalWin.m_txtNum.Color.A, 0, EaseType.Linear);
            return;
        }

        m_iEasingFade = 0;
        m_decShowWinNum = 0;
        m_unaTotalWin.SetNumberImmediately(0, false);
    }

    private void FadeWinEffect()
    {
        if (!m_bWinEffectFade)
        {
            return;
        }

        ColourEffect(m_clrTemp with { A = m_efSmallWinEffectFade.FloatUpdate() });
        if (m_efSmallWinEffectFade.bFinish)
        {
            m_goSmallWinParticleGroup.Active = false;
            m_bWinEffectFade = false;
        }
    }

    private void WaitForRollButton()
    {
        if (efWaitOpenRollImmediatelyBtn.bFinish)
        {
            return;
        }

        efWaitOpenRollImmediatelyBtn.FloatUpdate();
        if (efWaitOpenRollImmediatelyBtn.bFinish)
        {
            ShowRollButton();
        }
    }

    private void ColourEffect(Color colour)
    {
        foreach (var material in m_vecMaterialFade)
        {
            material.Color = colour;
        }
    }

    private ISlotGameManager Hub()
    {
        if (!_slotGameManager.Exists())
        {
            _slotGameManager = GameManager.Instance is { } manager && manager.GetMainGameSystem().mainGameManager is ISlotGameManager hub
                ? hub
                : throw new InvalidOperationException("the bottom bar is asked for a roll time outside a slot game");
        }

        return _slotGameManager;
    }

    private IEnumerator<Wait> SetWinWhenReady(decimal win)
    {
        yield return Wait.Until(() => _isInitWin);
        SetWinImmediateAction(win);
    }
}
