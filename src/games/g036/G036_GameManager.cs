/*
 * Holds the machine's parts together: they reach each other, the round's data and the sounds
 * through this one hub. It also answers questions that depend on several of them, such as which
 * music belongs to the moment, whether a show keeps the reels turning and which bet an interrupted
 * round had. OnCreated enters the hub as the scene's single instance, which Instance then hands
 * out.
 */
using Music = Kavora.Games.G036.G036_SoundSystem.Music;

namespace Kavora.Games.G036;

public sealed class G036_GameManager(Node node) : FeatureHub(node)
{
    public const int Columns = 5;
    public const int Rows = 4;
    public const int Scatter = 1;

    [Scene] public G036_GameData gameData = null!;
    [Scene] public G036_Network gameNetwork = null!;
    [Scene] public Text_ReelMgr_Voltaris reelMgr = null!;

    /// <summary>What the reels show.</summary>
    [Scene] public MainCells cells = null!;
    [Scene] public G036_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G036_SoundSystem soundSystem = null!;
    [Scene] public G036_PanelManager panelManager = null!;
    [Scene] public G036_BetManager betManager = null!;
    [Scene] public G036_JackpotLockManager jackpotLockManager = null!;
    [Scene] public G036_BattleEventManager battleEventManager = null!;
    [Scene] public G036_TopMessageBarManager topMessageBarManager = null!;
    [Scene] public G036_RankManager RankManager = null!;
    [Scene] public G036_SlotMainGame mainGame = null!;
    [Scene] public G036_SlotFreeGame freeGame = null!;
    [Scene] public G036_SuperFreeGame superFreeGame = null!;

    public static G036_GameManager Instance => SceneSingleton<G036_GameManager>.Instance;

    public override IReelRow MainReels => cells.Columns;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>
    /// Never null: where the reply holds no tournament, the game data gives an empty one, so
    /// callers test its rank instead.
    /// </summary>
    public Gs.G036Battle Battle => gameData.Battle;

    /// <summary>A show keeps the reels turning.</summary>
    public bool KeepsTurning => winSymbolAniSystem.bIsFastJP || winSymbolAniSystem.bIsDragonWild;

    /// <summary>
    /// The super free game is asked first, so its music wins when both flags are set.
    /// </summary>
    public AudioSourceCtrl PlayingMusic =>
        soundSystem.Entry(bInSuperFreeGame ? Music.G036_BGM_WyrmcrownWinner : bInFreeGame ? Music.G036_BGM_FreeGames : Music.G036_BGM_Main);

    /// <summary>The bet of an interrupted round; that of the tournament where the round names none.</summary>
    protected override decimal? InterruptedBet =>
        base.InterruptedBet ?? (ServerNumber.DecimalIn(Battle.CurrentBetCoins) is > 0 and var bet ? bet : null);

    /// <summary>The player has pressed stop.</summary>
    public void EndShows()
    {
        // Both shows are stopped, whichever is running, as KeepsTurning holds the reels for
        // either.
        winSymbolAniSystem.StopDragonWild();
        winSymbolAniSystem.StopFastJpForecast();
    }

    protected override void OnCreated() => SceneSingleton<G036_GameManager>.Enter(this);
}
