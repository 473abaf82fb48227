namespace Kavora.Games.G016;

public sealed partial class G016_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>What coins on the turning reels seem to carry, in bets. Entries that stand there more often are drawn more often.</summary>
    public List<decimal> vecFakeCoinMulti =
    [
        .5m, .5m, .5m, .5m, .5m, 1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 5, 5, 6, 7, 8, 9, 10, 10, 10, 15, 20, 20, 20, 25, 50, 75, 100,
    ];

    [Scene] public G016_GameData gameData = null!;
    [Scene] public G016_Network gameNetwork = null!;
    [Scene] public FastReel fastReel = null!;
    [Scene] public G016_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G016_SoundSystem soundSys = null!;
    [Scene] public G016_CoinCollectBar coinCollectBar = null!;
    [Scene] public G016_PanelManager panelManager = null!;
    [Scene] public G016_MapManager mapManager = null!;
    [Scene] public G016_MapCoinCollect mapCoinCollect = null!;
    [Scene] public G016_PickGameManager pickGameManager = null!;
    [Scene] public G016_PickGame pickGame = null!;
    [Scene] public SceneCover pickGameTrans = null!;

    /// <summary>Wraps of the sixth reel while it is held in suspense.</summary>
    public int iFlashFocusTimes = 64;

    /// <summary>What the sixth reel has won, as the id of its symbol in the base game; 0 for nothing.</summary>
    public int iFastJpResult;

    public static G016_GameManager Instance => SceneSingleton<G016_GameManager>.Instance;

    public override MachineSounds Sounds => soundSys;

    public void ResetFastJpResult() => iFastJpResult = 0;

    public void SetFastJpResult(string jpWinSymbol) => SetResult(
        JackpotNames.NumberOf(jpWinSymbol) is >= 0 and var jackpot ? jackpot : null,
        "發現未設定JP字串：" + jpWinSymbol);

    public void SetFastJpBonusResult(uint rNum) =>
        SetResult(rNum switch { 1 => 0, 2 => 6, 3 => 7, 5 => 8, _ => null }, FormattableString.Invariant($"發現未設定JP倍數：{rNum}"));

    public void SetFastJpCoinResult(string? jpWinSymbol) =>
        SetResult(string.IsNullOrEmpty(jpWinSymbol) ? null : FastReel.Coin, "發現未設定JP金幣或貓咪：" + jpWinSymbol);

    /// <summary>What stands on a coin. Those that only pass seem to carry something.</summary>
    public string CheckCoinNumShow(Gs.ReelSymbol coin) => GameTool.ShortCoins(
        SymbolInfo.Read(coin.ExtraInfo) is var info && info.Text(nameof(info.BonusCoins)).Length > 0
            ? info.BonusCoins
            : PlayedBet * World.Random.Pick(vecFakeCoinMulti));

    protected override void OnCreated() => SceneSingleton<G016_GameManager>.Enter(this);

    private void SetResult(int? result, string unknown)
    {
        iFastJpResult = result ?? iFastJpResult;
        if (result is null)
        {
            World.Log.Error(unknown, this);
        }
    }
}
