using Kavora.Host;

namespace Kavora.Client;

/// <summary>Sounds of a machine with the one fade of music that may run.</summary>
public abstract class FadingSounds(Node node) : SoundSystemBase(node)
{
    public EasingFloat efMusicFade = new() { bFinish = true };

    /// <summary>The music whose volume moves.</summary>
    public AudioSourceCtrl? ascFade;

    public void SetMusicFade(AudioSourceCtrl player, float time, float start, float end)
    {
        ascFade = player;
        efMusicFade.SetInformation(time, start, end, EaseType.Linear);
    }

    /// <summary>One frame of the fade.</summary>
    public void SoundSystemUpdate()
    {
        if (!efMusicFade.bFinish && ascFade.Exists())
        {
            ascFade.Source.Volume = efMusicFade.FloatUpdate();
        }
    }
}
