/*
 * Holds the machine's scene parts, through which the games, boards and network reach one another,
 * and the symbol ids they share. Ids run in order: 0 is the scatter, 1 to 5 are trains and 6 to 15
 * are fillers. The range tests here and in the free game rest on that order.
 */
namespace Kavora.Games.G014;

public sealed partial class G014_GameManager(Node node) : FeatureHub(node)
{
    public const int Scatter = 0;
    public const int GoldTrain = 2;
    public const int FirstFiller = 6;
    /// <summary>
    /// Exclusive end of the fillers, fit for use as the upper bound of a range.
    /// </summary>
    public const int AfterFiller = 16;
    public const int Rows = 3;

    [Scene] public G014_GameData gameData = null!;
    [Scene] public ReelMgr reelMgr = null!;
    /// <summary>
    /// The constructor of G014_FreeGame puts its own reels in here, so they cannot be used before
    /// that game is built.
    /// </summary>
    [Scene] public BigSymbol_ReelMgr reelMgrFree = null!;
    [Scene] public G014_SoundSystem soundSystem = null!;
    [Scene] public G014_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G014_CollectBar collectBar = null!;
    [Scene] public G014_MapManager mapManager = null!;
    [Scene] public G014_PanelManager panelManager = null!;
    [Scene] public G014_UI_Manager uiManager = null!;
    [Scene] public G014_VoltarisUI voltarisUI = null!;
    [Scene] public G014_FreeGame freeGame = null!;
    [Scene] public G014_Voltaris voltaris = null!;
    [Scene] public G014_GameSuper gameSuper = null!;
    [Scene] public G014_ClassicSlotsManager classicSlotsManager = null!;
    [Scene] public SceneCover bullionexTransition = null!;
    [Scene] public SceneCover coinTransition = null!;
    [Scene] public Flights flights = null!;
    [Scene] public G014_VoltarisWinSymbolGroup voltarisWinSymbolGroup = null!;

    public static G014_GameManager Instance => SceneSingleton<G014_GameManager>.Instance;

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>All trains count for the meter.</summary>
    internal static bool IsTrain(int symbol) => symbol is > Scatter and < FirstFiller;

    /// <summary>The red train carries no prize.</summary>
    internal static bool HasPrize(int symbol) => symbol is >= GoldTrain and < FirstFiller;

    /// <summary>The jackpot of a train, from 0 for the smallest; below zero for a train that wins none.</summary>
    internal static int JackpotOf(int symbol) => HasPrize(symbol) ? symbol - GoldTrain - 1 : -1;

    /// <summary>
    /// Registers this hub as the one that Instance returns.
    /// </summary>
    protected override void OnCreated() => SceneSingleton<G014_GameManager>.Enter(this);
}
