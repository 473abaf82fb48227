namespace Kavora.Games.G018;

public sealed partial class G018_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G018_SlotMainGame slotMainGame = null!;
    [Scene] public G018_CollectBar collectBar = null!;
    [Scene] public G018_MapGame mapManager = null!;
    [Scene] public G018_GameData gameData = null!;
    [Scene] public G018_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G018_SoundSystem soundSystem = null!;
    [Scene] public G018_PanelManager panelManager = null!;
    [Scene] public G018_JackpotWheel jackpotwheel = null!;
    [Scene] public G018_SlotFreeGame g018_SlotFree = null!;
    [Scene] public G018_WheelBonus wheelBonus = null!;
    [Scene] public G018_Network g018_Network = null!;
    [Scene] public Node baseGame_Wheel = null!;
    [Scene] public Node jPFrame = null!;
    [Scene] public CounterBoard objFreeGameBoard = null!;

    /// <summary>The last free game shows a golden buffalo, so that the board counts on.</summary>
    public bool hS1Symbol;

    /// <summary>A reel of this spin is held in suspense.</summary>
    public bool hC1C2;

    /// <summary>By reel: the result shows a wagon wheel or a campfire.</summary>
    public List<bool> listScatterSound = [false, false, false, false, false];

    /// <summary>The notes of the scatters that are still to come.</summary>
    public List<bool> blistScatterSound = [false, false, false, false, false, false];

    /// <summary>How many notes the scatters of this spin have rung.</summary>
    public int iScatterSoundCount;

    /// <summary>The last reel has just come to rest, and wagon wheels and campfires still move.</summary>
    public bool PlayingC1C2;

    /// <summary>The buffalos of the next win charge, which they do once a spin.</summary>
    public bool CowPlayonce;

    public static G018_GameManager Instance => SceneSingleton<G018_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    public override string FeatureStep => jackpotwheel.Spin.ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>What three wilds can multiply by in the super free games of a building; nothing at other points.</summary>
    public string RangeAt(int step)
    {
        var factors = World.Art.Facts(Stage.Theme.Game).Numbers(FormattableString.Invariant($"buildings.{gameData.Plan.BuildingAt(step)}.factors"));
        decimal most = factors.DefaultIfEmpty().Max();
        return most > 0 ? FormattableString.Invariant($"{most * most * most}X") : "";
    }

    public void ShowCollectGroup(bool bShowCoinBar) => collectBar.Node.Active = mapManager.Button.Active = bShowCoinBar;

    public void ShowStage(bool isFree)
    {
        ShowCollectGroup(baseGame_Wheel.Active = jPFrame.Active = !isFree);
        objFreeGameBoard.Node.Active = isFree;
    }

    /// <summary>What a reply has brought, before any of it has landed.</summary>
    internal void ReadResult()
    {
        hS1Symbol = bInFreeGame && ReelsThatShow(G018_GameData.GoldBuffalo).Contains(true);
        hC1C2 = reelMgr.m_iFocusReel >= 0;
        listScatterSound = ReelsThatShow(G018_GameData.WagonWheel, G018_GameData.Campfire);
        blistScatterSound = [.. listScatterSound, false];
        iScatterSoundCount = 0;
        CowPlayonce = true;
    }

    protected override void OnCreated() => SceneSingleton<G018_GameManager>.Enter(this);
}
