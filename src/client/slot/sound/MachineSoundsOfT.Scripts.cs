namespace Kavora.Client;

/// <summary>What only scripts do with the sounds; they name an entry by its text. Music and sounds have one running fade each.</summary>
public abstract partial class MachineSounds<TMusic, TSound>
{
    /// <summary>The music whose volume scripts move.</summary>
    public AudioSourceCtrl? ascFade;

    private readonly EasingFloat _soundFade = new() { bFinish = true };
    private AudioSourceCtrl? _fadedSound;

    /// <param name="music">Its fade ends as well.</param>
    /// <param name="bReset">It gets its own volume back.</param>
    public void StopAudio(TMusic music, bool bReset) => Stop(Entry(music), bReset);

    /// <inheritdoc cref="StopAudio(TMusic, bool)"/>
    public void StopAudio(TSound sound, bool bReset) => Stop(Entry(sound), bReset);

    /// <param name="music">Its fade ends.</param>
    /// <param name="fVolume">Up to 1; below 0 its own volume.</param>
    public void SetAudio(TMusic music, float fVolume) => SetVolume(Entry(music), fVolume);

    /// <inheritdoc cref="SetAudio(TMusic, float)"/>
    public void SetAudio(TSound sound, float fVolume) => SetVolume(Entry(sound), fVolume);

    public float GetAudioVolume(TMusic music) => Entry(music).Source.Volume;

    public float GetAudioVolume(TSound sound) => Entry(sound).Source.Volume;

    /// <summary>Fades a music, in place of one whose fade runs; that one stays where it has come to.</summary>
    public void FadeAudio(TMusic music, float duration, float startValue, float endValue) =>
        SetMusicFade(Entry(music), Math.Max(0, duration), startValue, endValue);

    /// <summary>Fades a sound, in place of one whose fade runs; that one stays where it has come to.</summary>
    public void FadeAudio(TSound sound, float duration, float startValue, float endValue)
    {
        _fadedSound = Entry(sound);
        _fadedSound.StopFadeTween();
        _soundFade.SetInformation(Math.Max(0, duration), startValue, endValue, EaseType.Linear);
    }

    public void FadeInAudio(TMusic music, float duration) => FadeAudio(music, duration, GetAudioVolume(music), Entry(music).fAudioVolumeOri);

    public void FadeInAudio(TSound sound, float duration) => FadeAudio(sound, duration, GetAudioVolume(sound), Entry(sound).fAudioVolumeOri);

    /// <summary>Fades a music out, which plays on unheard.</summary>
    public void FadeOutAudio(TMusic music, float duration) => FadeAudio(music, duration, GetAudioVolume(music), 0);

    /// <inheritdoc cref="FadeOutAudio(TMusic, float)"/>
    public void FadeOutAudio(TSound sound, float duration) => FadeAudio(sound, duration, GetAudioVolume(sound), 0);

    public void SetMusicFade(AudioSourceCtrl player, float time, float start, float end)
    {
        EndFade(player);
        ascFade = player;
        efMusicFade.SetInformation(time, start, end, EaseType.Linear);
    }

    /// <summary>Moves both fades by one frame.</summary>
    public override void SoundSystemUpdate()
    {
        base.SoundSystemUpdate();
        if (!efMusicFade.bFinish && ascFade.Exists())
        {
            ascFade.Source.Volume = efMusicFade.FloatUpdate();
        }

        if (!_soundFade.bFinish)
        {
            _fadedSound!.Source.Volume = _soundFade.FloatUpdate();
        }
    }

    private void SetVolume(AudioSourceCtrl entry, float volume)
    {
        EndFade(entry);
        entry.Source.Volume = volume < 0 ? entry.fAudioVolumeOri : Math.Min(volume, 1);
    }

    protected override void EndFade(AudioSourceCtrl entry)
    {
        base.EndFade(entry);
        efMusicFade.bFinish |= ReferenceEquals(ascFade, entry);
        _soundFade.bFinish |= ReferenceEquals(_fadedSound, entry);
    }
}
