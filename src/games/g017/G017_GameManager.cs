/*
 * Gathers the parts of the machine so that game, map, meter and sound code can reach one another
 * through a single hub. The fields marked Scene are assigned from outside, and null! only quiets
 * the compiler, so none can be used before that has happened.
 */
using static Kavora.Games.G017.G017_SoundSystem;

namespace Kavora.Games.G017;

public sealed partial class G017_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G017_GameData gameData = null!;
    [Scene] public G017_Network gameNetwork = null!;
    [Scene] public G017_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G017_SoundSystem soundSystem = null!;
    [Scene] public G017_CollectBar collectBar = null!;
    [Scene] public G017_SlotFreeGame slotfreeGame = null!;
    [Scene] public G017_StepGame stepGame = null!;
    [Scene] public G017_MapManager mapManager = null!;
    [Scene] public G017_MapCoinCollect mapCoinCollect = null!;
    [Scene] public G017_PickBonusGame pickBonusGame = null!;
    [Scene] public G017_PanelManager panelManager = null!;
    [Scene] public G017_Text_ReelMgr_FreeGame FgreelMgr = null!;

    /// <summary>How the small reels turn in the cogs that come next.</summary>
    [Scene] public ReelData reelData_FreeGameLink = null!;
    [Scene] public G017_L1_Effects goL1_Effects = null!;
    [Scene] public G017_PickBonusGameManager pickBonusGameManager = null!;

    /// <summary>
    /// Usable once OnCreated has entered this hub; the network's default pick request goes through
    /// it.
    /// </summary>
    public static G017_GameManager Instance => SceneSingleton<G017_GameManager>.Instance;

    /// <summary>
    /// Gives shared code the same object as soundSystem, under its general type.
    /// </summary>
    public override MachineSounds Sounds => soundSystem;

    /// <summary>The music that goes with the main reels now.</summary>
    public AudioSourceCtrl ReelMusic => soundSystem.Entry(bInFreeGame ? Music.G017_BGM_FreeGames : Music.G017_BGM_Main);

    protected override void OnCreated() => SceneSingleton<G017_GameManager>.Enter(this);
}
