/*
 * Shows the week's points and two rewards and opens the games in which they are won.
 * WeeklyItemInit draws the week and puts the bar in place. After a collect, WeeklyItemCollectInit
 * renews the texts and rewards but only sets the bar's new target, which MoveWeeklyBar nears frame
 * by frame once _isBarMove is set. A game chosen inside a machine is kept as a flag on GameManager
 * while the player leaves, and OpenChosenGame opens it in the lobby.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;
using static Kavora.Client.WeeklyMissionSoundSys;
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Client;

/// <summary>The week: its points, its two rewards and the games that they are won in.</summary>
public sealed partial class MissionUIManager
{
    private const int FullBar = 1000;

    public WeeklyMissionUIItem m_WeeklyItem;
    public WeeklyMissionUIItem m_WeeklyFinallItem;

    /// <summary>Moves along x below the window of the bar.</summary>
    public Image m_WeeklyBarProgress;
    public Label m_WeeklyMissionText;
    public Label m_TextWeeklyCountDown;
    public Node m_WeeklyMissionPickSceneObject;
    public WeeklyMissionPickGameManager m_WeeklyMissionPickGameManager;
    public Node m_WeeklyMissionWheelSceneObject;
    public WeeklyMissionWheelGameManager m_WeeklyMissionWheelGameManager;
    public WeeklyMissionSoundSys m_WeeklyMissionSoundSys;

    /// <summary>What the bar moves in a frame.</summary>
    public float m_BarMove = .5f;

    /// <summary>The rewards of the week, the middle one first.</summary>
    private readonly List<WeeklyMissionUIItem> _saveWeeklyItem = [];
    private float _newBarProgress;
    /// <summary>
    /// Set when the reward window closes; until then a new _newBarProgress moves nothing.
    /// </summary>
    private bool _isBarMove;
    private long _weeklyExpireAt;

    /// <summary>Where the gift opens. Not every server tells.</summary>
    private static int? MiddleOfBar =>
        int.TryParse(GameData.Instance.GetFixedMapDataManager().GetMapData(FIXED_KEY.WEEKLY_MISSION_MIDDLE_POINTS)?.Value, CultureInfo.InvariantCulture, out int points)
            && points is > 0 and < FullBar ? points : null;

    /// <summary>A press has left the machine, and the game opens in the lobby.</summary>
    private static bool IsOnItsWay => GameManager.Instance is { IsMissionPick: true } or { IsMissionSlot: true };

    private float BarWidth => m_WeeklyBarProgress.Node.Size.X;

    public void WeeklyItemInit()
    {
        // There must be a week by now; SetMissionData returns before this call when it is null.
        var week = GameData.Instance.weekly_mission!;
        _weeklyExpireAt = week.ExpiresAt;
        ShowPoints(week);
        // With a bar of 560 and 250 points the place is 0.25 * 560 - 560 = -420. Points above 1000
        // would give more than 0 and are held at 0.
        MoveBarTo(BarPlace(week));
        foreach (var (item, state) in (ReadOnlySpan<(WeeklyMissionUIItem, Status)>)[(m_WeeklyItem, week.StateMid), (m_WeeklyFinallItem, week.StateFinal)])
        {
            ShowReward(item, state, week);
            _saveWeeklyItem.Add(item);
        }
    }

    public void WeeklyItemCollectInit()
    {
        if (GameData.Instance.weekly_mission is not { } week)
        {
            return;
        }

        ShowPoints(week);
        for (int i = 0; i < _saveWeeklyItem.Count; i++)
        {
            // The last item is the final reward, by the order in which WeeklyItemInit added them.
            ShowReward(_saveWeeklyItem[i], i == _saveWeeklyItem.Count - 1 ? week.StateFinal : week.StateMid, week);
        }

        _newBarProgress = BarPlace(week);
    }

    public void OnPickGame()
    {
        if (IsOnItsWay)
        {
            return;
        }

        SoundSystemCommon.Sound(SE_Common_PressButton);
        if (RunningGame.IsGaming)
        {
            // The flag stays on GameManager until OpenChosenGame reads it, and through IsOnItsWay
            // it blocks both games in the meantime.
            GameManager.Instance!.IsMissionPick = true;
            RunningGame.Leave();
            return;
        }

        // DataInit runs only for the press that opened the game, so a second press can't start it
        // over.
        if (Open(m_WeeklyMissionPickSceneObject))
        {
            m_WeeklyMissionPickGameManager.DataInit();
        }
    }

    public void OnWheelGame()
    {
        if (IsOnItsWay)
        {
            return;
        }

        if (RunningGame.IsGaming)
        {
            GameManager.Instance!.IsMissionSlot = true;
            RunningGame.Leave();
            return;
        }

        if (Open(m_WeeklyMissionWheelSceneObject))
        {
            m_WeeklyMissionWheelGameManager.DataInit();
        }
    }

    public void SoundHoorayPlay() => Play(WeeklyMissionAudioSource.SE_VivedadAzuv_Hooray);

    public void SoundBoxPickPlay() => Play(WeeklyMissionAudioSource.WeeklyMission_SE_BoxBonusPick);

    public void SoundTriggerSPINPlay() => Play(WeeklyMissionAudioSource.WeeklyMission_SE_TriggerSPIN);

    public void SoundSlotSpinPlay() => Play(WeeklyMissionAudioSource.WeeklyMission_LSE_SlotSpin);

    public void SoundSlotStopPlay() => Play(WeeklyMissionAudioSource.WeeklyMission_SE_SlotStop);

    public void SoundRewardUIPlay() => Play(WeeklyMissionAudioSource.WeeklyMission_SE_RewardUI);

    /// <summary>A game that was chosen in a machine opens now that the lobby is there.</summary>
    private void OpenChosenGame()
    {
        if (GameManager.Instance is not { } manager)
        {
            return;
        }

        if (manager.IsMissionPick)
        {
            // Cleared before the call, as OnPickGame returns at once while the flag is set.
            manager.IsMissionPick = false;
            OnPickGame();
        }

        if (manager.IsMissionSlot)
        {
            manager.IsMissionSlot = false;
            OnWheelGame();
        }
    }

    /// <summary>Opens a game of the week; false for a second press, while it opens already.</summary>
    private bool Open(Node game)
    {
        if (game.Active)
        {
            return false;
        }

        // The lobby's music comes back in WaitClose, when the whole panel closes.
        LobbyMusic.Silence();
        Play(WeeklyMissionAudioSource.WeeklyMission_BGM_Main);
        game.Active = true;
        return true;
    }

    private void Play(WeeklyMissionAudioSource sound) => m_WeeklyMissionSoundSys.PLay(sound);

    private void ShowPoints(Ts.WeeklyMission week) => m_WeeklyMissionText.Text = week.Point < FullBar
        ? string.Create(CultureInfo.InvariantCulture, $"{week.Point}/{FullBar}")
        : Wording.Of("mission_collected");

    private void ShowReward(WeeklyMissionUIItem item, Status state, Ts.WeeklyMission week)
    {
        item.DataInit((int)state, week.Id);
        if (state == Status.MissionCollect)
        {
            // Writes over the text of ShowPoints, which therefore has to run first. One waiting
            // reward is enough for it.
            m_WeeklyMissionText.Text = Wording.Of("mission_collect");
        }
    }

    /// <summary>0 where the bar is full, and minus its width where it is empty.</summary>
    private float BarPlace(Ts.WeeklyMission week) => Math.Min(0, (float)week.Point / FullBar * BarWidth - BarWidth);

    private void MoveBarTo(float x) => m_WeeklyBarProgress.Node.LocalPosition = new(x, 0);

    private void MoveWeeklyBar()
    {
        if (!_isBarMove)
        {
            return;
        }

        float x = m_WeeklyBarProgress.Node.LocalPosition.X;
        // The bar glides only upwards; at or past its target it is set right on it and stops. From
        // -420 to -392, which is 50 points on a bar of 560, takes about 56 frames at 0.5 a frame.
        _isBarMove = x < _newBarProgress;
        MoveBarTo(_isBarMove ? Math.Min(0, x + m_BarMove) : _newBarProgress);
    }
}
