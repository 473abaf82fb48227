namespace Kavora.Client;

/// <summary>
/// The sounds of a slot game. When a round is paid out and the player does nothing, the music fades away; the next spin brings it back.
/// </summary>
public partial class Slot_SoundSystemBase(Node node) : SoundSystemBase(node)
{
    /// <summary>Idle seconds before the music fades.</summary>
    public const float WAIT_FADE_TIME = 5;

    public new const float mFadeDuration = 1;

    /// <summary>The music that fades when nobody plays.</summary>
    public AudioSourceCtrl? waitFiveMainFadeAudio;

    protected StepTask? enumerator_Fade;

    /// <summary>Lets the music fade after a while unless somebody spins.</summary>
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

    private IEnumerator<Wait> WaitMainMusicFade(AudioSourceCtrl audioSourceCtrl)
    {
        yield return Wait.For(new WaitSeconds(pauseLevel).WaitWithStaticSeconds(WAIT_FADE_TIME));
        if (audioSourceCtrl.Exists())
        {
            audioSourceCtrl.FadePause(mFadeDuration);
        }
    }
}
