/*
 * Redraws the panel after a collect and plays what follows: the reward window with its coins, or
 * the flying medals. A row's ON_DAILY_MISSION_REWARD_CAN_SHOW leads to OnMissionCollected and
 * InitUI, which draw the rows and the week again from GameData. The button of the reward window
 * starts the coins and a timer, whose end closes the window and sets the week's bar moving. Medals
 * go through WaitMissionMedalCollect, which sends the notification that
 * OnAutoCollectOverSetAutoClose answers with the timer that closes the panel.
 */
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>What the panel does when a mission has been collected.</summary>
public sealed partial class MissionUIManager
{
    private const int CoinOrder = 3010;

    public Node m_DailyCollectWindowObject;
    public Animator m_DailyCollectWindowAnimator;

    /// <summary>The button of the reward window; coins start there.</summary>
    public Button m_OnDailyRewardCollectClick;
    public Node m_DailyRewardTable;
    public Template<DailyRewardManager> m_DailyRewardManager;
    public EasingTimer m_EasingTimer;

    /// <summary>The rows of the reward window.</summary>
    private readonly List<DailyRewardManager> _saveDailyReward = [];
    /// <summary>
    /// Holds from the press until the window is gone, so that one window starts one flight of
    /// coins.
    /// </summary>
    private bool _isDailyRewardCollect;

    public void OnMissionCollected()
    {
        // The panel answers this notification once; a later redraw comes from WaitCollect.
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_REWARD_CAN_SHOW, OnMissionCollected);
        InitUI();
    }

    public void InitUI()
    {
        DailyItemCollectInit();
        WeeklyItemCollectInit();
        NetworkManager.Ins?.m_MissionCallBack?.Invoke();
    }

    public void DailyItemCollectInit()
    {
        var missions = GameData.Instance.MissionDataList?.List;
        if (missions is not { Count: > 0 })
        {
            World.Log.Info(missions is null ? "SetMissionData is null" : "SetMissionData is count 0");
        }
        else if (missions.Count != _saveDailyItem.Count)
        {
            World.Log.Info("DailyMissionUI Count is Error");
        }
        else
        {
            // Rows and missions are matched by place alone, so a list of another length is not
            // drawn at all.
            for (int i = 0; i < missions.Count; i++)
            {
                _saveDailyItem[i].CollectDataInit(missions[i]);
            }
        }
    }

    public void OnDailyRewardCollectClick()
    {
        if (_isDailyRewardCollect)
        {
            return;
        }

        _isDailyRewardCollect = true;
        SoundSystemCommon.Sound(SE_Common_PressButton);
        if (GameManager.Instance?.GetCoinCollectSystem() is { Destroyed: false } coins)
        {
            coins.SetSorting(CoinOrder);
            coins.ShowCoin(m_OnDailyRewardCollectClick.Node.WorldPosition, CollectedMoney, fMaxHeight: .5f);
        }

        Run(WaitCollect());
    }

    /// <summary>A mission's medals fly, then the panel closes by itself.</summary>
    public void MissionMedalCollect()
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_MISSION_MEDAL_COLLECET, MissionMedalCollect);
        Run(WaitMissionMedalCollect());
    }

    public void OnAutoCollectOverSetAutoClose(object? payload)
    {
        // Taken off before the payload is looked at, so a first notice that doesn't fit also ends
        // the listening.
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CLOSED, OnAutoCollectOverSetAutoClose);

        // Who has gone on to the medal track meanwhile is left there.
        if (payload is DailyMissionAutoCollectInfo { IsOpenByAutoCollect: true } info && !Track.Node.Active)
        {
            // A reward pressed by hand closes the panel with no wait, any other after
            // autoCollectAutoCloseWaitSeconds.
            triggerTimerController.SetTimer(info.IsManualPressRewardCollect ? 0 : autoCollectAutoCloseWaitSeconds);
            triggerTimerController.StartTriggerTimer();
        }
    }

    public void SetDailyMissionMissionMedalCanPlay(bool rCanPlay)
    {
        Medals.Node.Active = rCanPlay;
        _saveDailyItem.ForEach(item => item.MissionMedalIcon.SetMissionMedalCanPlay(rCanPlay));
    }

    public void SetDailyMissionMissionMedalX2(bool rIsX2) => _saveDailyItem.ForEach(item => item.MissionMedalIcon.SetMissionMedalX2(rIsX2));

    public void SetDailyMissionMissionMedalPoint(int rIndex, string rStrPoint) =>
        GetDailyMissionMissionMedal(rIndex)?.MissionMedalIcon.SetMissionMedalSetPointByString(rStrPoint);

    /// <summary>
    /// Gives null for a place outside the rows, such as the -1 that WaitMissionMedalCollect passes
    /// when there is no collect system.
    /// </summary>
    public DailyMissionUIItem_New? GetDailyMissionMissionMedal(int rIndex) => _saveDailyItem.ElementAtOrDefault(rIndex);

    private IEnumerator<Wait> WaitCollect()
    {
        // The timer's callback closes the window; this routine only waits for the timer to finish
        // and then redraws.
        m_EasingTimer.After(2, DailyRewardWindowClose);
        yield return Wait.Until(() => m_EasingTimer.bIsFinish);
        InitUI();
    }

    private void DailyRewardWindowClose()
    {
        // The bar sets off only if its target, set by WeeklyItemCollectInit, differs from its
        // place. The |= keeps a move that is under way.
        _isBarMove |= _newBarProgress != m_WeeklyBarProgress.Node.LocalPosition.X;
        m_EasingTimer.actFinishCB = null;
        Run(WaitCollectWindowClose());
    }

    private IEnumerator<Wait> WaitCollectWindowClose()
    {
        m_DailyCollectWindowAnimator.SetTrigger(CloseTrigger);
        yield return CloseSeconds;
        // The rows go only after the time of the closing animation, or they would vanish from a
        // window still in sight.
        _saveDailyReward.ForEach(static row => row.Node.Destroy());
        _saveDailyReward.Clear();
        m_DailyCollectWindowObject.Active = false;
        _isDailyRewardCollect = false;
    }

    private IEnumerator<Wait> WaitMissionMedalCollect()
    {
        int collected = DailyMissionAutoCollectSystem.Instance?.GetCollectingMissionNum() ?? -1;
        if (MissionMedals.CanPlay && GetDailyMissionMissionMedal(collected)?.MissionMedalIcon is { } medal)
        {
            MissionMedals.Collect(medal.obj_MissionMedal.WorldPosition, medal.txt_MissionMedal?.Text ?? "", medal.img_MissionMedal is { Enabled: true });
            yield return Wait.Until(static () => MissionMedals.HasCollected);
            yield return 2;
        }

        // Sent also when no medal flew, so that closing is asked for in either case. The second
        // flag makes the wait 0.
        NotificationCenter.Notify(
            DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CLOSED, new DailyMissionAutoCollectInfo { IsOpenByAutoCollect = true, IsManualPressRewardCollect = true });
    }
}
