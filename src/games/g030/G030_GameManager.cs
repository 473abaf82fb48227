namespace Kavora.Games.G030;

public sealed partial class G030_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G030_GameData gameData = null!;
    [Scene] public G030_Network gameNetwork = null!;
    [Scene] public G030_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G030_SoundSystem soundSystem = null!;
    [Scene] public G030_PanelManager panelManager = null!;
    [Scene] public G030_CollectManager collectManager = null!;
    [Scene] public JackpotBetLocks jackpotLockManager = null!;
    [Scene] public G030_SlotMainGame mainGame = null!;

    [Scene] public G030_SlotFreeGame freeGame = null!;
    [Scene] public G030_MegaFreeGame megaFreeGame = null!;
    [Scene] public G030_SuperFreeGame superFreeGame = null!;
    [Scene] public G030_ClassicGame classicGame = null!;

    public static G030_GameManager Instance => SceneSingleton<G030_GameManager>.Instance;

    /// <summary>The free games that come next, that are played, or whose total waits.</summary>
    internal G030_SlotFreeGame Playing =>
        FreeGameOf(gameData.nextGameType) ?? FreeGameOf(FreeCount.CurrGame) ?? FreeGameOf(gameData.currentGameType) ?? freeGame;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>Mega and super free games are played for an average bet, which the reply names.</summary>
    protected override decimal LargeWinBet => slotGameData.decCurrentBetCoins;

    /// <summary>The free games of this kind; null for any other game.</summary>
    internal G030_SlotFreeGame? FreeGameOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameFree => freeGame,
        Gs.EnumGameType.GameMega => megaFreeGame,
        Gs.EnumGameType.GameSuperfree => superFreeGame,
        _ => null,
    };

    protected override void OnCreated() => SceneSingleton<G030_GameManager>.Enter(this);
}
