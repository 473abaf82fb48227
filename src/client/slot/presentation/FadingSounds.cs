namespace Kavora.Client;

/// <summary>Sounds of a machine: its cues, and the one fade of music that may run.</summary>
public abstract class FadingSounds(Node node) : Slot_SoundSystemBase(node)
{
    public const float FadeTime = .8f;

    /// <summary>The music whose volume moves.</summary>
    public AudioSourceCtrl? ascFade;

    private MachineCues? _cues;

    public MachineCues Cues => _cues ??= MakeCues();

    public void SetMusicFade(AudioSourceCtrl player, float time, float start, float end)
    {
        player.StopFadeTween();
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

    public void FadeOut(AudioSourceCtrl music, float time = FadeTime) => FadeTo(music, 0, time);

    /// <summary>Takes a music from where it is to a part of its own volume; without a time at once.</summary>
    public void FadeTo(AudioSourceCtrl music, float part, float time = FadeTime)
    {
        if (time > 0)
        {
            SetMusicFade(music, time, music.Source.Volume, part * music.fAudioVolumeOri);
            return;
        }

        music.StopFadeTween();
        efMusicFade.bFinish |= ReferenceEquals(ascFade, music);
        music.Source.Volume = part * music.fAudioVolumeOri;
    }

    /// <summary>One frame of the fades.</summary>
    public override void SoundSystemUpdate()
    {
        base.SoundSystemUpdate();
        if (!efMusicFade.bFinish && ascFade.Exists() && GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            ascFade.Source.Volume = efMusicFade.FloatUpdate();
        }
    }

    protected abstract MachineCues MakeCues();

    private static void PlayOnce(AudioSourceCtrl music)
    {
        if (!music.Source.IsPlaying)
        {
            music.Play();
        }
    }
}
