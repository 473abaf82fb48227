/*
 * Plays the album's music and wheel sounds by handing enum values to the base class as plain
 * numbers. Both enums start at 0, so the typed methods keep a track from being played as the sound
 * of the same number.
 */
namespace Kavora.Client;

public sealed class SoundSysStamp : SoundSystemBase
{
    public SoundSysStamp(Node node)
        : base(node)
    {
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        MakeEntries<StampMusic>();
        MakeEntries<StampSound>();
    }

    public enum StampMusic
    {
        Stamp_BGM_Main,
        LuckySpin_BGM_Main,
    }

    public enum StampSound
    {
        LuckySpin_LSE_Reward,
        LuckySpin_LSE_Spin,
    }

    public void PlaySound(StampSound sound) => base.PlaySound((int)sound);

    public void StopSound(StampSound sound) => base.StopSound((int)sound);

    public void PlayMusic(StampMusic music) => base.PlayMusic((int)music);

    public void FadeStop(StampMusic music, bool detach = false) => base.FadeStop((int)music, detach);
}
