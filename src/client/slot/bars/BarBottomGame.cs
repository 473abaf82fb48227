namespace Kavora.Client;

/// <summary>
/// The bottom bar of every slot screen: spin, stop and automatic spins here, bets and wins in the other parts. It does not know the
/// game, which sets its state and hangs its own steps on the buttons.
/// </summary>
public partial class BarBottomGame(Node node) : Component(node)
{
    /// <summary>The top bar. The hub hands it over where the scene has not.</summary>
    public BarTopGame? barTopGame;

    public SpinBtnState m_SpinBtnType;

    [Scene] public Button m_btnSpin = null!;
    [Scene] public UGUIBtnEventCtrller btnSpinController = null!;
    [Scene] public Image imgSpin = null!;
    [Scene] public Image imgSpinGray = null!;

    /// <summary>Names the long press while that offers automatic spins.</summary>
    [Scene] public Node HoldSign = null!;

    /// <summary>A click counts only after the spin button was pressed anew.</summary>
    public bool bNeedRePressSpin;

    [Scene] public Node m_goStopBtn = null!;
    [Scene] public Node m_goStopAutoBtn = null!;

    /// <summary>Seconds of holding that offer automatic spins.</summary>
    public int m_iSpinPressTime = 1;

    public bool m_bSpinPress;

    public float m_fSpinPressTime;

    /// <summary>The choice of automatic spins.</summary>
    [Scene] public Node m_goAutoSpinBtnPanel = null!;

    [Scene] public Node m_goAutoSpinTimes = null!;
    [Scene] public Label m_txtAutoSpinTimes = null!;

    /// <summary>Automatic spins that are left.</summary>
    public int m_iAutoSpinTimes;

    public Action? m_actBtn_Spin;
    public Action? m_actBtn_SpinPressShow;
    public Action? m_actBtn_SpinStop;
    public Action<int>? m_actBtn_AutoTimes;

    /// <summary>Waits for the next automatic spin, or for the end of a round.</summary>
    [Scene] public EasingTimer etWait = null!;

    public float fWaitAutoSpin = .5f;

    public float fWaitChangeOnlySpinToWaitSpin = .2f;

    public GamePauseSystem.ActType actType;

    public event Action? OnBtnSpinClickedEvent;

    public event Action? OnSpinPressShowEvent;

    public bool m_bIsAutoSpin { get; set; }

    private bool OffersAuto => m_SpinBtnType is SpinBtnState.WaitSpin or SpinBtnState.OnlySpinCanShowAuto;

    public void Btn_Spin()
    {
        if (IsSpinRefused())
        {
            return;
        }

        if (m_unaTotalWin.Enabled)
        {
            ShowWinImmediately();
            return;
        }

        Spin();
    }

    /// <summary>The spin button goes down or up.</summary>
    public void Btn_SpinPress(bool bPress)
    {
        if (bPress)
        {
            bNeedRePressSpin = false;
        }

        if (!m_btnSpin.Interactable || !OffersAuto)
        {
            return;
        }

        m_bSpinPress = bPress;
        if (bPress)
        {
            m_fSpinPressTime = 0;
        }
    }

    public void Btn_SpinStop()
    {
        m_actBtn_SpinStop?.Invoke();
        if (m_bIsAutoSpin)
        {
            CloseAutoSpin();
        }
    }

    public void Btn_AutoSpinTimes(int iTimes)
    {
        AutoSpinPanelDisappear();
        m_iAutoSpinTimes = iTimes;
        m_bIsAutoSpin = true;
        m_goAutoSpinTimes.Active = true;
        m_txtAutoSpinTimes.Set(iTimes);
        SetBtnState(SpinBtnState.AutoSpin);
        m_actBtn_AutoTimes?.Invoke(iTimes);
        Btn_Spin();
    }

    public void AutoSpinPanelDisappear() => m_goAutoSpinBtnPanel.Active = false;

    public void SetBtnState(SpinBtnState state)
    {
        m_SpinBtnType = state;
        if (state is >= SpinBtnState.WaitSpin and <= SpinBtnState.Disable)
        {
            Show(state);
        }

        NotificationCenter.Notify(NotificationCenter.SPIN_BTN_STATE_CHANGED, state);
    }

    /// <summary>Changes the spin button; automatic spins keep it as it is.</summary>
    public void SetUnlessAutomatic(SpinBtnState state)
    {
        if (!m_bIsAutoSpin)
        {
            SetBtnState(state);
        }
    }

    /// <summary>The turning reels may be stopped.</summary>
    public void OfferStop()
    {
        if (m_SpinBtnType != SpinBtnState.Stop)
        {
            SetUnlessAutomatic(SpinBtnState.Stop);
        }
    }

    /// <summary>Automatic spins were ended.</summary>
    /// <param name="canSpin">The next spin may begin.</param>
    /// <param name="offer">The button that begins it.</param>
    public void ShowStopped(bool canSpin, SpinBtnState offer = SpinBtnState.OnlySpin) =>
        SetBtnState(m_goMoneyRollImmediatelyBtn.Active ? SpinBtnState.OnlySpin : canSpin ? offer : SpinBtnState.Disable);

    /// <summary>The end of a round without automatic spins.</summary>
    public void ChangeBtnTypeAllRoundEnd()
    {
        SetBtnState(SpinBtnState.OnlySpinCanShowAuto);
        etWait.After(fWaitChangeOnlySpinToWaitSpin, () => SetBtnState(SpinBtnState.WaitSpin));
    }

    /// <summary>The end of a round with automatic spins.</summary>
    public void WaitAutoSpin() => etWait.After(fWaitAutoSpin, () =>
    {
        if (m_bIsAutoSpin)
        {
            Btn_Spin();
        }
    });

    public void CloseAutoSpin()
    {
        m_iAutoSpinTimes = 0;
        m_goAutoSpinTimes.Active = false;
        m_bIsAutoSpin = false;
    }

    /// <summary>Counts a paid spin. A count that began at 0 or below never ends by itself.</summary>
    public void CheckAutoSpinTimes()
    {
        m_iAutoSpinTimes--;
        m_txtAutoSpinTimes.Set(m_iAutoSpinTimes);
        if (m_iAutoSpinTimes == 0)
        {
            CloseAutoSpin();
        }
    }

    public void EnableSpinButton() => SwitchSpin(true);

    public void DisableSpinButton() => SwitchSpin(false);

    public void DisableSpinImage() => imgSpin.Hit = false;

    protected override void OnFirstFrame()
    {
        goMaxBetRemind.Active = false;
        m_goSmallWinParticleGroup.Active = false;
        m_goMoneyRollImmediatelyBtn.Active = false;
        m_SpinBtnType = SpinBtnState.WaitSpin;
        m_bIsAutoSpin = false;
        m_iEasingFade = 0;
        InitWin();
        _previousPlayerLevel = PlayerData.Instance.LvNum;
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        TimePress();
        FadeWin();
        FadeWinEffect();
        WaitForRollButton();
    }

    private static void Switch(Button button, UGUIBtnEventCtrller controller, bool isOn)
    {
        button.Interactable = isOn;
        controller.ChangeState(isOn ? UGUIBtnEventCtrller.BtnState.PressUp : UGUIBtnEventCtrller.BtnState.Disable, false);
    }

    private void SwitchSpin(bool isOn)
    {
        Switch(m_btnSpin, btnSpinController, isOn);
        HoldSign.Active = isOn && OffersAuto;
    }

    private bool IsSpinRefused()
    {
        if (m_SpinBtnType is SpinBtnState.Stop or SpinBtnState.Disable)
        {
            return true;
        }

        if (!m_goAutoSpinBtnPanel.Active)
        {
            return false;
        }

        // The click that ends the long press leaves the choice open; the next one puts it away.
        if (m_fSpinPressTime == 0)
        {
            AutoSpinPanelDisappear();
        }

        return true;
    }

    private void Spin()
    {
        if (m_bIsAutoSpin)
        {
            bNeedRePressSpin = false;
        }
        else if (bNeedRePressSpin)
        {
            return;
        }

        CloseMaxBetRemind();
        etWait.Cancel();
        OnBtnSpinClickedEvent?.Invoke();
        m_actBtn_Spin?.Invoke();
    }

    private void Show(SpinBtnState state)
    {
        bool canSpin = state <= SpinBtnState.OnlySpinCanShowAuto;
        imgSpin.Enabled = imgSpinGray.Enabled = canSpin || state == SpinBtnState.Disable;
        HoldSign.Active = OffersAuto;
        imgSpin.Hit = state <= SpinBtnState.Stop;
        Switch(m_btnSpin, btnSpinController, canSpin);
        m_goStopBtn.Active = state == SpinBtnState.Stop;
        m_goStopAutoBtn.Active = state == SpinBtnState.AutoSpin;
        if (state != SpinBtnState.WaitSpin)
        {
            DisableMaxBetButton();
            DisableBetAdjustButton();
            return;
        }

        ShowMaxBetButton();
        if (!bGameDisableBet)
        {
            EnableBetAdjustButton();
        }
    }

    private void TimePress()
    {
        if (!m_bSpinPress || m_goAutoSpinBtnPanel.Active)
        {
            return;
        }

        m_fSpinPressTime += World.Delta;
        if (m_fSpinPressTime <= m_iSpinPressTime)
        {
            return;
        }

        m_bSpinPress = false;
        m_goAutoSpinBtnPanel.Active = true;
        OnSpinPressShowEvent?.Invoke();
        m_actBtn_SpinPressShow?.Invoke();
        PlaceCover();
    }
}
