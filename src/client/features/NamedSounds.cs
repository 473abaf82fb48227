namespace Kavora.Client;

/// <summary>The sounds of one feature in the order of their names; music is one of them.</summary>
public abstract class NamedSounds<T> : SoundSystemBase
    where T : struct, Enum
{
    private readonly List<AudioSourceCtrl> _entries;

    protected NamedSounds(Node node)
        : base(node)
    {
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        _entries = [.. Enum.GetNames<T>().Select(MakeEntry)];
    }

    protected AudioSourceCtrl this[T sound] => _entries[Convert.ToInt32(sound, null)];

    /// <summary>Plays a sound at its own volume, whatever faded it before.</summary>
    public void PLay(T sound)
    {
        var entry = Still(sound);
        entry.ResumeOriVolume();
        entry.Play();
    }

    /// <summary>Plays a sound that rises out of silence.</summary>
    public void FadeIn(T sound, float seconds)
    {
        var entry = Still(sound);
        entry.Source.Volume = 0;
        entry.Play();
        Fade(entry, entry.fAudioVolumeOri, seconds);
    }

    public void FadeOut(T sound, float seconds = 1)
    {
        var entry = Still(sound);
        Fade(entry, 0, seconds).OnComplete(entry.Stop);
    }

    private AudioSourceCtrl Still(T sound)
    {
        var entry = this[sound];
        World.Tweens.Kill(entry.Source);
        return entry;
    }

    private Tween Fade(AudioSourceCtrl entry, float volume, float seconds) =>
        World.Tweens.To(() => entry.Source.Volume, value => entry.Source.Volume = value, volume, seconds, entry.Source).Eased(Ease.Linear);
}
