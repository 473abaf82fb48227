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

    public static G015_GameManager Instance => SceneSingleton<G015_GameManager>.Instance;

    /// <summary>From the opening of the cabinet until its prize is collected.</summary>
    public bool m_bInJPGame { get; set; }

    /// <summary>The match has closed, and the main game may go on.</summary>
    public bool m_bJpFinish { get; set; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.G015ExtraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    /// <summary>The eyes that are lit.</summary>
    public int FeatureMeterNum => gameData.G015ExtraInfo.Progress?.Current ?? 0;

    protected override void OnCreated() => SceneSingleton<G015_GameManager>.Enter(this);
}
