using Kavora.Host;

namespace Kavora.Client;

/// <summary>Sounds of a machine with the one fade of music that may run.</summary>
public abstract class FadingSounds(Node node) : SoundSystemBase(node)
{
    protected const float FadeTime = .8f;

    public EasingFloat efMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume moves.</summary>
    public AudioSourceCtrl? ascFade;

    public void SetMusicFade(AudioSourceCtrl player, float time, float start, float end)
    {
        ascFade = player;
        efMusicFade.SetInformation(time, start, end, EaseType.Linear);
    }

    /// <summary>Plays a music unless it plays already, at its own volume.</summary>
    public void Keep(AudioSourceCtrl music)
    {
        PlayOnce(music);
        if (efMusicFade.bFinish || !ReferenceEquals(ascFade, music))
        {
            music.ResumeOriVolume();
        }
    }

    /// <summary>Plays a music unless it plays already, and brings it in when it is silent.</summary>
    public void BringIn(AudioSourceCtrl music, float time = FadeTime)
    {
        PlayOnce(music);
        if (music.Source.Volume != music.fAudioVolumeOri)
        {
            FadeIn(music, time);
        }
    }

    public void FadeIn(AudioSourceCtrl music, float time = FadeTime) => SetMusicFade(music, time, 0, music.fAudioVolumeOri);

    /// <summary>Lets a music fade away.</summary>
    public void FadeOut(AudioSourceCtrl music, float time = FadeTime) => SetMusicFade(music, time, music.Source.Volume, 0);

    /// <summary>One frame of the fade.</summary>
    public void SoundSystemUpdate()
    {
        if (!efMusicFade.bFinish && ascFade.Exists())
        {
            ascFade.Source.Volume = efMusicFade.FloatUpdate();
        }
    }

    private static void PlayOnce(AudioSourceCtrl music)
    {
        if (!music.Source.IsPlaying)
        {
            music.Play();
        }
    }
}
