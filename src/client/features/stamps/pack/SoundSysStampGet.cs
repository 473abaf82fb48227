/*
 * Plays the sounds of opening a pack; PlaySound finds an entry by the enum's number, from 0 for
 * Stamp_LSE_GetStamp to 5 for Common_SE_Hooray.
 */
namespace Kavora.Client;

public sealed class SoundSysStampGet : SoundSystemBase
{
    public SoundSysStampGet(Node node)
        : base(node)
    {
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        MakeEntries<StampSound>();
    }

    public enum StampSound
    {
        Stamp_LSE_GetStamp,
        Stamp_SE_OpenStampPack,
        Stamp_SE_StampGetIn,
        Stamp_SE_StampTurnOver,
        Common_SE_RewardUI,
        Common_SE_Hooray,
    }

    public void PlaySound(StampSound sound) => base.PlaySound((int)sound);
}
