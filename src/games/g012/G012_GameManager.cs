/*
 * Holds the parts of the machine so that they can reach one another. The main game's constructor
 * fills the fields step by step, so a part may read in its own constructor only what was set
 * before it. OnCreated enters the hub as the scene's singleton, through which static code such as
 * the sending of a choice finds it.
 */
namespace Kavora.Games.G012;

public sealed partial class G012_GameManager(Node node) : FeatureHub(node)
{
    [Scene] public G012_GameData gameData = null!;
    [Scene] public LongSymbol_ReelMgr reelMgr = null!;
    [Scene] public G012_Network gameNetwork = null!;
    [Scene] public G012_SpriteStore spriteStore = null!;
    [Scene] public G012_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G012_SoundSystem soundSys = null!;
    [Scene] public G012_MainUICtrl uiCtrl = null!;
    [Scene] public G012_FreeGame freeGame = null!;
    [Scene] public G012_Titanex titanex = null!;

    /// <summary>Units of short amounts, each a thousand times the one before.</summary>
    public enum TransferDecUnit
    {
        /// <summary>
        /// CheckCoinNumShow walks these by value and divides by 1000 before each, so the numbers
        /// must keep their order.
        /// </summary>
        K = 0,
        M = 1,
        B = 2,
        T = 3,
        Q = 4,
    }

    public static G012_GameManager Instance => SceneSingleton<G012_GameManager>.Instance;

    /// <summary>The player has answered the choice that is open.</summary>
    public bool IsSelected { get; set; }

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSys;

    protected override void OnCreated() => SceneSingleton<G012_GameManager>.Enter(this);
}
