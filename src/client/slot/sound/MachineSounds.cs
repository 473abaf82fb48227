namespace Kavora.Client;

/// <summary>A machine's tunes and sounds, whatever their names: what plays, fades and makes room.</summary>
public abstract class MachineSounds(Node node) : Slot_SoundSystemBase(node)
{
    public const float FadeTime = .8f;

    private MachineCues? _cues;

    /// <summary>The last tune that was sent back to its own volume, and its way there.</summary>
    private (AudioSourceCtrl Music, Tween Way)? _rise;

    public MachineCues Cues => _cues ??= MakeCues();

    /// <summary>The tune that is heard.</summary>
    public AudioSourceCtrl? Heard => listAudioSourceCtrl_Music.Find(static music => music.bIsUsing && music.Source.Volume > 0);

    /// <summary>The sound of this name, for lists that name one.</summary>
    public AudioSourceCtrl Named(string sound) =>
        listAudioSourceCtrl_Sound.Find(entry => entry.Node.Name == sound) ?? throw new ArgumentException($"the machine has no sound {sound}", nameof(sound));

    /// <summary>Plays a tune unless it plays already, and lets it rise where it is low and does not rise yet. Any other that is heard ends.</summary>
    public void KeepPlaying(AudioSourceCtrl music, float time = mFadeDuration)
    {
        if (!ReferenceEquals(Heard, music))
        {
            Heard?.Stop();
        }

        bool isNew = music.Source is { IsPlaying: false, IsPaused: false };
        if (isNew)
        {
            EndFade(music);
            music.Play();
        }

        if (isNew && !Cues.RisesFromSilence)
        {
            music.ResumeOriVolume();
        }
        else if (music.Source.Volume < music.fAudioVolumeOri && !(_rise is { Way.IsActive: true } rise && ReferenceEquals(rise.Music, music)))
        {
            FadeTo(music, 1, time);
        }
    }

    public void FadeIn(AudioSourceCtrl music, float time = FadeTime)
    {
        FadeTo(music, 0, 0);
        FadeTo(music, 1, time);
    }

    /// <summary>Fades a tune out, which plays on unheard.</summary>
    public void FadeOut(AudioSourceCtrl music, float time = FadeTime) => FadeTo(music, 0, time);

    /// <summary>Takes a music from where it is to a part of its own volume; without a time at once.</summary>
    public void FadeTo(AudioSourceCtrl music, float part, float time = FadeTime)
    {
        EndFade(music);
        float volume = part * music.fAudioVolumeOri;
        if (time > 0)
        {
            var way = music.FadeTo(volume, time).Eased(Ease.Linear);
            _rise = part == 1 ? (music, way) : _rise;
        }
        else
        {
            music.Source.Volume = volume;
        }
    }

    /// <summary>Ends whatever tune plays.</summary>
    public void StopMusic() => listAudioSourceCtrl_Music.ForEach(static music => music.Stop());

    /// <summary>Names the machine's tune and the sounds of its counts, and how its music follows a round.</summary>
    protected abstract MachineCues MakeCues();

    protected virtual void EndFade(AudioSourceCtrl entry) => entry.StopFadeTween();
}
