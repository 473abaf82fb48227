/*
 * Shows one daily mission as locked, running, ready to collect or done, and carries its collecting
 * from the press to the new data. DataInit fills the row and must run before the first frame,
 * which announces the row by its number. A press only sends out the row's place; the answer comes
 * back as a notification that the rows listen for, and the row it names stores the new mission
 * list and the coins and tells the panel to redraw. The panel then calls CollectDataInit on its
 * rows.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Client;

/// <summary>A daily mission's row in the panel.</summary>
public sealed partial class DailyMissionUIItem_New : Component
{
    /// <summary>The row's figure, which the panel tints with its own fade.</summary>
    public SkeletonAnimationCtrl Spine;
    public Node m_StarsObject;
    public Node m_LockObject;
    public Node m_MissionBarObject;
    public Node m_CollectObject;
    public Node m_CompletedObject;
    public Label m_MissionText;
    public Label m_MissionBarText;
    public Button m_CollectButton;
    public Image m_Progress;

    /// <summary>The row's badges, one for each position.</summary>
    public Image[] m_NumList;
    public DailyMissionMissionMedalIcon MissionMedalIcon;

    /// <summary>
    /// Set by the first press and cleared only in DataInit, so a row asks for its reward once, even
    /// after CollectDataInit has redrawn it.
    /// </summary>
    private bool _isCollectClick;

    /// <summary>The number of the mission, from 1.</summary>
    private int _missionNum;

    public void DataInit(int num, Ts.MissionData data)
    {
        // The place counts from 0 here but is kept from 1: the third row shows the badge at index
        // 2 and keeps _missionNum 3.
        for (int i = 0; i < m_NumList.Length; i++)
        {
            m_NumList[i].Node.Active = i == num;
        }

        StatusCheck(data, (int)data.Status);
        _isCollectClick = false;
        _missionNum = num + 1;
    }

    public void CollectDataInit(Ts.MissionData data) => StatusCheck(data, (int)data.Status);

    public void StatusCheck(Ts.MissionData data, int status)
    {
        StatusChange(status);
        switch ((Status)status)
        {
            case Status.MissionLock:
                m_MissionText.Text = Wording.Of("mission_locked");
                break;
            case Status.MissionActive:
                m_MissionText.Text = SetContent(data);
                SetBarNumber(data.Progress);
                break;
            case Status.MissionCollect or Status.MissionComplete:
                m_MissionText.Text = Wording.Of("mission_well_done");
                break;
        }

        m_StarsObject.Active = false;
        ShowReward(data);
    }

    public void StatusChange(int status)
    {
        m_LockObject.Active = status == (int)Status.MissionLock;
        m_MissionBarObject.Active = status == (int)Status.MissionActive;
        m_CollectObject.Active = status == (int)Status.MissionCollect;
        m_CompletedObject.Active = status == (int)Status.MissionComplete;
    }

    public string SetContent(Ts.MissionData data) => MissionText.Describe(data);

    public void SetBarNumber(string num)
    {
        var (label, reached, goal) = MissionText.Numbers(num);
        // A goal of 0 leaves the bar empty instead of dividing by zero, and a number above the
        // goal still fills it just once: 5 of 4 gives 1.
        float part = goal > 0 ? Math.Clamp((float)reached / goal, 0, 1) : 0;
        m_Progress.Fill = part;
        // Without a label the part is shown in percent, cut and not rounded: 2 of 3 gives 66%.
        m_MissionBarText.Text = label.Length == 0
            ? ((int)(part * 100)).ToString(CultureInfo.InvariantCulture) + "%"
            : MissionText.Grouped(reached) + "/" + MissionText.Grouped(goal);
    }

    public void OnClickBtnCollect()
    {
        if (!_isCollectClick)
        {
            _isCollectClick = true;
            SoundSystemCommon.Sound(SE_Common_PressButton);
            NotificationCenter.Notify(DailyMissionEventKey.ON_DAILY_MISSION_MANUAL_COLLECT, _missionNum - 1);
        }
    }

    /// <summary>Takes the answer that belongs to this row.</summary>
    public void OnClickBtnCollectWithoutSound(object? rewardInfoObject)
    {
        var info = (DailyMissionRewardInfo)rewardInfoObject!;
        // The answer counts from 0, so mission 0 belongs to the row with _missionNum 1.
        if (info.MissionNum + 1 != _missionNum)
        {
            return;
        }

        // The row stops listening before it handles the answer, so it takes one at most.
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnClickBtnCollectWithoutSound);
        FetchCollectResponse(info.CollectResponse);
        NotificationCenter.Notify(DailyMissionEventKey.ON_MISSION_ITEM_FETCH_COLLECT_RESPONSE);
    }

    public void FetchCollectResponse(Ts.MissionCollectResponse collectResponse)
    {
        // An answer without missions leaves the stored list as it was, and the panel isn't told to
        // show a reward.
        if (collectResponse.MissionList is not { List.Count: > 0 } missions)
        {
            World.Log.Error("MissionList is Error", this);
            return;
        }

        GameData.Instance.MissionDataList = missions;
        ActionRecordCenter.SendRecord(
            Ts.EnumClientActionRecordClassType.ClassDaily,
            (uint)Ts.EnumClientActionRecordActionDaily.ActionDailyQuestRewardOverLv10,
            _missionNum.ToString(CultureInfo.InvariantCulture),
            "",
            "");
        // Must be set, like the list above, before the last notification: the panel redraws from
        // the list, and its coin flight later reads this amount.
        MissionUIManager.CollectedMoney = ServerNumber.Decimal(collectResponse.RewardCoin);
        if (RunningGame.IsGaming)
        {
            MissionUIMiniIconManager.Instance?.DataInit();
        }

        NotificationCenter.Notify(DailyMissionEventKey.ON_DAILY_MISSION_REWARD_CAN_SHOW);
    }

    protected override void OnFirstFrame()
    {
        NotificationCenter.AddListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnClickBtnCollectWithoutSound);
        NotificationCenter.Notify(DailyMissionEventKey.ON_MISSION_ITEM_CREATED, _missionNum - 1);
        m_CollectButton.AddClick(OnClickBtnCollect);
    }

    protected override void OnDestroyed() =>
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnClickBtnCollectWithoutSound);
}
