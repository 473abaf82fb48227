/*
 * Holds the parts of the machine together and decides which of its two sets of reels is in use.
 * The constructor of G025_SlotMainGame fills the fields, and the parts then find one another
 * through this hub. Use points the shared base at one set, after which winSymbolAniSystem answers
 * with it, while BGreelMgr and SFGreelMgr name their own sets whatever is in use.
 */
namespace Kavora.Games.G025;

public sealed partial class G025_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G025_GameData gameData = null!;
    [Scene] public G025_SoundSystem soundSystem = null!;
    [Scene] public G025_PanelManager panelManager = null!;
    [Scene] public G025_SlotMainGame mainGame = null!;
    [Scene] public G025_WheelGame wheelGame = null!;
    [Scene] public G025_SlotFreeGame freeGame = null!;
    [Scene] public G025_SuperFreeGame superfreeGame = null!;
    [Scene] public G025_TNTManager TNTmanager = null!;
    [Scene] public LampRow collectManager = null!;
    [Scene] public Mascot MinerAni = null!;
    [Scene] public Node JPGroup = null!;
    [Scene] public Flights Flights = null!;

    /// <summary>The three rows of the base game.</summary>
    [Scene] public G025_WinSymbolSystem BaseSet = null!;

    /// <summary>The six rows of both kinds of free games.</summary>
    [Scene] public G025_WinSymbolSystem FreeSet = null!;

    public static G025_GameManager Instance => SceneSingleton<G025_GameManager>.Instance;

    /// <summary>The wins of the reels in use.</summary>
    public G025_WinSymbolSystem winSymbolAniSystem => (G025_WinSymbolSystem)winSymbolSystemBase;

    /// <summary>
    /// G025_Network gives results to these reels by the kind of round, so they can be filled before
    /// they are shown.
    /// </summary>
    public Text_ReelMgr BGreelMgr => BaseSet.Reels;

    public Text_ReelMgr SFGreelMgr => FreeSet.Reels;

    public override MachineSounds Sounds => soundSystem;

    protected override decimal LargeWinBet => slotGameData.decCurrentBetCoins;

    /// <summary>Only these reels are seen and spun from now on.</summary>
    public void Use(G025_WinSymbolSystem set)
    {
        // Both sets must exist by now, since the visibility of each is set. The base's two fields
        // change together, so wins and reels belong to the same set.
        winSymbolSystemBase = set;
        reelMgr = set.Reels;
        BaseSet.View.Node.Visible = ReferenceEquals(set, BaseSet);
        FreeSet.View.Node.Visible = ReferenceEquals(set, FreeSet);
    }

    protected override void OnCreated() => SceneSingleton<G025_GameManager>.Enter(this);
}
