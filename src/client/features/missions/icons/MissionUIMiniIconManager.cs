/*
 * Keeps the top bar's mission icon in step with GameData. OnFirstFrame either shows the lock or
 * calls Initialize, which registers DataInit for mission replies and runs it at once. DataInit
 * leads to Refresh, which picks one face: a running mission, a waiting reward or the day's end
 * with a countdown. A locked icon listens for a new level and passes through UnlockMiniMissionIcon
 * and ShowUnlockHint before it reaches Initialize. The flags for locked, unlocking and complete
 * decide which clicks and updates get through.
 */
using System.Globalization;
using System.Numerics;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>
/// The missions on the top bar of a running machine: how far the present one is, that a reward waits, or how long until new ones come.
/// It opens the panel.
/// </summary>
public sealed partial class MissionUIMiniIconManager : Component
{
    /// <summary>
    /// Used twice in a row: as the wait before the unlock hint and as the time its light shines, 3
    /// seconds in all.
    /// </summary>
    private const float UnlockSeconds = 1.5f;
    /// <summary>
    /// The time of half a flip; closing and opening take .4 seconds together.
    /// </summary>
    private const float FlipSeconds = .2f;
    /// <summary>
    /// The DescType whose Countdown is shown as a number on the face.
    /// </summary>
    private const int SpinsLeft = 3;

    /// <summary>The face of a running mission.</summary>
    public Node m_MissionObject;
    public Label m_TextSpinLeft;

    /// <summary>The face of a mission whose reward waits.</summary>
    public Node m_CompleteObject;

    /// <summary>The bar, which rises with the mission's progress.</summary>
    public Node m_BarObj;

    /// <summary>The light where the bar was.</summary>
    public Node m_BarUpObj;
    public Node m_CompleteShowObj;

    /// <summary>The face when all missions of the day are done.</summary>
    public Node m_AllCompleteObj;
    public EasingScale m_EasingScale;
    public UICountDownController m_DailyTimeText;
    public Node m_Lock;
    public Node m_Unlock;
    public EasingTimer m_EasingTimer;
    public LevelLockHint m_LevelLockHint;
    public Image m_LockImage;
    public Image m_IconImage;
    public Image m_IconDimImage;
    public FunctionlconLevelLock m_FunctionlconLevelLock;

    /// <summary>The bar's height when it is empty and when it is full.</summary>
    public int m_BarStartSeat = -75;
    /// <summary>
    /// The defaults fit the fill and disc built in the constructor; between them lie 90 units.
    /// </summary>
    public int m_BarEndSeat = 15;

    private float _barTotalProgress;
    /// <summary>
    /// Stays false through the first DataInit call, so that filling the bar for the first time
    /// lights nothing.
    /// </summary>
    private bool _isDataInit;
    private bool _isCompleteShow;
    /// <summary>
    /// Set when Refresh finds nothing running or waiting; it then holds off further refreshes until
    /// a mission is active again.
    /// </summary>
    private bool _complete;
    private bool _isLocked;
    private long _levelLimit;
    /// <summary>
    /// True from the new level until the unlock light ends; clicks and further unlocks are ignored
    /// meanwhile.
    /// </summary>
    private bool _isUnlocking;

    public static MissionUIMiniIconManager? Instance { get; set; }

    public void Initialize()
    {
        ShowSecondLine("");
        m_BarObj.Active = true;
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            // Only now do mission replies reach the icon; while it is locked they change nothing
            // here.
            link.m_MissionCallBack = DataInit;
        }

        DataInit();
        _isDataInit = true;
        _isLocked = false;
    }

    /// <summary>Shows the first mission that is running or waits for its reward.</summary>
    public void DataInit()
    {
        Node.Active = GameData.Instance.HasMissions;

        // A new day brings a mission that runs.
        if (_complete && GameData.Instance.list_missions.Any(static mission => mission.Status == Ts.EnumMissionStatus.MissionActive))
        {
            _complete = false;
            m_DailyTimeText.TimerPause();
            m_DailyTimeText.text.Text = "";
        }

        // While the day is complete a reply stops here, so the running countdown is not started
        // anew.
        if (!_complete && GameData.Instance.MissionDataList is not null)
        {
            ReplyGuard.Take(ClientErrorModuleEnum.MissionUIMiniIconManagerError, "", Refresh);
        }
    }

    public void BarUpShowSeat(float y)
    {
        // The place is set even before the first data has been shown; only the light waits for
        // that.
        m_BarUpObj.LocalPosition = new Vector2(0, y);
        if (_isDataInit)
        {
            m_BarUpObj.Active = false;
            m_BarUpObj.Active = true;
        }
    }

    public void HideCompleteShowObj() => m_CompleteShowObj.Active = false;

    public void OnOpenMissionWindowClick()
    {
        // The unlock comes first, because _isLocked is still true until its end and a click would
        // show the level hint.
        if (_isUnlocking)
        {
            return;
        }

        if (_isLocked)
        {
            m_FunctionlconLevelLock.ShowLevelLock(FunctionlconLevelLock.SHOW_MISSION_ID);
            return;
        }

        SoundSystemCommon.Sound(SE_Common_PressButton);
        OnOpenMissionWindowClickWithoutSound();
    }

    public void OnOpenMissionWindowClickWithoutSound()
    {
        ActionRecordCenter.SendRecord(
            Ts.EnumClientActionRecordClassType.ClassDaily,
            (uint)Ts.EnumClientActionRecordActionDaily.ActionDailyQuestClick,
            PlayerData.Instance.LvNum.ToString(CultureInfo.InvariantCulture));
        // The click is recorded even when the panel is already open; only the second opening is
        // left out.
        if (UIControlSystem.Current is { } screens && !screens.IsCallUI(UIControl.DAILY_MISSION))
        {
            screens.CallUI(UIControl.DAILY_MISSION);
        }
    }

    /// <summary>Shows once that missions are open from now on.</summary>
    public void UnlockMiniMissionIcon()
    {
        // _isLocked stays true during the wait, so another level event can come through here; the
        // flag keeps it from starting a second unlock.
        if (!_isUnlocking)
        {
            _isUnlocking = true;
            m_EasingTimer.After(UnlockSeconds, ShowUnlockHint);
        }
    }

    public void ShowUnlockHint()
    {
        ShowLocked(false);
        ShowSecondLine("");
        m_Unlock.Active = true;
        m_LevelLockHint.ShowCustomHint(Wording.Of("mission_unlocked"));
        // Initialize comes last: it clears _isLocked and replaces the empty second line with the
        // mission's state.
        m_EasingTimer.After(UnlockSeconds, () =>
        {
            m_Unlock.Active = false;
            _isUnlocking = false;
            Initialize();
        });
    }

    protected override void OnCreated()
    {
        Instance = this;
        // No face matches null, so all four go dark until the first data.
        ShowFace(null);
        m_BarObj.Active = m_BarUpObj.Active = false;
        // 15 + 75 = 90, the bar's whole way. The sum is right only for a start at or below zero.
        _barTotalProgress = m_BarEndSeat + Math.Abs(m_BarStartSeat);
        _isLocked = true;
        LanguageManager.AddListenerOnLanguageChanged(SayLocked);
        NotificationCenter.AddListener(SlotEventKey.SlotLevelShown, OnLevelShown);
    }

    protected override void OnFirstFrame()
    {
        if (GameTool.fScreenCurrentWidth < GameTool.fScreenCurrentHeight)
        {
            m_LevelLockHint.FlipHorizontal();
        }

        _levelLimit = GameData.Instance.GetFixedMapDataManager().GetMapDataToLong(FIXED_KEY.DAILY_MISSION_LEVEL_LIMIT);
        // Reaching the limit exactly is enough to open the icon.
        if (PlayerData.Instance.LvNum < _levelLimit)
        {
            ShowLocked(true);
            SayLocked();
        }
        else
        {
            Initialize();
        }
    }

    protected override void OnDestroyed()
    {
        LanguageManager.RemoveListenerOnLanguageChanged(SayLocked);
        NotificationCenter.RemoveListener(SlotEventKey.SlotLevelShown, OnLevelShown);
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            // Without this the link would go on calling DataInit on a destroyed icon.
            link.m_MissionCallBack = null;
        }

        if (UIControlSystem.Current is { } screens && screens.IsCallUI(UIControl.DAILY_MISSION))
        {
            screens.CloseUI(UIControl.DAILY_MISSION);
        }
    }

    /// <summary>Where the button is still locked, the new level may open it.</summary>
    private void OnLevelShown(object? level)
    {
        // The notification must carry a boxed long; an int or null would throw at this cast.
        if (_isLocked && (long)level! >= _levelLimit)
        {
            UnlockMiniMissionIcon();
        }
    }

    private void Refresh()
    {
        ShowSecondLine("");
        int remaining = 0;
        // The list's order decides: the first mission that runs or waits is shown and the rest are
        // not looked at. If none does, the remaining time is that of the last one in the list.
        foreach (var mission in GameData.Instance.list_missions)
        {
            switch (mission.Status)
            {
                case Ts.EnumMissionStatus.MissionActive:
                    ShowActive(mission);
                    return;
                case Ts.EnumMissionStatus.MissionCollect:
                    ShowWaiting();
                    return;
                default:
                    remaining = (int)(mission.ExpiresAt - ServerClock.Now);
                    break;
            }
        }

        _complete = true;
        ShowSecondLine(UICountDownController.GetTimerString(remaining));
        m_DailyTimeText.StartCountDown(UICountDownController.TYPE.TIMER, remaining);
        PutBar(m_BarEndSeat);
        ShowFace(m_AllCompleteObj);
    }

    private void ShowActive(Ts.MissionData mission)
    {
        ShowFace(m_MissionObject);
        // Progress gives the bar its height; Countdown, read below, gives only the number on the
        // face.
        var (_, reached, goal) = MissionText.Numbers(mission.Progress);
        m_TextSpinLeft.Text = "";
        if (mission.DescType == SpinsLeft)
        {
            var (_, done, all) = MissionText.Numbers(mission.Countdown);
            // With 5 of 20 done, the face shows 15.
            m_TextSpinLeft.Set(all - done);
            ShowSecondLine(Wording.Of("mission_spins_left"));
        }

        // The light takes the bar's old height, so this must come before the bar moves.
        BarUpShowSeat(m_BarObj.LocalPosition.Y);
        // 30 of 120 gives .25 * 90 - 75 = -52.5; a goal of 0 leaves the bar empty.
        PutBar((goal > 0 ? (float)reached / goal : 0) * _barTotalProgress + m_BarStartSeat);
        _isCompleteShow = false;
    }

    /// <summary>Flips the icon to its other face.</summary>
    private void ShowWaiting()
    {
        _isCompleteShow = false;
        PutBar(m_BarEndSeat);
        // The icon narrows to no width, changes its face while it cannot be seen, and widens
        // again.
        m_EasingScale.From(Vector2.One).To(new(0, 1), FlipSeconds).OnComplete(() =>
        {
            // Once the reward's face is shown, a further completion does not repeat the change.
            if (_isCompleteShow)
            {
                return;
            }

            m_EasingScale.From(new Vector2(0, 1)).To(Vector2.One, FlipSeconds);
            ShowFace(m_CompleteObject);
            // This must follow ShowFace, which has just switched the glow off with the other
            // faces.
            m_CompleteShowObj.Active = true;
            _isCompleteShow = true;
        });
    }

    private void ShowFace(Node? face)
    {
        foreach (var one in (ReadOnlySpan<Node>)[m_MissionObject, m_CompleteObject, m_AllCompleteObj, m_CompleteShowObj])
        {
            one.Active = one.Is(face);
        }
    }

    private void ShowLocked(bool isLocked)
    {
        m_LockImage.Node.Active = m_IconDimImage.Node.Active = m_Lock.Active = isLocked;
        m_IconImage.Node.Active = !isLocked;
    }

    private void SayLocked()
    {
        // A language change also calls this, so the lock is checked lest the words overwrite an
        // open icon's second line.
        if (m_Lock.Active)
        {
            ShowSecondLine(Wording.Of("mission_icon_locked"));
        }
    }

    /// <summary>Shows a second line; the name makes room for it.</summary>
    private void ShowSecondLine(string text)
    {
        m_DailyTimeText.text.Text = text;
        // The name stands at 23 alone and moves up to 14 when there is text below it.
        _name.MoveTo(WordsX, text.Length > 0 ? 14 : 23);
    }

    private void PutBar(float y) => m_BarObj.LocalPosition = new Vector2(0, y);
}
