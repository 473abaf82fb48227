/*
 * Holds the parts of the machine in one place, so that they reach each other through the hub they
 * are given. The scene fields are assigned from outside this class and start as null, so they
 * cannot be used before the scene has filled them.
 */
namespace Kavora.Games.G042;

public sealed partial class G042_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G042_GameData gameData = null!;
    [Scene] public G042_Network gameNetwork = null!;
    [Scene] public G042_SoundSystem soundSystem = null!;
    [Scene] public G042_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G042_PanelManager panelManager = null!;
    [Scene] public G042_CollectBar collectBar = null!;
    [Scene] public G042_MapManager mapManager = null!;
    [Scene] public G042_SlotMainGame mainGame = null!;
    [Scene] public G042_SlotFreeGame freeGame = null!;
    [Scene] public G042_SuperFreeGame superFreeGame = null!;
    [Scene] public G042_Voltaris voltaris = null!;
    [Scene] public G042_WheelGame wheelGame = null!;
    [Scene] public G042_RepeatGame repeatGame = null!;
    [Scene] public ReelData voltarisReelData = null!;

    /// <summary>
    /// OnCreated enters the hub here, so it is not to be read before that. Code that is handed a
    /// hub has no need of it.
    /// </summary>
    public static G042_GameManager Instance => SceneSingleton<G042_GameManager>.Instance;

    /// <summary>The respin or the pick game after it is played.</summary>
    public bool bInVoltaris { get; set; }

    public override MachineSounds Sounds => soundSystem;

    protected override decimal LargeWinBet => slotGameData.decCurrentBetCoins;

    protected override void OnCreated() => SceneSingleton<G042_GameManager>.Enter(this);
}
