using static Kavora.Games.G015.G015_SoundSystem.Music;
using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

public sealed class G015_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G015_GameData gameData = null!;
    [Scene] public G015_Network g015_Network = null!;
    [Scene] public G015_SoundSystem soundSystem = null!;
    [Scene] public G015_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public LightMeter collectBar = null!;
    [Scene] public G015_HolyCabinet HolyCabinet = null!;

    /// <summary>The meter is locked, and no eye lights.</summary>
    public bool bNoFeatureAdd;

    /// <summary>The reels turn on while scarabs are added to them.</summary>
    public bool waitFor30Added;

    /// <summary>The board with more free games stands.</summary>
    public bool show_extra_game;

    /// <summary>By reel: the result shows a pyramid, which is heard when the reel lands.</summary>
    public List<bool> listScatterSound = [false, false, false, false, false];

    /// <summary>For scripts, which count in it until the next result.</summary>
    public int iScatterSoundCount;

    public static G015_GameManager Instance => SceneSingleton<G015_GameManager>.Instance;

    /// <summary>From the opening of the cabinet until its prize is collected.</summary>
    public bool m_bInJPGame { get; set; }

    /// <summary>The match has closed, and the main game may go on.</summary>
    public bool m_bJpFinish { get; set; }

    /// <summary>A match has closed, and the bar has not counted its win yet.</summary>
    public bool m_bShowJpWin { get; set; }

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

    public override Gs.CommonFreeGameInfo Rounds => gameData.G015ExtraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    /// <summary>The eyes that are lit, if the last reply tells it.</summary>
    public int? FeatureMeterNum => gameData.G015ExtraInfo.Progress?.Current;

    protected override decimal MeasuringBet => gameData.decCurrentBetCoins;

    /// <summary>What a reply has brought, before any of it has landed.</summary>
    internal void ReadResult() => (listScatterSound, iScatterSoundCount) = (ReelsThatShow(G015_SlotMainGame.Pyramid), 0);

    protected override void OnCreated() => SceneSingleton<G015_GameManager>.Enter(this);

    private bool IsSilent(Sound sound) => soundSystem.Entry(sound).Source.Volume == 0;

    private void Silence(bool isSilent, params Sound[] sounds)
    {
        foreach (var entry in sounds.Select(soundSystem.Entry))
        {
            entry.Source.Volume = isSilent ? 0 : entry.fAudioVolumeOri;
        }
    }
}
