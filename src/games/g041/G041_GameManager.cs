namespace Kavora.Games.G041;

public sealed class G041_GameManager(Node node) : FeatureHub(node)
{
    public const int IGNORE_COUNT = 3;
    public const int Rows = 4;

    [Scene] public G041_GameData gameData = null!;
    [Scene] public G041_SoundSystem soundSystem = null!;
    [Scene] public SlotWinSymbols winSymbolSystem = null!;
    [Scene] public G041_WildCells wildCells = null!;
    [Scene] public G041_WildPanelManager wildPanelManager = null!;
    [Scene] public G041_WildHitManager wildHitManager = null!;
    [Scene] public G041_WildCollectManager wildCollectManager = null!;
    [Scene] public G041_ForecastSystem forecastSystem = null!;
    [Scene] public G041_MapManager mapManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public Node JPGroup = null!;
    [Scene] public ScreenShake shake = null!;
    [Scene] public ReelSuspense suspense = null!;

    public static G041_GameManager Instance => SceneSingleton<G041_GameManager>.Instance;

    public required SlotStage Stage { get; init; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    /// <summary>The reels step back behind what happens over them.</summary>
    public void ShowOrHideMask(bool rIsShow) => Stage.View.Shade.Node.Active = Stage.View.Lights.Fast = rIsShow;

    protected override void OnCreated() => SceneSingleton<G041_GameManager>.Enter(this);
}
