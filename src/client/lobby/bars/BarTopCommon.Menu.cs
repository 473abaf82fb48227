/*
 * Runs what hangs from the bar: the menu, the timed level panel and the badges of running
 * boosters. The bar calls HideMenuAndLevelPanel on creation, ListenToBoosters on the first frame
 * and StepMenuAndLevelPanel on frames its act type may run; ForgetBoosters and ForgetBackKey undo
 * the registrations on destruction. The button, the back key and the close check all go through
 * Btn_System, and two flags keep a close from cutting into the opening. The level panel waits on
 * one of two clocks, and both end in FadeLevelPanel.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The menu below its button, what the next level brings, and the badges of running boosters.</summary>
public partial class BarTopCommon
{
    private const string FasterType = "Level_EXP_X2";
    private const string BurstType = "Level_Reward_X2";
    private const float LevelPanelSeconds = 5;
    private const float LevelPanelFade = 2;

    /// <summary>Above a map, and below the popup of a big level-up.</summary>
    private const int OrderOverMap = GameTopBar.PopupOrder - 1;

    [Scene] public Node m_goSystemPanel = null!;
    [Scene] public EasingScale m_esSystemPanel = null!;
    [Scene] public TopBarSystemPanelCloseCheck m_SystemPanelCloseCheck = null!;
    [Scene] public BarTopLevelInfoGroup levelInfoGroup = null!;

    /// <summary>Where covers of the whole screen stand.</summary>
    public Vector2 v2GlobalCameraPos;

    [Scene] public Image m_ExpImg = null!;

    /// <summary>The bar's picture without and with a booster.</summary>
    public Picture? m_NorExp;
    public Picture? m_BufExp;

    [Scene] public Node m_LvEvt = null!;
    [Scene] public UISwitcher m_UISwitcher = null!;
    public Node[] m_MarqueeLvUpFaster = [];
    public Node[] m_MarqueeLvUpBurst = [];

    [Scene] public UICountDown m_CD_Faster = null!;
    [Scene] public UICountDown m_CD_Burst = null!;

    /// <summary>What each booster multiplies, and by how much.</summary>
    [Scene] public Label m_txtFaster = null!;
    [Scene] public Label m_txtBurst = null!;

    /// <summary>
    /// Only a clock: nothing reads its value, just bFinish. It starts finished, so no callback runs
    /// before Btn_UserLevel sets it.
    /// </summary>
    private readonly EasingFloat _efWaitTime = new() { bFinish = true };
    private Action? _actWaitTimeCb;
    /// <summary>
    /// The wait used outside a game; null when none is pending, which Btn_UserLevel relies on.
    /// </summary>
    private StepTask? _levelPanelWait;

    /// <summary>A close was asked for while the menu was still opening.</summary>
    private bool _isCloseReserved;
    /// <summary>
    /// True from the end of the opening until a close begins or the menu is hidden.
    /// </summary>
    private bool _canCloseSystem;

    /// <summary>The menu or the level panel hangs from the bar.</summary>
    public bool IsUnfolded => m_goSystemPanel.Active || levelInfoGroup.m_rtLevelDisappearBtn.Active;

    public void BtnPressSound()
    {
        if (mSoundCommon is { Destroyed: false } sounds)
        {
            sounds.PlayCommonButtonPress();
        }
    }

    public void Btn_System()
    {
        BtnPressSound();
        // A press during the opening is only noted, and StepMenuAndLevelPanel repeats it once
        // SettleMenu allows closing. One noted during the closing is dropped, as HideMenu clears
        // the flag.
        if (m_esSystemPanel.Enabled && !_canCloseSystem)
        {
            _isCloseReserved = true;
            return;
        }

        if (m_goSystemPanel.Active)
        {
            CloseMenu();
        }
        else
        {
            OpenMenu();
        }
    }

    public void Btn_Setting()
    {
        // The menu goes at once, without its closing easing, so the steps of CloseMenu are done
        // here and in HideMenu before the settings open.
        m_esSystemPanel.Cancel();
        m_goSystemPanel.Scale = Vector2.Zero;
        HideMenu();
        BtnPressSound();
        mUiSystem?.CallUI(UIControl.SETTING_PANEL);
    }

    public void Btn_RateUs()
    {
        BtnPressSound();
        mUiSystem?.CallUI(UIControl.SUGGESTION_AND_RATE, new Dictionary<string, object?> { ["iShowPanel"] = "1" }, null);
    }

    public void Btn_Sound()
    {
        BtnPressSound();
        SoundSystemBase.ChangeGlobalMute();
    }

    /// <summary>Shows for some seconds what the next level brings. In a game the seconds stand still with it.</summary>
    public void Btn_UserLevel()
    {
        BtnPressSound();
        levelInfoGroup.SetLevelInfo();
        // A fade left from an earlier press would go on lowering the alpha and then close the
        // panel just opened.
        levelInfoGroup.ecgaLevelInfo.Cancel();
        levelInfoGroup.m_canvasGroupLevelInfo.Alpha = 1;
        levelInfoGroup.m_rtLevelDisappearBtn.WorldPosition = v2GlobalCameraPos;
        levelInfoGroup.m_rtLevelDisappearBtn.Active = true;
        if (GameManager.Instance is { } manager && manager.IsGaming())
        {
            // StepMenuAndLevelPanel advances this clock, and OnFrame skips that while the act type
            // may not run. Another press starts the seconds anew.
            _efWaitTime.SetInformation(LevelPanelSeconds, 0, 0);
            _actWaitTimeCb = FadeLevelPanel;
        }
        else
        {
            // A press while a delay is pending keeps that delay, so the panel fades five seconds
            // after the first press, not the last.
            _levelPanelWait ??= Delay(LevelPanelSeconds, FadeLevelPanel);
        }
    }

    public void Btn_LevelInfoDisappear()
    {
        // Reached by a click on the cover and by the end of the fade. Stopping both clocks keeps a
        // late one from fading a panel that is already closed or opened again.
        StopLevelPanelWait();
        levelInfoGroup.ecgaLevelInfo.Cancel();
        levelInfoGroup.m_canvasGroupLevelInfo.Alpha = 0;
        levelInfoGroup.m_rtLevelDisappearBtn.Active = false;
    }

    public Ss.Event? GetEvent(string type) => EventManager.GetInstance().GetActiveEvent(type);

    /// <summary>Shows which boosters run: the first speeds up experience, the second multiplies the reward of a level.</summary>
    public void View_SetExp(Ss.Event? faster, Ss.Event? burst)
    {
        bool any = faster is not null || burst is not null;
        // Where the wanted picture is not set, the present one stays.
        m_ExpImg.Picture = (any ? m_BufExp : m_NorExp) ?? m_ExpImg.Picture;
        m_LvEvt.Active = any;
        // The marquee stops before its list changes, and the old badges go dark before they are
        // dropped, since afterwards nothing here would reach those of an ended booster.
        m_UISwitcher.Stop();
        m_UISwitcher.m_Items.ForEach(static badge => badge.Active = false);
        m_UISwitcher.m_Items.Clear();
        AddBadges(faster, m_MarqueeLvUpFaster, m_CD_Faster, m_txtFaster, "booster_xp");
        AddBadges(burst, m_MarqueeLvUpBurst, m_CD_Burst, m_txtBurst, "booster_reward");
        if (any)
        {
            m_UISwitcher.StartMarquee();
        }
    }

    /// <summary>
    /// Adds nothing for a booster that does not run. With Const01 at 2, the label gets its key with
    /// "2" and the clock counts to the end of the row.
    /// </summary>
    private void AddBadges(Ss.Event? row, Node[] badges, UICountDown clock, Label name, string key)
    {
        if (row is not null)
        {
            m_UISwitcher.m_Items.AddRange(badges);
            clock.SetEndTime(row.End);
            name.Says(key, row.Const01.ToString(CultureInfo.InvariantCulture));
        }
    }

    private void HideMenuAndLevelPanel()
    {
        // The click and the close action are wired here, so this belongs to creation and not to
        // each closing.
        levelInfoGroup.m_btnLevelDisappear.AddClick(Btn_LevelInfoDisappear);
        levelInfoGroup.m_canvasGroupLevelInfo.Alpha = 0;
        levelInfoGroup.m_rtLevelDisappearBtn.Active = false;
        m_goSystemPanel.Scale = Vector2.Zero;
        m_goSystemPanel.Active = false;
        m_esSystemPanel.Cancel();
        m_SystemPanelCloseCheck.m_actClose = Btn_System;
    }

    private void ListenToBoosters()
    {
        // Boosters that run already are shown first; the notifications serve for later changes.
        ShowBoosters();
        NotificationCenter.AddListener("EVENT_ACTIVE", OnEventActive);
        NotificationCenter.AddListener("EVENT_CLOSED", OnEventClosed);
    }

    private void ForgetBoosters()
    {
        NotificationCenter.RemoveListener("EVENT_ACTIVE", OnEventActive);
        NotificationCenter.RemoveListener("EVENT_CLOSED", OnEventClosed);
    }

    private void OnEventActive(object? payload)
    {
        // The payload only tells whether a booster is concerned. Both are then read again, because
        // View_SetExp rebuilds the whole list of badges.
        if (payload is Ss.Event { Type: FasterType or BurstType })
        {
            ShowBoosters();
        }
    }

    private void OnEventClosed(object? payload) => OnEventActive(payload);

    private void ShowBoosters() => View_SetExp(GetEvent(FasterType), GetEvent(BurstType));

    private void StepMenuAndLevelPanel()
    {
        LiftOverMap();
        if (!_efWaitTime.bFinish)
        {
            _efWaitTime.FloatUpdate();
            // True only in the frame in which the clock runs out, so the callback comes once per
            // wait.
            if (_efWaitTime.bFinish)
            {
                _actWaitTimeCb?.Invoke();
            }
        }

        if (_isCloseReserved && _canCloseSystem)
        {
            Btn_System();
        }
    }

    /// <summary>A map that the player has opened leaves the bar free, and would hide what hangs from it. That of a feature covers both.</summary>
    private void LiftOverMap()
    {
        // Set again on each step, so the order falls back to null once the player is off the map.
        int? order = RunningGame.IsPlayerOnMap ? OrderOverMap : null;
        m_goSystemPanel.Order = levelInfoGroup.m_rtLevelDisappearBtn.Order = levelInfoGroup.m_canvasGroupLevelInfo.Order = order;
    }

    private void OpenMenu()
    {
        // While the menu is open, the back key acts like its button. ForgetBackKey must get the
        // same method to take it off.
        AndroidReturnKeyManager.Instance?.AddEvent(Btn_System);
        m_goSystemPanel.Active = true;
        _isCloseReserved = _canCloseSystem = false;
        // Grows past full size and back in .375 seconds; only then does SettleMenu permit closing.
        m_esSystemPanel.From(0).To(1.1f, .3f).To(1, .075f).OnComplete(SettleMenu);
        ActionRecordCenter.SendRecord(12, 23, World.Scenes.CurrentName);
    }

    /// <summary>One small bounce, after which the menu may close.</summary>
    private void SettleMenu()
    {
        m_SystemPanelCloseCheck.Enabled = true;
        // Set before the bounce, so a close may begin during it.
        _canCloseSystem = true;
        m_esSystemPanel.From(1).To(.95f, .075f).To(1, .15f);
    }

    private void CloseMenu()
    {
        // The back key is given up at the start of the closing, while the node stays active for
        // another .35 seconds until HideMenu.
        ForgetBackKey();
        m_SystemPanelCloseCheck.Enabled = false;
        _isCloseReserved = _canCloseSystem = false;
        m_esSystemPanel.From(Vector2.One).To(new(1, 1.1f), .1f).To(Vector2.One, .1f).To(Vector2.Zero, .15f).OnComplete(HideMenu);
    }

    private void ForgetBackKey() => AndroidReturnKeyManager.Instance?.RemoveEvent(Btn_System);

    /// <summary>
    /// The end state for CloseMenu and Btn_Setting alike. It repeats the resets of CloseMenu
    /// because Btn_Setting comes here without it.
    /// </summary>
    private void HideMenu()
    {
        ForgetBackKey();
        m_SystemPanelCloseCheck.Enabled = false;
        _isCloseReserved = _canCloseSystem = false;
        m_goSystemPanel.Active = false;
    }

    private void FadeLevelPanel()
    {
        // Ends the wait first, so that a press during the fade can start a new one.
        StopLevelPanelWait();
        // Fades from the alpha the panel has now, and Btn_LevelInfoDisappear then switches it off.
        float alpha = levelInfoGroup.m_canvasGroupLevelInfo.Alpha;
        levelInfoGroup.ecgaLevelInfo.SetInformationWithCallback(0, LevelPanelFade, alpha, 0, IsOn, false, Btn_LevelInfoDisappear);
    }

    private void StopLevelPanelWait()
    {
        _levelPanelWait?.Stop();
        // Without the null, the ??= in Btn_UserLevel would keep the spent delay, and the next
        // panel would not fade by itself.
        _levelPanelWait = null;
        _efWaitTime.bFinish = true;
    }
}
