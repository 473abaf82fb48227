namespace Kavora.Games.G027;

public sealed class G027_GameManager(Node node) : FeatureHub(node)
{
    /// <summary>What the wild reel multiplies by in the super free games of each house.</summary>
    private static readonly string[] Ranges = ["2X - 5X", "2X - 10X", "3X - 25X", "5X - 100X", "10X - 200X"];

    [Scene] public G027_SlotMainGame slotMainGame = null!;
    [Scene] public G027_CollectBar collectBar = null!;
    [Scene] public G027_MapManager mapManager = null!;
    [Scene] public G027_GameData gameData = null!;
    [Scene] public SlotWinSymbols winSymbolAniSystem = null!;
    [Scene] public G027_SoundSystem soundSystem = null!;
    [Scene] public G027_PanelManager panelManager = null!;
    [Scene] public G027_UiManager uiManager = null!;
    [Scene] public G027_SlotLockupGame lockupGame = null!;

    public static G027_GameManager Instance => SceneSingleton<G027_GameManager>.Instance;

    /// <summary>Super free games can come in the middle of a lock-up game.</summary>
    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo ?? gameData.LockUpRounds;

    public override FadingSounds Sounds => soundSystem;

    public decimal AverageBet => ServerNumber.Decimal(gameData.extraInfo.MapGameAvgbet);

    /// <summary>What a house multiplies by, or what a coin cell has paid.</summary>
    public string WordAt(int step) => Ranges.ElementAtOrDefault(gameData.Plan.BuildingAt(step))
        ?? (gameData.Map.CellPayMap.TryGetValue(step, out var pay) ? GameTool.ShortCoins(ServerNumber.Decimal(pay.Coin)) : "");

    protected override void OnCreated() => SceneSingleton<G027_GameManager>.Enter(this);
}
