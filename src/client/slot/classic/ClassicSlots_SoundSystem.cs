/*
 * Plays the small machine's music and effects from a single list, addressed by the Sound enum.
 */
namespace Kavora.Client;

public class ClassicSlots_SoundSystem : SoundSystemBase
{
    /// <summary>
    /// Each value is used as an index into the joined list, where music comes first, so a new music
    /// entry belongs before the effects.
    /// </summary>
    public enum Sound
    {
        BGM_Main = 0,
        LSE_Result = 1,
        LSE_WinningsHigh = 2,
        LSE_WinningsLow = 3,
        SE_Intro = 4,
        SlotCommon_SE_PressButton = 5,
        SlotCommon_SE_ReelStop = 6,
    }

    public EasingFloat efMusicFade = new();
    public AudioSourceCtrl? ascFade;

    public ClassicSlots_SoundSystem(Node node)
        : base(node)
    {
        MakeEntries<Sound>();

        // The music stands among the sounds here, so that the names count for all of them.
        listAudioSourceCtrl_Sound.InsertRange(0, listAudioSourceCtrl_Music);
        // Emptied after the copy, so that no entry stands in both lists.
        listAudioSourceCtrl_Music.Clear();
    }

    public void Play(Sound sound) => PlaySound((int)sound);

    public void Stop(Sound sound) => StopSound((int)sound);

    protected override void OnCreated()
    {
        base.OnCreated();
        // No fade is under way at the start.
        efMusicFade.bFinish = true;
    }
}
