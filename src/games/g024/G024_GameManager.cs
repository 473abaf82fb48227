/*
 * Names the symbol ids and holds the machine's components, so that they can reach one another
 * through the hub, or through Instance where no hub is at hand.
 */
namespace Kavora.Games.G024;

public sealed partial class G024_GameManager(Node node) : TextReelHub(node)
{
    public const int Drum = 1;
    public const int GoldWild = 2;
    public const int Coin = 3;
    public const int Cloud = 15;

    /// <summary>
    /// These fields are null until the constructor of G024_SlotMainGame fills them one after
    /// another, so nothing built there may read one that is set later.
    /// </summary>
    [Scene] public G024_GameData gameData = null!;
    [Scene] public G024_Network gameNetwork = null!;
    [Scene] public G024_SoundSystem soundSystem = null!;
    [Scene] public G024_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G024_SuperFreeGame superFreeGame = null!;
    [Scene] public G024_CollectManager collectManager = null!;
    [Scene] public G024_CoinBowlControl coinBowlControl = null!;

    public static G024_GameManager Instance => SceneSingleton<G024_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    protected override decimal LargeWinBet => slotGameData.decCurrentBetCoins;

    protected override void OnCreated() => SceneSingleton<G024_GameManager>.Enter(this);
}
