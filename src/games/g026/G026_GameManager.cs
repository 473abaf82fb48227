namespace Kavora.Games.G026;

public sealed partial class G026_GameManager(Node node) : FeatureHub(node)
{
    /// <summary>Symbols that pass on each grown reel after the second before it lands.</summary>
    public const int I_OPEN_FRAME_RSET_STOP_TIME = 25;

    /// <summary>Times the bet, for coins that only pass by.</summary>
    public List<decimal> vecFakeNumberMulti =
        [.5m, .5m, .5m, .5m, .5m, 1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 5, 5, 6, 7, 8, 9, 10, 10, 10, 15, 20, 20, 20, 25, 50, 75, 100];

    [Scene] public G026_GameData gameData = null!;
    [Scene] public G026_SoundSystem soundSystem = null!;
    [Scene] public LongSymbol_TextDouble_ReelMgr reelMgr = null!;
    [Scene] public G026_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G026_ReelFaceTransfrom reelFaceTransfrom = null!;
    [Scene] public G026_WolfControl wolfControl = null!;
    [Scene] public G026_WheelGame wheelGame = null!;
    [Scene] public G026_FreeGame freeGame = null!;
    [Scene] public G026_SuperFreeGame superFreeGame = null!;
    [Scene] public FeatureBoards panelManager = null!;
    [Scene] public G026_CollectBar collectBar = null!;
    [Scene] public Flights flights = null!;

    public static G026_GameManager Instance => SceneSingleton<G026_GameManager>.Instance;

    /// <summary>The wheel's music is the one that a big win silences.</summary>
    public bool bInWheelGame { get; set; }

    public override IReelRow MainReels => reelMgr;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>From the wheel until the base game is back, the jackpots stand on what they pay.</summary>
    public void KeepJackpotsFrozen(bool areFrozen)
    {
        gameJpManager!.Enabled = !areFrozen;
        if (areFrozen)
        {
            FreezeJackpots(gameData.extraInfo.JpRandEachPrize);
        }
    }

    protected override void OnCreated() => SceneSingleton<G026_GameManager>.Enter(this);
}
