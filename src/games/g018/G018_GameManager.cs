namespace Kavora.Games.G018;

public sealed class G018_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>What three wilds can multiply by in the super free games of each building.</summary>
    private static readonly string[] Ranges = ["64X", "125X", "216X", "1000X"];

    [Scene] public G018_SlotMainGame slotMainGame = null!;
    [Scene] public G018_CollectBar collectBar = null!;
    [Scene] public G018_MapGame mapManager = null!;
    [Scene] public G018_GameData gameData = null!;
    [Scene] public G018_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G018_SoundSystem soundSystem = null!;
    [Scene] public G018_PanelManager panelManager = null!;
    [Scene] public G018_JackpotWheel jackpotwheel = null!;
    [Scene] public G018_WheelBonus wheelBonus = null!;
    [Scene] public G018_Network g018_Network = null!;
    [Scene] public Node baseGame_Wheel = null!;
    [Scene] public Node jPFrame = null!;
    [Scene] public CounterBoard objFreeGameBoard = null!;

    /// <summary>Buffalos that run over the screen between the games.</summary>
    [Scene] public SceneCover Buffalo_Trans = null!;

    public static G018_GameManager Instance => SceneSingleton<G018_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.G018ExtraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    public override string FeatureStep => jackpotwheel.Spin.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public string RangeAt(int step) => Ranges.ElementAtOrDefault(gameData.Plan.BuildingAt(step)) ?? "";

    public void ShowCollectGroup(bool bShowCoinBar) => collectBar.Node.Active = mapManager.Button.Active = bShowCoinBar;

    public void ShowStage(bool isFree)
    {
        ShowCollectGroup(baseGame_Wheel.Active = jPFrame.Active = !isFree);
        objFreeGameBoard.Node.Active = isFree;
    }

    protected override void OnCreated() => SceneSingleton<G018_GameManager>.Enter(this);
}
