/*
 * Holds the machine's parts so that they can reach one another through one hub. The fields are
 * null until the constructor of G038_SlotMainGame fills them, and its order counts:
 * G038_PullReelManager, for one, reads winSymbolSystem while it is being built. OnCreated enters
 * the hub as Instance, through which the static senders of G038_Network find it.
 */
namespace Kavora.Games.G038;

public sealed partial class G038_GameManager(Node node) : TextReelHub(node)
{
    /// <summary>
    /// The stage is given twice this number as its hidden count, 6.
    /// </summary>
    public const int IGNORE_COUNT = 3;
    public const int SYMBOL_ID_C1 = 1;
    public const int SYMBOL_ID_W1 = 2;
    public const int SYMBOL_ID_S1 = 14;

    [Scene] public G038_GameData gameData = null!;
    [Scene] public G038_Network gameNetwork = null!;
    [Scene] public G038_SoundSystem soundSystem = null!;
    [Scene] public G038_BillionaireManager billionaireManager = null!;
    [Scene] public G038_PullReelManager pullReelManager = null!;
    [Scene] public G038_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G038_MoneyBowlManager moneyBowlManager = null!;
    [Scene] public G038_DiamondManager diamondManager = null!;
    [Scene] public G038_WildAddedManager wildAddedManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;

    public static G038_GameManager Instance => SceneSingleton<G038_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    protected override void OnCreated() => SceneSingleton<G038_GameManager>.Enter(this);
}
