/*
 * Joins the machine's components and holds the state they share. For a spin that is neither
 * classic nor super free, the network passes the jackpot's name to SetFastJpResult, then reads
 * iFastJpResult to choose what the jackpot reel shows and whether it is held in suspense. The
 * reels and wins of super free games are reached through superFreeGame.
 */
namespace Kavora.Games.G023;

public sealed partial class G023_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G023_GameData gameData = null!;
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

    public override MachineSounds Sounds => soundSystem;

    /// <summary>
    /// Super free games are asked first, so their music wins when both flags are set.
    /// </summary>
    public AudioSourceCtrl Music => soundSystem.Entry(
        bInSuperFreeGame ? G023_SoundSystem.Music.G023_BGM_SuperFreeGames
        : bInFreeGame ? G023_SoundSystem.Music.G023_BGM_FreeGames : G023_SoundSystem.Music.G023_BGM_Main);

    /// <summary>No name and an unknown one win nothing.</summary>
    public void SetFastJpResult(string jp)
    {
        int jackpot = JackpotNames.NumberOf(jp);
        iFastJpResult = Math.Max(JP_NULL_ID, jackpot);
        // An empty name is an ordinary spin without a jackpot and is not logged.
        if (jp.Length > 0 && jackpot < 0)
        {
            World.Log.Error("發現未設定JP字串：" + jp, this);
        }
    }

    protected override void OnCreated() => SceneSingleton<G023_GameManager>.Enter(this);
}
