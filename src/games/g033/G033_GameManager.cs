namespace Kavora.Games.G033;

public sealed class G033_GameManager(Node node) : TextReelHub(node)
{
    public const int IGNORE_COUNT = WoodSymbols.Above;
    public const int SYMBOL_ID_C1 = WoodSymbols.Book;
    public const int SYMBOL_ID_C2 = WoodSymbols.Flower;
    public const int SYMBOL_ID_W1 = WoodSymbols.Wild;
    public const int SYMBOL_ID_H1 = WoodSymbols.Wild + 1;
    public const int SYMBOL_ID_S1 = WoodSymbols.Skull;
    public const int SYMBOL_ID_S2 = WoodSymbols.LevelUp;
    public const int SYMBOL_ID_S3 = WoodSymbols.Butterfly;
    public const int SYMBOL_ID_S4 = WoodSymbols.Butterfly + 1;

    [Scene] public G033_GameData gameData = null!;
    [Scene] public G033_Network gameNetwork = null!;
    [Scene] public G033_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G033_SoundSystem soundSystem = null!;
    [Scene] public G033_PanelManager panelManager = null!;
    [Scene] public G033_UiManager uiManager = null!;
    [Scene] public G033_PixieCtrl pixieCtrl = null!;
    [Scene] public G033_FreeGameManager freeGameManager = null!;
    [Scene] public G033_PickGameManager pickGameManager = null!;
    [Scene] public G033_WordMapManager wordMapManager = null!;
    [Scene] public G033_TipManager tipManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public G033_SlotMainGame slotMainGame = null!;
    [Scene] public G033_SlotWheelGame slotWheelGame = null!;
    [Scene] public G033_SlotFreeGame slotFreeGame = null!;
    [Scene] public G033_SlotSpecialGame slotSpecialGame = null!;

    /// <summary>One for each set of the free games that are open.</summary>
    public List<G033_WinSymbolSystemFree> winSymbolSystemFrees { get; } = [];

    /// <summary>The reels of these sets.</summary>
    public List<Text_ReelMgr> reelMgrFG => [.. slotFreeGame.ReelMgrs];

    public static G033_GameManager Instance => SceneSingleton<G033_GameManager>.Instance;

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    public override FadingSounds Sounds => soundSystem;

    public static int ReturnJackpotId(string strJpPrize) => JackpotNames.NumberOf(strJpPrize);

    protected override void OnCreated() => SceneSingleton<G033_GameManager>.Enter(this);
}
