namespace Kavora.Games.G018;

/// <summary>The hub of the machine.</summary>
public sealed class G018_GameManager(Node node) : FeatureHub(node)
{
    /// <summary>What three wilds can multiply by in the super free games of each building.</summary>
    private static readonly string[] Ranges = ["64X", "125X", "216X", "1000X"];

    [Scene] public G018_SlotMainGame slotMainGame = null!;
    [Scene] public G018_CollectBar collectBar = null!;
    [Scene] public G018_MapManager mapManager = null!;
    [Scene] public G018_GameData gameData = null!;
    [Scene] public G018_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G018_SoundSystem soundSystem = null!;
    [Scene] public G018_PanelManager panelManager = null!;
    [Scene] public G018_JackpotWheel jackpotwheel = null!;
    [Scene] public CounterBoard objFreeGameBoard = null!;
    [Scene] public Image m_sprBG = null!;

    /// <summary>Buffalos that run over the screen between the games.</summary>
    [Scene] public SceneCover Buffalo_Trans = null!;

    /// <summary>What only the base game shows.</summary>
    public List<Node> baseDressing = [];

    public static G018_GameManager Instance => Only<G018_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.G018ExtraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    public override string FeatureStep => jackpotwheel.Spin.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public string RangeAt(int step) => Ranges.ElementAtOrDefault(gameData.Plan.BuildingAt(step)) ?? "";

    /// <param name="sky">That of the free games; none for the base game.</param>
    public void ShowStage(string? sky)
    {
        m_sprBG.Picture = World.Art["g018/" + (sky ?? "sky")];
        baseDressing.ForEach(piece => piece.Active = sky is null);
        objFreeGameBoard.Node.Active = sky is not null;
    }

    protected override void OnCreated() => Only<G018_GameManager>.Enter(this);
}
