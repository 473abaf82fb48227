namespace Kavora.Client;

/// <summary>What only scripts use of a machine's sounds: volumes that they move by themselves.</summary>
public partial class Slot_SoundSystemBase
{
    public EasingFloat efMusicFade = new() { bFinish = true };
    public EasingFloat efG034ainMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume scripts move.</summary>
    public AudioSourceCtrl? mainAudio_ForG034;

    /// <summary>Lets the music that plays now fade unless somebody spins soon.</summary>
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

    /// <summary>Begins to move the volume of the music. Without one nothing happens, also later.</summary>
    public void SetMusicFadeVolume(float time, float start, float end)
    {
        if (mainAudio_ForG034.Exists())
        {
            efG034ainMusicFade.SetInformation(time, start, end);
        }
    }

    /// <summary>Moves the fades that scripts have begun by one frame.</summary>
    public virtual void SoundSystemUpdate()
    {
        if (mainAudio_ForG034.Exists() && !efG034ainMusicFade.bFinish)
        {
            mainAudio_ForG034.Source.Volume = efG034ainMusicFade.FloatUpdate();
        }
    }

    protected override void OnFrame() => SoundSystemUpdate();
}
