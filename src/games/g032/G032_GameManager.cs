namespace Kavora.Games.G032;

public sealed class G032_GameManager : FeatureHub
{
    public const int SCATTER_ID = 1;
    public const int FEATURE_C2_ID = 2;
    public const int FEATURE_C3_ID = 3;
    public const int FEATURE_S1_ID = 4;
    public const int WILD_MIN_ID = 5;
    public const int WILD_MAX_ID = 8;

    /// <summary>The picture of a coin that holds the smallest jackpot; the others follow it.</summary>
    public const int FirstJackpotPicture = 17;

    [Scene] public G032_GameData gameData = null!;
    [Scene] public G032_SoundSystem soundSystem = null!;
    [Scene] public G032_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public JackpotBetLocks jpBarManager = null!;
    [Scene] public G032_ZuveVeVudazCtrl zuveVeVudazCtrl = null!;
    [Scene] public G032_GameTransition gameTransition = null!;
    [Scene] public G032_SlotMainGame slotMainGame = null!;
    [Scene] public G032_SlotFreeGame slotFreeGame = null!;
    [Scene] public G032_SlotCoinsRespinGame slotCoinsRespinGame = null!;

    public G032_GameManager(Node node)
        : base(node) => Coins = new CoinLabels(this)
        {
            FirstJackpot = FirstJackpotPicture,
            Passing = new() { [FEATURE_C3_ID] = ([1, 2, 3, 5, 8], [8, 4, 3, 2, 1]) },
            Words = new()
            {
                [SCATTER_ID] = Wording.Of("slot_free_symbol"),
                [WILD_MIN_ID] = SymbolWords.Wild,
                [WILD_MIN_ID + 1] = "X2",
                [WILD_MIN_ID + 2] = "X3",
                [WILD_MAX_ID] = "X5",
            },
        };

    public static G032_GameManager Instance => SceneSingleton<G032_GameManager>.Instance;

    public CoinLabels Coins { get; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    public override string FeatureStep => slotCoinsRespinGame.Progress;

    /// <summary>The jackpot that a cell holds, 0 the smallest; below zero for coins.</summary>
    public static int JackpotOf(Gs.ReelSymbol cell) => JackpotNames.IndexOf(SymbolInfo.Read(cell.ExtraInfo).Text("JPPrize"));

    protected override void OnCreated() => SceneSingleton<G032_GameManager>.Enter(this);
}
