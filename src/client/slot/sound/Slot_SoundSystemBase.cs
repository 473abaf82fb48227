namespace Kavora.Client;

/// <summary>
/// The sounds of a slot game. When a round is paid out and the player does nothing, the music fades away; the next spin brings it back.
/// </summary>
public class Slot_SoundSystemBase(Node node) : SoundSystemBase(node)
{
    /// <summary>Idle seconds before the music fades.</summary>
    public const float WAIT_FADE_TIME = 5;

    public new const float mFadeDuration = 1;

    public EasingFloat efMusicFade = new();
    public EasingFloat efG034ainMusicFade = new();

    /// <summary>The music that fades when nobody plays.</summary>
    public AudioSourceCtrl? waitFiveMainFadeAudio;

    /// <summary>The music whose volume the scripts move.</summary>
    public AudioSourceCtrl? mainAudio_ForG034;

    protected StepTask? enumerator_Fade;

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

    public void StartMainMusicFade(AudioSourceCtrl audioSourceCtrl)
    {
        waitFiveMainFadeAudio = mainAudio_ForG034 = audioSourceCtrl;
        enumerator_Fade?.Stop();
        enumerator_Fade = Run(WaitMainMusicFade(audioSourceCtrl));
    }

    /// <summary>Ends the wait, and brings the music back if it was gone.</summary>
    public void StopMainMusicFade()
    {
        if (enumerator_Fade is null)
        {
            return;
        }

        enumerator_Fade.Stop();
        enumerator_Fade = null;
        if (waitFiveMainFadeAudio.Exists())
        {
            waitFiveMainFadeAudio.FadeResume(mFadeDuration);
        }
    }

    public void KillMainMusicFadeTween()
    {
        if (waitFiveMainFadeAudio.Exists())
        {
            waitFiveMainFadeAudio.StopFadeTween();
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

    public virtual void SoundSystemUpdate()
    {
        if (mainAudio_ForG034.Exists() && !efG034ainMusicFade.bFinish)
        {
            mainAudio_ForG034.Source.Volume = efG034ainMusicFade.FloatUpdate();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        efMusicFade.bFinish = efG034ainMusicFade.bFinish = true;
    }

    protected override void OnFrame() => SoundSystemUpdate();

    private IEnumerator<Wait> WaitMainMusicFade(AudioSourceCtrl audioSourceCtrl)
    {
        yield return Wait.For(new WaitSeconds(pauseLevel).WaitWithStaticSeconds(WAIT_FADE_TIME));
        if (audioSourceCtrl.Exists())
        {
            audioSourceCtrl.FadePause(mFadeDuration);
        }
    }
}
