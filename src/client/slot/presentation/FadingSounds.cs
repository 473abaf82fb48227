using Kavora.Host;

namespace Kavora.Client;

/// <summary>Sounds of a machine with the one fade of music that may run.</summary>
public abstract class FadingSounds(Node node) : SoundSystemBase(node)
{
    protected const float FadeTime = .8f;

    public EasingFloat efMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume moves.</summary>
    public AudioSourceCtrl? ascFade;

    private StepTask? _idle;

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

    /// <summary>Lowers a music under a count on the bar, or lets it rise from where it is.</summary>
    public void Duck(AudioSourceCtrl music, bool isLow) => SetMusicFade(music, FadeTime, music.Source.Volume, music.fAudioVolumeOri * (isLow ? .3f : 1));

    /// <summary>A round is paid out: the music plays, and fades away when the player does nothing for a while.</summary>
    public void StartMainMusicFade(AudioSourceCtrl music)
    {
        StopMainMusicFade();
        PlayOnce(music);
        Duck(music, false);
        _idle = Delay(Slot_SoundSystemBase.WAIT_FADE_TIME, () => FadeOut(music, Slot_SoundSystemBase.mFadeDuration));
    }

    /// <summary>The player goes on; the spin brings the music back.</summary>
    public void StopMainMusicFade()
    {
        _idle?.Stop();
        efMusicFade.bFinish = true;
    }

    /// <summary>Takes a music to a part of its own volume.</summary>
    public void FadeTo(AudioSourceCtrl music, float part, float time = FadeTime) => SetMusicFade(music, time, music.Source.Volume, part * music.fAudioVolumeOri);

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
