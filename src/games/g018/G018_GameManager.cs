namespace Kavora.Games.G018;

public sealed class G018_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>What three wilds can multiply by in the super free games of each building.</summary>
    private static readonly string[] Ranges = ["64X", "125X", "216X", "1000X"];

    private const float ScattersMove = 2;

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

    /// <summary>A wheel is played.</summary>
    public bool m_bInJPGame => slotMainGame.slotStateBase.m_slotState >= SlotStateBase.SlotGameState.WaitShowSpecialStart;

    /// <summary>A win is shown after which a wheel follows.</summary>
    public bool m_bShowJpWin => gameData.nextGameType == Gs.EnumGameType.GameWheel && IsShowingWin;

    /// <summary>The last free game shows a golden buffalo.</summary>
    public bool hS1Symbol => bInFreeGame && ReelsThatShow(G018_GameData.GoldBuffalo).Contains(true);

    /// <summary>A reel of this spin is held in suspense.</summary>
    public bool hC1C2 => slotMainGame.hC1C2;

    /// <summary>By reel: the result shows a wagon wheel or a campfire.</summary>
    public List<bool> listScatterSound => ReelsThatShow(G018_GameData.WagonWheel, G018_GameData.Campfire);

    /// <summary>By reel: such a symbol has not landed yet, so that its note is still to come.</summary>
    public List<bool> blistScatterSound => [.. listScatterSound.Select((shows, reel) => shows && !reelMgr.At(reel).m_bReelStop)];

    /// <summary>The notes that this spin has rung.</summary>
    public int iScatterSoundCount => slotMainGame.iScatterSoundCount;

    /// <summary>The last reel has just come to rest, and wagon wheels and campfires still move.</summary>
    public bool PlayingC1C2 => World.Time < slotMainGame.RestedAt + ScattersMove;

    /// <summary>The buffalos of a win charge, which they do once before they dance.</summary>
    public bool CowPlayonce => winSymbolAniSystem.IsCharging;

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
