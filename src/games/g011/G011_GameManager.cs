using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G011;

public sealed partial class G011_GameManager : FeatureHub
{
    internal const int Coin = 1;
    internal const int HighCoin = 14;

    /// <summary>A coin that is worth nothing, and has the respin played again.</summary>
    internal const int PawCoin = 2;

    /// <summary>What coins seem to be worth that only pass, in bets, and how often: the low coin and the high one.</summary>
    public List<float> vecFakeCoinMulti = [.25f, .5f, 1, 2, 3, 4];
    public List<int> vecFakeCoinWeight = [250, 150, 90, 80, 10, 10];
    public List<float> vecFakeCoinMulti_High = [5, 6, 7, 8, 9, 10, 15, 20, 25, 50];
    public List<int> vecFakeCoinWeight_High = [100, 10, 10, 3, 3, 25, 10, 10, 10, 2];

    /// <summary>What dice and coins gain in the drawing order of their cell, in the base game and in the respin.</summary>
    public List<int> listCoinAddOrder_BG = [6, 5, 5, 5, 5, 5, 5];
    public List<int> listCoinAddOrder_VTX = [0, 15, 15, 15, 15, 15, 15];

    /// <summary>Columns whose die may still be one of three.</summary>
    public List<bool> listScatterSound = [false, false, false, false, false];
    public int iScatterSoundCount;
    public int iFakeCoinWeightTotal;
    public int iFakeCoinWeightTotal_High;

    /// <summary>The running feature was bought with a house.</summary>
    public bool bFromHouse;

    [Scene] public G011_GameData gameData = null!;
    [Scene] public Text_ReelMgr_Voltaris reelMgr = null!;
    [Scene] public G011_Network gameNetwork = null!;
    [Scene] public G011_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G011_SoundSystem soundSystem = null!;
    [Scene] public G011_PanelManager panelManager = null!;
    [Scene] public G011_FootMarkMgr footMarkMgr = null!;
    [Scene] public G011_CollectBonusPanelMgr housePanel = null!;
    [Scene] public G011_Voltaris voltaris = null!;
    [Scene] public G011_VoltarisCoinGroup voltarisCoinGroup = null!;
    [Scene] public G011_MapGameMgr mapGame = null!;
    [Scene] public G011_SlotFreeGameMgr freeGame = null!;
    [Scene] public VillageGreen green = null!;

    [Scene] public Node tfJpGroup = null!;
    [Scene] public Node goGetVTX_Root = null!;
    [Scene] public Node goTriggerVoltaris_5 = null!;
    [Scene] public Node goTriggerVoltaris_6 = null!;

    private CellColumns? _columns;

    public G011_GameManager(Node node)
        : base(node) => Labels = new CoinLabels(this)
        {
            FirstJackpot = HighCoin + 1,
            WorthComplaint = CoinLabels.UsualComplaint,
            PassingWorths = new()
            {
                [Coin] = () => GameTool.GetNumberByWeight(vecFakeCoinMulti, vecFakeCoinWeight, iFakeCoinWeightTotal),
                [HighCoin] = () => GameTool.GetNumberByWeight(vecFakeCoinMulti_High, vecFakeCoinWeight_High, iFakeCoinWeightTotal_High),
            },
        };

    public static G011_GameManager Instance => SceneSingleton<G011_GameManager>.Instance;

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSystem;

    internal CoinLabels Labels { get; }

    internal CellColumns Columns => _columns ??= new CellColumns(reelMgr);

    /// <summary>What a house or a full page has led to goes by the bets behind it, also when its total is counted at home.</summary>
    protected override decimal LargeWinBet
    {
        get
        {
            bool isAtAverage = bFromHouse || gameData.currentGameType == Gs.EnumGameType.GameSuperfree;
            return isAtAverage && gameData.AverageBet is > 0 and var average ? average : RoundBet;
        }
    }

    public override void Init()
    {
        (iFakeCoinWeightTotal, iFakeCoinWeightTotal_High) = (vecFakeCoinWeight.Sum(), vecFakeCoinWeight_High.Sum());
        base.Init();
    }

    internal bool IsCoin(int symbol) => symbol == PawCoin || Labels.IsCoin(symbol);

    internal void PressSound() => soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);

    protected override void OnCreated() => SceneSingleton<G011_GameManager>.Enter(this);
}
