namespace Kavora.Client;

/// <summary>The total win, which counts up, stays a moment and fades with the next paid spin.</summary>
public partial class BarBottomGame
{
    private const float HoldTime = .5f;
    private const float FadeTime = .3f;
    private const int Hold = 1;
    private const int FadeOut = 2;

    /// <summary>The total win; it rolls while it is enabled.</summary>
    [Scene] public NumberAnimation_UGUI m_unaTotalWin = null!;

    public TextLook font_TotalWin_Nor = Looks.Amount;

    public TextLook font_TotalWin_High = Looks.Amount;

    /// <summary>The colour of wins on the bar, of which only the alpha ever changes.</summary>
    public Color m_clrTemp = Color.White;

    public readonly EasingFloat m_efTotalWinFade = new();

    public float currentRollTIme;

    /// <summary>The machine's hub, where it has said that the bar is its own; otherwise the running game is asked for.</summary>
    internal ISlotGameManager? _slotGameManager;

    private bool _setBtnSpinOnlySpinWhenRolling = true;
    private bool _isInitWin;

    /// <summary>The amount to which the total win counts.</summary>
    public decimal m_decShowWinNum { get; set; }

    /// <summary>How far the total win is with its going: 0 has not begun, 1 holds on for a moment, 2 fades out.</summary>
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

    /// <summary>The total win jumps to its end; what follows the counting comes with the next frame.</summary>
    public void ShowWinImmediately() => m_unaTotalWin.SetNumberImmediately(m_decShowWinNum, false);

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
            m_efTotalWinFade.SetInformation(HoldTime, alpha, 1);
        }
    }

    public decimal GetBotBarCurrentMoney() => m_unaTotalWin.m_decNowNum;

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

        // A count that breaks off another one brings that to its end, too.
        var brokenOff = m_unaTotalWin.IsRolling ? m_unaTotalWin.m_actCallBack : null;
        m_unaTotalWin.SetNumber(start, end, currentRollTIme, bEnabled: true, brokenOff + (isBig ? () => EndBigRoll(after) : after), loop: false);
        ShowNumberFully();
        m_decShowWinNum = end;
    }

    private void AskForNewPress()
    {
        DisableSpinImage();
        bNeedRePressSpin = true;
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
            m_efTotalWinFade.SetInformation(FadeTime, m_unaTotalWin.m_txtNum.Color.A, 0);
            return;
        }

        m_iEasingFade = 0;
        m_decShowWinNum = 0;
        m_unaTotalWin.SetNumberImmediately(0, false);
    }

    private ISlotGameManager Hub()
    {
        if (!_slotGameManager.Exists())
        {
            _slotGameManager = GameManager.Instance is { } manager && manager.GetMainGameSystem().currentSlotGameManager is { } hub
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
