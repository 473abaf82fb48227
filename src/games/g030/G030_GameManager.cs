namespace Kavora.Games.G030;

public sealed class G030_GameManager(Node node) : FeatureHub(node)
{
    [Scene] public G030_GameData gameData = null!;
    [Scene] public G030_Network gameNetwork = null!;
    [Scene] public G030_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G030_SoundSystem soundSystem = null!;
    [Scene] public G030_PanelManager panelManager = null!;
    [Scene] public G030_CollectManager collectManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public G030_SlotMainGame mainGame = null!;

    /// <summary>Plays the mega and the super free games as well.</summary>
    [Scene] public G030_SlotFreeGame freeGame = null!;
    [Scene] public G030_ClassicGame classicGame = null!;

    public static G030_GameManager Instance => SceneSingleton<G030_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    public override void Init()
    {
        slotGameData = gameData;
        winSymbolSystemBase = winSymbolAniSystem;
        gameNetworkBase = gameNetwork;
        base.Init();
    }

    protected override void OnCreated() => SceneSingleton<G030_GameManager>.Enter(this);
}
