/*
 * Joins the parts of the machine: the scene builder fills the fields one after another, and games,
 * boards, meter and reels reach each other through them. The constructor prepares only the coin
 * labels. Init sums the weights that the labels draw with and then lets the base start, while
 * OnCreated enters the object as the singleton behind Instance. The symbol numbers and Rows are
 * shared with the scene, the network and the reel sets.
 */
namespace Kavora.Games.G021;

public sealed partial class G021_GameManager : FeatureHub
{
    public const int Scatter = 0;
    public const int Pumpkin = 1;
    public const int Heroine = 2;
    public const int FirstJackpotPumpkin = 12;
    public const int HighPumpkin = 16;
    public const int Rows = 4;

    // What passing pumpkins seem to be worth, in bets.
    public List<float> vecFakePumpkinMultiLow = [1, 2, 3, 4];
    public List<int> vecFakePumpkinWeightLow = [100, 100, 100, 100];
    public List<float> vecFakePumpkinMultiHigh = [5, 6, 7, 8, 9, 10, 15, 20, 25, 50, 75, 100, 150];
    /// <summary>
    /// Each weight belongs to the worth at the same index, so both lists must keep the same length.
    /// These 13 weights sum to 1550, of which the worth 10 has 200 and the worth 150 has 50.
    /// </summary>
    public List<int> vecFakePumpkinWeightHigh = [100, 100, 100, 100, 100, 200, 200, 200, 200, 100, 50, 50, 50];

    public int iFakePumpkinWeightTotalLow;
    public int iFakePumpkinWeightTotalHigh;

    /// <summary>The reels of the base game, with the tall heroine.</summary>
    [Scene] public LongSymbol_Text_ReelMgr reelMgr = null!;
    [Scene] public G021_GameData gameData = null!;
    [Scene] public G021_Network gameNetwork = null!;
    [Scene] public G021_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G021_WinSymbolSystemFree winSymbolAniSystemFree = null!;
    [Scene] public G021_PanelManager panelManager = null!;
    [Scene] public G021_CollectBar collectBar = null!;
    [Scene] public G021_MapManager mapManager = null!;
    [Scene] public G021_UiManager uiManager = null!;
    [Scene] public G021_SoundSystem soundSystem = null!;
    [Scene] public G021_FreeGame freeGame = null!;
    [Scene] public G021_SuperFreeGame superFreeGame = null!;
    [Scene] public G021_Voltaris voltaris = null!;
    [Scene] public G021_WheelBonus wheelBonus = null!;
    [Scene] public SceneCover pumpkinTransition = null!;
    [Scene] public Flights flights = null!;

    /// <summary>
    /// The draws are lambdas, so they read the lists and totals when a worth is needed and not
    /// here, where the totals are still 0.
    /// </summary>
    public G021_GameManager(Node node)
        : base(node) => Labels = new CoinLabels(this)
        {
            FirstJackpot = FirstJackpotPumpkin,
            JackpotCoins = JackpotNames.All.Count,
            PassingWorths = new()
            {
                [Pumpkin] = () => GameTool.GetNumberByWeight(vecFakePumpkinMultiLow, vecFakePumpkinWeightLow, iFakePumpkinWeightTotalLow),
                [HighPumpkin] = () => GameTool.GetNumberByWeight(vecFakePumpkinMultiHigh, vecFakePumpkinWeightHigh, iFakePumpkinWeightTotalHigh),
            },
        };

    public static G021_GameManager Instance => SceneSingleton<G021_GameManager>.Instance;

    public bool bInVoltaris { get; set; }

    public CoinLabels Labels { get; }

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>
    /// A weight list that changes after this call needs its total summed again.
    /// </summary>
    public override void Init()
    {
        (iFakePumpkinWeightTotalLow, iFakePumpkinWeightTotalHigh) = (vecFakePumpkinWeightLow.Sum(), vecFakePumpkinWeightHigh.Sum());
        base.Init();
    }

    internal bool IsSpecial(int symbol) => symbol == Scatter || Labels.IsCoin(symbol);

    protected override void OnCreated() => SceneSingleton<G021_GameManager>.Enter(this);
}
