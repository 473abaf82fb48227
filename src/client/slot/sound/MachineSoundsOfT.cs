/*
 * Addresses a machine's music and sounds by enumeration value. The constructor calls MakeEntries
 * for both lists; from then on Entry turns a value into a list index through Place, and the other
 * public methods hand the entry to the base class or act on it directly. The two PlayAudio methods
 * treat what plays already differently: music is left alone, a sound is stopped and begun again.
 */
using System.Runtime.CompilerServices;

namespace Kavora.Client;

/// <summary>A machine's sounds, called by the names of its two enumerations.</summary>
public abstract partial class MachineSounds<TMusic, TSound> : MachineSounds
    where TMusic : struct, Enum
    where TSound : struct, Enum
{
    protected MachineSounds(Node node)
        : base(node)
    {
        MakeEntries<TMusic>(listAudioSourceCtrl_Music);
        MakeEntries<TSound>(listAudioSourceCtrl_Sound);
    }

    public AudioSourceCtrl Entry(TMusic music) => listAudioSourceCtrl_Music[Place(music)];

    public AudioSourceCtrl Entry(TSound sound) => listAudioSourceCtrl_Sound[Place(sound)];

    public void Play(TSound sound) => Entry(sound).Play();

    public void Stop(TSound sound) => Entry(sound).Stop();

    public void KeepPlaying(TMusic music, float time = mFadeDuration) => KeepPlaying(Entry(music), time);

    public void Stop(TMusic music) => Entry(music).Stop();

    public void FadeOut(TMusic music, float time) => FadeOut(Entry(music), time);

    public void FadeIn(TMusic music, float time = FadeTime) => FadeIn(Entry(music), time);

    public void FadeTo(TMusic music, float part, float time = FadeTime) => FadeTo(Entry(music), part, time);

    /// <summary>
    /// Sets only the volume and does not stop the source. While that still plays, PlayAudio for the
    /// same music changes nothing, so the volume stays at 0.
    /// </summary>
    public void Silence(TMusic music) => Entry(music).Source.Volume = 0;

    public bool IsAudioPlaying(TMusic music) => Entry(music).Source.IsPlaying;

    public bool IsAudioPlaying(TSound sound) => Entry(sound).Source.IsPlaying;

    /// <summary>Plays a music. One that plays already goes on as it is; one that follows another has its own volume.</summary>
    public void PlayAudio(TMusic music, float fDelay = 0)
    {
        if (!IsAudioPlaying(music))
        {
            Play(Entry(music), fDelay, isReset: listAudioSourceCtrl_Music.Exists(one => one.bIsUsing));
        }
    }

    /// <summary>Plays a sound. One that plays already begins anew, at its own volume.</summary>
    public void PlayAudio(TSound sound, float fDelay = 0) => Play(Entry(sound), fDelay, isReset: IsAudioPlaying(sound));

    private void Play(AudioSourceCtrl entry, float delay, bool isReset)
    {
        if (isReset)
        {
            Stop(entry, isReset);
        }

        if (delay > 0)
        {
            entry.PlayWithDelay(delay);
        }
        else
        {
            entry.Play();
        }
    }

    private void Stop(AudioSourceCtrl entry, bool isReset)
    {
        EndFade(entry);
        entry.Stop();
        if (isReset)
        {
            entry.ResumeOriVolume();
        }
    }

    private static int Place<T>(T entry)
        where T : struct, Enum
    {
        // Reads the value as an int without boxing and uses it as the index, so a name with value
        // 2 picks the third entry. Both enumerations must have int as their underlying type.
        return Unsafe.As<T, int>(ref entry);
    }
}
