using static Kavora.Games.G015.G015_SoundSystem.Music;
using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>For scripts: what is shown or over, the tune of the base game, and sounds of the meter that they turn off.</summary>
public partial class G015_GameManager
{
    /// <summary>The board with more free games stands.</summary>
    public bool show_extra_game;

    /// <summary>Scripts count in it until the next result.</summary>
    public int iScatterSoundCount;

    /// <summary>The match has closed, and its prize is collected.</summary>
    public bool m_bJpFinish { get; set; }

    /// <summary>The tune of the base game comes with the next win or spin. Set, it ends now and begins anew then.</summary>
    public bool BGM_Main_play
    {
        get => gameData.nextGameType == Gs.EnumGameType.GameBase && !soundSystem.IsAudioPlaying(G015_BGM_Main);
        set
        {
            if (value)
            {
                soundSystem.Stop(G015_BGM_Main);
            }
        }
    }

    /// <summary>The eyes light up without a sound, as those of a locked meter do not light at all.</summary>
    public bool bMuteFeatureSound
    {
        get => bNoFeatureAdd || IsSilent(Sound.G015_SE_MeterLight);
        set => Silence(value, Sound.G015_SE_MeterLight, Sound.G015_SE_MeterLight_max);
    }

    /// <summary>The lock of the meter works without a sound.</summary>
    public bool bMuteBarSound
    {
        get => IsSilent(Sound.G015_SE_MeterOn);
        set => Silence(value, Sound.G015_SE_MeterOn, Sound.G015_SE_MeterOff);
    }

    private bool IsSilent(Sound sound) => soundSystem.Entry(sound).Source.Volume == 0;

    private void Silence(bool isSilent, params Sound[] sounds)
    {
        foreach (var entry in sounds.Select(soundSystem.Entry))
        {
            entry.Source.Volume = isSilent ? 0 : entry.fAudioVolumeOri;
        }
    }
}
