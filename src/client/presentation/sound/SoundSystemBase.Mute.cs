namespace Kavora.Client;

/// <summary>What the player has muted, and screens that have the stage for themselves.</summary>
public partial class SoundSystemBase
{
    public static bool bGlobalMute;
    public static bool bGlobalMusicMute;
    public static bool bGlobalSoundMute;

    /// <summary>All living sound systems, in the order of their creation.</summary>
    public static readonly List<SoundSystemBase> mAudioAll = [];

    protected const float mFadeDuration = 0.5f;

    /// <summary>How many screens keep this system silent now.</summary>
    private int _silencers;

    public static event Action? actGlobalMuteCB;

    public static event Action? OnMusicMuteCB;

    public static event Action? OnSoundMuteCB;

    public static void SetGlobalMute(bool mute)
    {
        bGlobalMute = mute;
        SetGlobalMusicMute(mute);
        SetGlobalSoundMute(mute);
    }

    public static void ChangeGlobalMute()
    {
        SetGlobalMute(!bGlobalMute);
        actGlobalMuteCB?.Invoke();
    }

    public static void SetGlobalMusicMute(bool mute)
    {
        bGlobalMusicMute = mute;
        LocalStorage.SetInt("MUSIC_IS_MUTE", mute ? 1 : 0);
        foreach (var system in mAudioAll.ToArray())
        {
            system.listAudioSourceCtrl_Music.ForEach(entry => system.SetMute(entry, mute));
            system.OnMusicMute(mute);
        }

        OnMusicMuteCB?.Invoke();
    }

    public static void SetGlobalSoundMute(bool mute)
    {
        bGlobalSoundMute = mute;
        LocalStorage.SetInt("SOUND_IS_MUTE", mute ? 1 : 0);
        foreach (var system in mAudioAll.ToArray())
        {
            system.SetSoundMute();
            system.OnSoundMute(mute);
        }

        OnSoundMuteCB?.Invoke();
    }

    public static void ChangeGlobalMusicMute() => SetGlobalMusicMute(!bGlobalMusicMute);

    public static void ChangeGlobalSoundMute() => SetGlobalSoundMute(!bGlobalSoundMute);

    /// <summary>Silences everything but one system, the common sounds and the flying coins.</summary>
    public static void GlobalFadePause(SoundSystemBase? ignore)
    {
        foreach (var system in mAudioAll.Where(system => system.Enabled && !system.Is(ignore) && !system.StaysAudible))
        {
            if (system._silencers++ == 0)
            {
                system.Silence();
            }
        }
    }

    public static void GlobalFadeResume(SoundSystemBase? ignore)
    {
        foreach (var system in mAudioAll.Where(system => system._silencers > 0 && !system.Is(ignore)))
        {
            system.FadeResume(mFadeDuration);
        }
    }

    /// <summary>Gives the sound back later, as far as the player wants to hear it.</summary>
    public void FadeResume(float delay) =>
        World.Tweens.To(static () => 0f, static _ => { }, 0, delay, this).OnComplete(_FadeResume);

    public void SetSoundMute()
    {
        foreach (var entry in All)
        {
            SetMute(entry, bGlobalMute);
        }
    }

    public void SetSoundMuteForTs() => SetSoundMute();

    protected void OnMusicMute(bool mute)
    {
    }

    protected void OnSoundMute(bool mute)
    {
    }

    /// <summary>Heard even when another screen has the stage.</summary>
    protected virtual bool StaysAudible => false;

    /// <summary>While another screen has the stage, the wish is only remembered.</summary>
    private void SetMute(AudioSourceCtrl entry, bool mute)
    {
        entry.mOriMute = mute;
        entry.Source.Mute = mute || _silencers > 0;
    }

    private void Silence()
    {
        foreach (var entry in All)
        {
            entry.mOriMute = entry.Source.Mute;
            entry.Source.Mute = true;
        }
    }

    private void _FadeResume()
    {
        if (_silencers == 0 || --_silencers > 0)
        {
            return;
        }

        foreach (var entry in All)
        {
            entry.Source.Mute = entry.mOriMute;
        }
    }
}
