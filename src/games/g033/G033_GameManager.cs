/*
 * Gathers the parts of the machine in one hub, so that they reach one another through its fields
 * rather than by references of their own. The fields start as null and are filled while
 * G033_SlotMainGame builds the screen, so a constructor may read only what was set before it ran.
 * OnCreated registers the hub for static access.
 */
namespace Kavora.Games.G033;

public sealed partial class G033_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G033_GameData gameData = null!;
    [Scene] public G033_Network gameNetwork = null!;
    [Scene] public G033_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G033_SoundSystem soundSystem = null!;
    [Scene] public G033_PanelManager panelManager = null!;
    [Scene] public G033_UiManager uiManager = null!;
    [Scene] public G033_PixieCtrl pixieCtrl = null!;
    [Scene] public G033_FreeGameManager freeGameManager = null!;
    [Scene] public G033_WordMapManager wordMapManager = null!;
    [Scene] public G033_TipManager tipManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public G033_SlotWheelGame slotWheelGame = null!;
    [Scene] public G033_SlotFreeGame slotFreeGame = null!;
    [Scene] public G033_SlotSpecialGame slotSpecialGame = null!;

    /// <summary>What is shown on the reels of the free games, one for each set that is open.</summary>
    public List<G033_WinSymbolSystemFree> winSymbolSystemFrees { get; } = [];

    /// <summary>
    /// Gives static code a way in: G033_Network.SendPickGameRequestTs finds the network through it,
    /// so it depends on OnCreated having entered this hub.
    /// </summary>
    public static G033_GameManager Instance => SceneSingleton<G033_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    public static int ReturnJackpotId(string strJpPrize) => JackpotNames.NumberOf(strJpPrize);

    protected override void OnCreated() => SceneSingleton<G033_GameManager>.Enter(this);
}
