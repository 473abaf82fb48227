namespace Kavora.Games.G007;

public sealed partial class G007_GameManager : TextReelHub
{
    /// <summary>What coins on the turning reels seem to be worth, in bets. Entries that stand there more often are drawn more often.</summary>
    public List<float> vecFakeCoinMulti =
    [
        .. Enumerable.Repeat(1f, 10), .. Enumerable.Repeat(2f, 10), .. Enumerable.Repeat(3f, 5), .. Enumerable.Repeat(4f, 5),
        .. Enumerable.Repeat(5f, 3), .. Enumerable.Repeat(8f, 3), 10, 10, 15, 50, 100,
    ];

    [Scene] public G007_SoundSystem soundSystem = null!;
    [Scene] public G007_CoinMeterBar coinMeterBar = null!;
    public G007_PanelManager panelManager = null!;
    [Scene] public G007_Voltaris voltaris = null!;
    [Scene] public G007_SuperFreeGame superFreeGame = null!;
    [Scene] public G007_WheelBonus wheelBonus = null!;
    [Scene] public G007_MapManager mapManager = null!;

    /// <summary>Tells how many spins of a feature are left.</summary>
    [Scene] public Node FreeSpinsRemaining = null!;
    [Scene] public G007_VoltarisCoinGroup voltarisCoinGroup = null!;

    public G007_GameManager(Node node)
        : base(node) => Labels = new CoinLabels(this)
        {
            FirstJackpot = G007_SlotMainGame.FirstJackpotCoin,
            WorthComplaint = "符號id為金幣，但是金幣內容字串為空，請檢查",
            JackpotComplaint = "符號id為JP金幣，但是金幣內容字串為空，請檢查",
            Texts = new AmountTexts(G007_SlotMainGame.Short),
            PassingWorths = new() { [G007_SlotMainGame.Coin] = PassingOdds, [G007_SlotMainGame.HighCoin] = PassingOdds },
            Words = new() { [G007_SlotMainGame.Wild] = SymbolWords.Wild },
        };

    public static G007_GameManager Instance => SceneSingleton<G007_GameManager>.Instance;

    public static bool IsOpen => SceneSingleton<G007_GameManager>.Exists;

    public G007_GameData gameData => (G007_GameData)slotGameData;

    public G007_Network gameNetwork => (G007_Network)gameNetworkBase;

    public G007_WinSymbolSystem winSymbolAniSystem => (G007_WinSymbolSystem)winSymbolSystemBase;

    public override MachineSounds Sounds => soundSystem;

    internal CoinLabels Labels { get; }

    /// <summary>In a feature the sign with its spins takes the meter's place.</summary>
    public void ShowSpinsLeft(bool isSeen) => (FreeSpinsRemaining.Active, coinMeterBar.Node.Active) = (isSeen, !isSeen);

    /// <summary>What a coin that only passes seems to be worth, in bets.</summary>
    internal float PassingOdds() => World.Random.Pick(vecFakeCoinMulti);

    protected override void OnCreated() => SceneSingleton<G007_GameManager>.Enter(this);
}
