namespace Kavora.Games.G027;

public sealed partial class G027_GameManager(Node node) : TextReelHub(node)
{
    public const uint SFG_MAXROUND = 10;
    public const uint LOCKUPGAME_MAXROUND = 6;
    public const int LOCKFRAMEC_LEVEL = 3;

    [Scene] public G027_SlotMainGame slotMainGame = null!;
    [Scene] public G027_CollectBar collectBar = null!;
    [Scene] public G027_MapManager mapManager = null!;
    [Scene] public G027_MapCoinCollect mapCoinCollect = null!;
    [Scene] public G027_GameData gameData = null!;
    [Scene] public G027_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G027_SoundSystem soundSystem = null!;
    [Scene] public G027_PanelManager panelManager = null!;
    [Scene] public G027_UiManager uiManager = null!;
    [Scene] public G027_SlotLockupGame lockupGame = null!;

    /// <summary>The super free games have reels of their own, which lie over the others.</summary>
    [Scene] public ReelMgr reelMgrSFG = null!;
    [Scene] public G027_WinSymbolSystemSFG winSymbolAniSystemSFG = null!;

    public static G027_GameManager Instance => SceneSingleton<G027_GameManager>.Instance;

    /// <summary>A lock-up game is under way, also while super free games are played in the middle of it.</summary>
    public bool bInLockupGame { get => bInFreeGame; set => bInFreeGame = value; }

    /// <summary>From the collect of super free games until their total has been shown.</summary>
    public bool bInSuperFreeGameCollect { get; set; }

    public override MachineSounds Sounds => soundSystem;

    public decimal AverageBet => gameData.AverageBet ?? 0;

    protected override decimal LargeWinBet => bInSuperFreeGameCollect || bInSuperFreeGame ? AverageBet : RoundBet;

    /// <summary>What a house multiplies by, or what a coin cell pays.</summary>
    public string WordAt(int step)
    {
        var factors = World.Art.Facts(Stage.Theme.Game).Numbers(FormattableString.Invariant($"houses.{gameData.Plan.BuildingAt(step)}.factors"));
        return factors.Count > 0 ? $"{factors.Min()}X - {factors.Max()}X" : CoinsAt(step);
    }

    protected override void OnCreated() => SceneSingleton<G027_GameManager>.Enter(this);

    /// <summary>The server may leave the amount of the newest cell open.</summary>
    private string CoinsAt(int step)
    {
        string coins = gameData.Map.CellPayMap.GetValueOrDefault(step)?.Coin ?? "";
        decimal paid = G027_GameData.CoinsOf(coins);
        return paid > 0 ? GameTool.ShortCoins(paid) : coins.Length > 0 || step == gameData.Map.NowCellIdx ? GameTool.ShortCoins(AverageBet) : "";
    }
}
