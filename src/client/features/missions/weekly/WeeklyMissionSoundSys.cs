/*
 * Ties NamedSounds to this class's own enum. The members are numbered by their order, so one put
 * in between shifts those after it.
 */
namespace Kavora.Client;

/// <summary>The sounds of the week's games.</summary>
public sealed class WeeklyMissionSoundSys(Node node) : NamedSounds<WeeklyMissionSoundSys.WeeklyMissionAudioSource>(node)
{
    public enum WeeklyMissionAudioSource
    {
        WeeklyMission_BGM_Main,
        WeeklyMission_LSE_SlotSpin,
        WeeklyMission_SE_BoxBonusPick,
        WeeklyMission_SE_RewardUI,
        WeeklyMission_SE_SlotStop,
        WeeklyMission_SE_TriggerSPIN,
        SE_VivedadAzuv_Hooray,
    }
}
