namespace Kavora.Games.G001;

public sealed partial class G001_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>What pigs on the turning reels seem to carry, in bets. Entries that stand there more often are drawn more often.</summary>
    public List<float> vecFakeCoinMulti =
    [
        .5f, .5f, .5f, .5f, .5f, 1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 5, 5, 6, 7, 8, 9, 10, 10, 10, 15, 20, 20, 20, 25, 50, 75, 100,
    ];

    [Scene] public G001_SpriteStore spriteStore = null!;
    [Scene] public G001_SoundSystem soundSys = null!;
    [Scene] public G001_CoinCollectBar coinCollectBar = null!;
    public G001_PanelManager panelManager = null!;
    [Scene] public G001_SuperFreeGameMgr superFreeGameMgr = null!;
    [Scene] public G001_WheelBonus wheelBonus = null!;
    [Scene] public G001_MapManager mapManager = null!;

    /// <summary>Wraps of the jackpot reel while it is held in suspense.</summary>
    public int iFlashFocusTimes = 64;

    /// <summary>The jackpot of this spin: 0 none, 1 MINI to 4 GRAND.</summary>
    public int iFastJpResult;

    public static G001_GameManager Instance => SceneSingleton<G001_GameManager>.Instance;

    public static bool IsOpen => SceneSingleton<G001_GameManager>.Exists;

    public G001_GameData gameData => (G001_GameData)slotGameData;

    public G001_WinSymbolSystem winSymbolAniSystem => (G001_WinSymbolSystem)winSymbolSystemBase;

    public override MachineSounds Sounds => soundSys;

    /// <summary>The music of what is played.</summary>
    public G001_SoundSystem.Music Music =>
        bInFreeGame || bInSuperFreeGame ? G001_SoundSystem.Music.BGM_Pelloran_FreeGames : G001_SoundSystem.Music.BGM_Pelloran_Main;

    /// <summary>Changes what the reels show for symbol 0.</summary>
    public void ShowPigsAs(Picture pig) => reelData.m_vecReelSprite[G001_SlotMainGame.Pig] = pig;

    /// <summary>Takes the jackpot that a reply names; a reply that names none leaves the last one.</summary>
    public void SetFastJpResult(string jackpot)
    {
        int result = JackpotNames.NumberOf(jackpot);
        if (result >= 0)
        {
            iFastJpResult = result;
        }
        else if (jackpot.Length > 0)
        {
            World.Log.Error("發現未設定JP字串：" + jackpot, this);
        }
    }

    protected override void OnCreated() => SceneSingleton<G001_GameManager>.Enter(this);
}
