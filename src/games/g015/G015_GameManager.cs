namespace Kavora.Games.G015;

public sealed partial class G015_GameManager(Node node) : TextReelHub(node)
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

    /// <summary>By reel: the result shows a pyramid, which is heard when the reel lands.</summary>
    public List<bool> listScatterSound = [false, false, false, false, false];

    public static G015_GameManager Instance => SceneSingleton<G015_GameManager>.Instance;

    /// <summary>A match is played, from the opening of the cabinet until its prize is collected.</summary>
    public bool m_bInJPGame { get; set; }

    /// <summary>A match has closed, and the bar has not counted its win yet.</summary>
    public bool m_bShowJpWin { get; set; }

    public override MachineSounds Sounds => soundSystem;

    /// <summary>The eyes that are lit, if the last reply tells it.</summary>
    public int? FeatureMeterNum => gameData.extraInfo.Progress?.Current;

    protected override decimal LargeWinBet => gameData.decCurrentBetCoins;

    /// <summary>What a reply has brought, before any of it has landed.</summary>
    internal void ReadResult() => (listScatterSound, iScatterSoundCount) = (ReelsThatShow(G015_SlotMainGame.Pyramid), 0);

    protected override void OnCreated() => SceneSingleton<G015_GameManager>.Enter(this);
}
