/*
 * Drives the lobby's mission icon, a menu button whose base class does the shared work and whose
 * red ball counts rewards to collect. The first frame sets up the panel's key, type and level
 * limit; later checks recount from GameData, and a click is also recorded with the player's level.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The missions' icon in the lobby, with the number of rewards that wait.</summary>
public sealed class DailyMissionButton(Node node) : BaseMenuButton(node)
{
    public override void RedBallCheck()
    {
        base.RedBallCheck();
        var list = GameData.Instance.MissionDataList;
        var week = list?.WeeklyMission;
        // The week's middle and final rewards count like two more missions: two daily ones and the
        // middle one waiting give 3.
        int waiting = (list?.List.Select(static mission => mission.Status) ?? [])
            .Append(week?.StateMid ?? 0)
            .Append(week?.StateFinal ?? 0)
            .Count(static state => state == Ts.EnumMissionStatus.MissionCollect);
        m_RedText!.Text = waiting.ToString(CultureInfo.InvariantCulture);
        m_RedBallObj!.Active = waiting > 0;
    }

    public override void OnBtnClick()
    {
        base.OnBtnClick();
        ActionRecordCenter.SendRecord(
            Ts.EnumClientActionRecordClassType.ClassDaily,
            (uint)Ts.EnumClientActionRecordActionDaily.ActionDailyQuestClick,
            PlayerData.Instance.LvNum.ToString(CultureInfo.InvariantCulture));
    }

    protected override void OnFirstFrame()
    {
        mAddressableKey = DailyMissionManager.GetBundlePath();
        mUiType = UIControl.DAILY_MISSION;
        levelLimit = GameData.Instance.GetFixedMapDataManager().GetMapDataToLong(FIXED_KEY.DAILY_MISSION_LEVEL_LIMIT);
        base.OnFirstFrame();
        // A locked icon stays in sight even without missions; an open one needs them.
        Node.Active = mLock || GameData.Instance.HasMissions;
    }
}
