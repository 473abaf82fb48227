namespace Kavora.Client;

/// <summary>What only scripts use of a machine's sounds: volumes that they move by themselves.</summary>
public partial class Slot_SoundSystemBase
{
    public EasingFloat efMusicFade = new() { bFinish = true };
    public EasingFloat efG034ainMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume they move.</summary>
    public AudioSourceCtrl? mainAudio_ForG034;

    /// <summary>Begins to wait with the music that plays now.</summary>
    public void StartMainMusicFade()
    {
        for (int i = 0; i < listAudioSourceCtrl_Music.Count; i++)
        {
            if (IsPlayingMusic(i))
            {
                StartMainMusicFade(listAudioSourceCtrl_Music[i]);
                return;
            }
        }
    }

    /// <summary>Nothing happens, also later, before there is a music to move.</summary>
    public void SetMusicFadeVolume(float time, float start, float end)
    {
        if (mainAudio_ForG034.Exists())
        {
            efG034ainMusicFade.SetInformation(time, start, end);
        }
    }

    /// <summary>One frame of the fades that they have begun.</summary>
    public virtual void SoundSystemUpdate()
    {
        if (mainAudio_ForG034.Exists() && !efG034ainMusicFade.bFinish)
        {
            mainAudio_ForG034.Source.Volume = efG034ainMusicFade.FloatUpdate();
        }
    }

    protected override void OnFrame() => SoundSystemUpdate();
}
