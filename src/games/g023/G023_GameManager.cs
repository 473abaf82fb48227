namespace Kavora.Games.G023;

public sealed class G023_GameManager(Node node) : TextReelHub(node)
{
    public const string FAST_JP_NULL = JPTYPE_NULLJP;
    public const string FAST_JP_MINI = JPTYPE_MINI;
    public const string FAST_JP_MINOR = JPTYPE_MINOR;
    public const string FAST_JP_MAJOR = JPTYPE_MAJOR;
    public const string FAST_JP_GRAND = JPTYPE_GRAND;
    public const int FAST_JP_NULL_ID = JP_NULL_ID;
    public const int FAST_JP_MINI_ID = JP_MINI_ID;
    public const int FAST_JP_MINOR_ID = JP_MINOR_ID;
    public const int FAST_JP_MAJOR_ID = JP_MAJOR_ID;
    public const int FAST_JP_GRAND_ID = JP_GRAND_ID;

    [Scene] public G023_GameData gameData = null!;
    [Scene] public G023_Network gameNetwork = null!;
    [Scene] public G023_ClassicSlotsManager classicSlotsManager = null!;
    [Scene] public G023_SuperFreeGame superFreeGame = null!;
    [Scene] public G023_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G023_ReelAction reelAction = null!;
    [Scene] public G023_PanelManager panelManager = null!;
    [Scene] public G023_CollectBar collectBar = null!;
    [Scene] public G023_MapManager mapManager = null!;
    [Scene] public G023_UiManager uiManager = null!;
    [Scene] public G023_SoundSystem soundSystem = null!;

    /// <summary>The jackpot of this spin: 0 none, 1 MINI to 4 GRAND.</summary>
    public int iFastJpResult;

    public static G023_GameManager Instance => SceneSingleton<G023_GameManager>.Instance;

    public G023_WinSymbolSystemSFG winSymbolAniSystemSFG => superFreeGame.Wins;

    public Text_ReelMgr reelMgrSFG => winSymbolAniSystemSFG.Reels;

    public ReelData reelDataSFG { get => reelMgrSFG.Settings; set => reelMgrSFG.Settings = value; }

    /// <summary>For the scripts.</summary>
    public bool bInWheelGame { get; set; }

    public override Gs.CommonFreeGameInfo Rounds => gameData.extraInfo.FgCommonInfo;

    public override FadingSounds Sounds => soundSystem;

    public AudioSourceCtrl Music => soundSystem.Entry(
        bInSuperFreeGame ? G023_SoundSystem.Music.G023_BGM_SuperFreeGames
        : bInFreeGame ? G023_SoundSystem.Music.G023_BGM_FreeGames : G023_SoundSystem.Music.G023_BGM_Main);

    public void ResetFastJpResult() => iFastJpResult = 0;

    /// <summary>No name and an unknown one win nothing.</summary>
    public void SetFastJpResult(string jp)
    {
        int jackpot = JackpotNames.NumberOf(jp);
        iFastJpResult = Math.Max(FAST_JP_NULL_ID, jackpot);
        if (jp.Length > 0 && jackpot < 0)
        {
            World.Log.Error("發現未設定JP字串：" + jp, this);
        }
    }

    protected override void OnCreated() => SceneSingleton<G023_GameManager>.Enter(this);
}
