/*
 * Ties the game's scene parts together and settles which grade of free games counts. Grade asks
 * the next game type first, then the current one, and last the lamp meter. Others reach the hub
 * through Instance, which relies on OnCreated having entered it.
 */
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G020;

public sealed partial class G020_GameManager(Node node) : TextReelHub(node)
{
    [Scene] public G020_GameData gameData = null!;
    [Scene] public G020_Network gameNetwork = null!;
    [Scene] public G020_WinSymbolSystem winSymbolAniSystem = null!;
    [Scene] public G020_SoundSystem soundSystem = null!;
    [Scene] public G020_CollectMgr collectMgr = null!;

    public static G020_GameManager Instance => SceneSingleton<G020_GameManager>.Instance;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>What the free games that were won are: as the reply names them, or else as the lamp that they light tells.</summary>
    public Gs.EnumGameType Grade => (gameData.nextGameType, gameData.currentGameType) switch
    {
        (GameFree or GameMega or GameSuperfree, _) => gameData.nextGameType,
        (_, GameFree or GameMega or GameSuperfree) => gameData.currentGameType,
        _ => collectMgr.NextGrade,
    };

    /// <summary>
    /// Grade is only ever plain, mega or ultra, as NextGrade gives nothing else, so this means mega
    /// or ultra.
    /// </summary>
    public bool HasWilds => Grade != GameFree;

    protected override decimal LargeWinBet => gameData.decCurrentBetCoins;

    protected override void OnCreated() => SceneSingleton<G020_GameManager>.Enter(this);
}
