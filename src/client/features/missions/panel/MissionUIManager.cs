/*
 * Runs the panel from the arrival of the data to its closing. SetMissionData builds the rows, then
 * the week, and opens a game that was chosen in a machine. OnCreated registers for the
 * notifications that drive the collecting, and OnFrame keeps the clocks, figures, the week's bar
 * and the arrows up to date. Closing goes through OnCloseButtonPress, which starts WaitClose once:
 * the games are settled, the panel fades, the pause ends or the music returns, and what waits
 * behind the panel is opened.
 */
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>
/// The panel of the day's missions and of the week's points. It shows what the server holds; the collecting itself is done by the flow of
/// daily missions and by the two games of the week.
/// </summary>
public sealed partial class MissionUIManager : LobbyPanel
{
    private const string CloseTrigger = "Close";
    private const float CloseSeconds = .53f;

    public Node m_Table;
    public Template<DailyMissionUIItem_New> m_DailyItem;
    public Label m_TextDailyCountDown;

    /// <summary>Figures that follow the panel's fade.</summary>
    public List<SkeletonAnimationCtrl> spineList = [];
    public Animator popupAnimator;
    public Node mainCanvasGroup;
    public Button btnClose;
    public TriggerTimerController triggerTimerController;
    public float autoCollectAutoCloseWaitSeconds = 3;
    public Button m_ScrollBarLeftButton;
    public Button m_ScrollBarRightButton;

    /// <summary>Pages count as reached within so many pixels.</summary>
    public int m_BarRange = 10;

    private readonly List<DailyMissionUIItem_New> _saveDailyItem = [];
    /// <summary>
    /// Taken only while a machine runs. Both WaitClose and OnDestroyed release it, so a panel
    /// destroyed before it has closed gives it up too.
    /// </summary>
    private readonly PauseHold _hold = new();
    private long _dailyExpireAt;
    private Action? _onCloseAction;
    private int _delayNum;
    private bool _isGetBarMax;
    /// <summary>
    /// The table's X on the first page, as measured by FollowPages; its negative is the second
    /// page.
    /// </summary>
    private int _size;
    private long _shownSecond = -1;

    /// <summary>Coins of the last mission collected.</summary>
    public static decimal CollectedMoney { get; set; }

    public bool IsClosing { get; private set; }

    /// <summary>Nothing is being collected or played on the panel.</summary>
    public bool IsAtRest => !IsClosing && CanClick && btnClose.Interactable && !Track.Node.Active
        && !m_WeeklyMissionPickSceneObject.Active && !m_WeeklyMissionWheelSceneObject.Active && !m_DailyCollectWindowObject.Active;

    public char[] DailyRemainingTimeString => Remaining(_dailyExpireAt).ToCharArray();

    public char[] WeeklyRemainingTimeString =>
        (Remaining(_weeklyExpireAt) + (GameTool.fScreenCurrentWidth > GameTool.fScreenCurrentHeight ? Wording.Of("mission_left") : "")).ToCharArray();

    public void SetMissionData(IReadOnlyList<Ts.MissionData>? datas, Action? action)
    {
        if (datas is not { Count: > 0 })
        {
            World.Log.Info(datas is null ? "SetMissionData is null" : "SetMissionData is count 0");
            // Without missions the week is hidden too, and the close action and the medals are not
            // set up.
            _week.Active = false;
            return;
        }

        // Must come before the first row, since Place needs the number of rows on a page.
        PlaceTable(datas.Count);
        for (int seat = 0; seat < datas.Count; seat++)
        {
            DailyItemInit(seat, datas[seat]);
        }

        _onCloseAction = action;
        _dailyExpireAt = datas[0].ExpiresAt;
        if (GameData.Instance.weekly_mission is null)
        {
            World.Log.Info("weekly_mission is null");
            _week.Active = false;
            return;
        }

        WeeklyItemInit();
        // The bar stays where WeeklyItemInit put it, as MoveWeeklyBar does nothing while
        // _isBarMove is false. WeeklyItemCollectInit sets the target for a later move.
        _newBarProgress = 0;
        _isBarMove = false;
        m_WeeklyMissionPickSceneObject.Active = m_DailyCollectWindowObject.Active = m_WeeklyMissionWheelSceneObject.Active = false;
        // Has to follow the line that hides the games, or the game just opened would be hidden
        // again.
        OpenChosenGame();
        if (RunningGame.IsGaming)
        {
            _hold.Take("MissionUIManager, SetMissionData()");
        }

        SetDailyMissionMissionMedalCanPlay(MissionMedals.CanPlay);
        string[] points = GameData.Instance.GetFixedMapDataManager().GetMapDataToStringArray(FIXED_KEY.DAILY_MISSION_DIFFICULTY_TO_MISSION_MEDAL_POINT) ?? [];
        // The shorter of the two lengths counts: rows without an entry get no points set, and
        // spare entries are passed over.
        for (int i = 0; i < Math.Min(datas.Count, points.Length); i++)
        {
            SetDailyMissionMissionMedalPoint(i, points[i]);
        }
    }

    public void DailyItemInit(int seat, Ts.MissionData data)
    {
        var item = m_DailyItem.Build(m_Table);
        Place(item.Node, seat);
        // The row is filled before it is attached, since its first frame sends out the number that
        // DataInit sets.
        item.DataInit(seat, data);
        item.Node.Attach();
        _saveDailyItem.Add(item);
        _isGetBarMax = true;
        spineList.Add(item.Spine);
    }

    /// <summary>
    /// Moves the table to the left and so brings the second page to the middle; OnBarMoveLight goes
    /// back to the first.
    /// </summary>
    public void OnBarMoveRight() => m_Table.LocalPosition = m_Table.LocalPosition with { X = -_size };

    public void OnBarMoveLight() => m_Table.LocalPosition = m_Table.LocalPosition with { X = _size };

    public override void Btn_Close()
    {
        // These checks hold for this way of closing only; the close button and the timer call
        // OnCloseButtonPress directly.
        if (CanClick && btnClose.Interactable)
        {
            OnCloseButtonPress();
        }
    }

    public void OnCloseButtonPress()
    {
        // The button and the timer can both arrive here, and WaitClose must not run twice.
        if (!IsClosing)
        {
            IsClosing = true;
            DisableButtons();
            triggerTimerController.AbortTimer();
            Run(WaitClose());
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Each of the three handlers takes itself off at its first call; OnDestroyed covers those
        // that were never called.
        NotificationCenter.AddListener(DailyMissionEventKey.ON_DAILY_MISSION_REWARD_CAN_SHOW, OnMissionCollected);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_MISSION_MEDAL_COLLECET, MissionMedalCollect);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CLOSED, OnAutoCollectOverSetAutoClose);
    }

    protected override void OnFrame()
    {
        // The texts are built anew only when the clock has moved on, not in each frame.
        if (ServerClock.Now != _shownSecond)
        {
            _shownSecond = ServerClock.Now;
            m_TextDailyCountDown.Set(DailyRemainingTimeString);
            m_TextWeeklyCountDown.Set(WeeklyRemainingTimeString);
        }

        foreach (var spine in spineList)
        {
            if (spine.Color.A != mainCanvasGroup.Alpha)
            {
                spine.Color = spine.Color with { A = mainCanvasGroup.Alpha };
            }
        }

        MoveWeeklyBar();
        FollowPages();
    }

    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_REWARD_CAN_SHOW, OnMissionCollected);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_MISSION_MEDAL_COLLECET, MissionMedalCollect);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CLOSED, OnAutoCollectOverSetAutoClose);
        _hold.Release();
        base.OnDestroyed();
    }

    private static string Remaining(long expiry)
    {
        // An expiry in the past counts as 0. With 90000 seconds left, Days is 1 and the wording
        // with days is chosen.
        long left = Math.Max(0, expiry - ServerClock.Now);
        int days = TimeSpan.FromSeconds(left).Days;
        return days > 0 ? Wording.Of("mission_days", FormattableString.Invariant($"{days}"), ClockText.WithinDay(left)) : ClockText.WithinDay(left);
    }

    /// <summary>The table's place is known some frames after the last row came. Its pages lie to the left and to the right of the middle.</summary>
    private void FollowPages()
    {
        // The count runs only while a measurement is asked for: _delayNum is 0 in the first such
        // frame and 5 in the sixth, where the place is read.
        if (_isGetBarMax && _delayNum++ == 5)
        {
            _delayNum = 0;
            _size = (int)m_Table.LocalPosition.X;
            _isGetBarMax = false;
        }

        int at = (int)m_Table.LocalPosition.X;
        // With _size 490 and m_BarRange 10 the right arrow shows from 480 up, on the first page,
        // and the left one from -480 down, on the second.
        m_ScrollBarRightButton.Node.Active = _hasPages && at >= _size - m_BarRange;
        m_ScrollBarLeftButton.Node.Active = _hasPages && at <= m_BarRange - _size;
    }

    private IEnumerator<Wait> WaitClose()
    {
        btnClose.Interactable = false;
        SettleGames();
        SoundSystemCommon.Sound(SE_Common_BackButton);
        popupAnimator.Enabled = true;
        popupAnimator.SetTrigger(CloseTrigger);
        FadeGames();
        // The pause or the silence ends only after the fade is over.
        yield return CloseSeconds;
        if (RunningGame.IsGaming)
        {
            _hold.Release();
        }
        else
        {
            LobbyMusic.Resume();
        }

        if (LobbyEventManager.Instance is { } lobby && lobby.CheckJpBallCD())
        {
            Run(lobby.WaitInit());
        }

        if (!RunningGame.IsGaming && BarBottomLobby.Instance is { } bar && bar.GetButtonObject(0).Get<DailyMissionButton>() is { } button)
        {
            button.RedBallCheck();
        }

        // An answer may have come while the panel faded.
        SettleGames();
        OpenWhatWaits();
        // The action runs only if this screen still counts as open, and before CloseUI takes it
        // away.
        if (mUiSystem is { } screens && screens.IsCallUI(UIControl.DAILY_MISSION))
        {
            _onCloseAction?.Invoke();
            screens.CloseUI(UIControl.DAILY_MISSION);
        }

        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassDaily, 99);
        NotificationCenter.Notify(DailyMissionEventKey.ON_DAILY_MISSION_PANEL_CLOSED);
    }

    private void SettleGames()
    {
        m_WeeklyMissionPickGameManager.Settle();
        m_WeeklyMissionWheelGameManager.Settle();
    }

    /// <summary>A game won on the wheel comes first.</summary>
    private void OpenWhatWaits()
    {
        if (GameManager.Instance is not { } manager)
        {
            return;
        }

        // One branch at most is taken, so the stamps are looked at only when neither game waits.
        if (manager.IsFreeJackBallGame)
        {
            mUiSystem?.CallUI(UIControl.JACKPOT_BALL_LOADING);
        }
        else if (manager.IsTrinomenGame)
        {
            mUiSystem?.CallUI(UIControl.TRINOMEN);
        }
        else if (manager.GetStampSystem() is { Destroyed: false } stamps)
        {
            stamps.CheckPendingStampPack();
        }
    }
}
