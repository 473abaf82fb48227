/*
 * Registers the sounds of the auto-collect popup's list and puts them at the highest pause level.
 */
namespace Kavora.Client;

/// <summary>The sounds of a mission's reward.</summary>
public sealed class SoundSys_DailyMission : SoundSystemBase
{
    public SoundSys_DailyMission(Node node)
        : base(node)
    {
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        MakeEntries<DailyMissionAutoCollectPopup.EnumSound>();
    }
}
