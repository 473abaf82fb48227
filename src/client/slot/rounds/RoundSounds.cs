using System.Runtime.CompilerServices;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>A machine's sounds, called by the names of its two enumerations, and the one fade of music that may run.</summary>
public abstract class RoundSounds<TMusic, TSound> : SoundSystemBase
    where TMusic : struct, Enum
    where TSound : struct, Enum
{
    public EasingFloat efMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume moves.</summary>
    public AudioSourceCtrl? ascFade;

    protected RoundSounds(Node node)
        : base(node)
    {
        MakeEntries<TMusic>();
        MakeEntries<TSound>();
    }

    public AudioSourceCtrl Entry(TMusic music) => listAudioSourceCtrl_Music[Place(music)];

    public AudioSourceCtrl Entry(TSound sound) => listAudioSourceCtrl_Sound[Place(sound)];

    public void Play(TSound sound) => Entry(sound).Play();

    public void Stop(TSound sound) => Entry(sound).Stop();

    public void Stop(TMusic music) => Entry(music).Stop();

    /// <summary>Plays a music unless it plays already, at its own volume.</summary>
    public void Keep(TMusic music)
    {
        var player = Entry(music);
        if (!player.Source.IsPlaying)
        {
            player.Play();
        }

        if (efMusicFade.bFinish || !ReferenceEquals(ascFade, player))
        {
            player.ResumeOriVolume();
        }
    }

    public void SetMusicFade(AudioSourceCtrl player, float time, float start, float end)
    {
        ascFade = player;
        efMusicFade.SetInformation(time, start, end, EaseType.Linear);
    }

    /// <summary>Lets a music fade away.</summary>
    public void FadeOut(TMusic music, float time) => SetMusicFade(Entry(music), time, Entry(music).Source.Volume, 0);

    public void FadeIn(TMusic music, float time) => SetMusicFade(Entry(music), time, 0, Entry(music).fAudioVolumeOri);

    /// <summary>One frame of the fade.</summary>
    public void SoundSystemUpdate()
    {
        if (!efMusicFade.bFinish && ascFade.Exists())
        {
            ascFade.Source.Volume = efMusicFade.FloatUpdate();
        }
    }

    private static int Place<T>(T entry)
        where T : struct, Enum
    {
        return Unsafe.As<T, int>(ref entry);
    }
}
