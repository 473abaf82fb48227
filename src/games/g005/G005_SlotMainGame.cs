/*
 * Leads from the base game into the respin, the classic machine and the free and super free games,
 * and back again. LeadTo picks the entrance for a feature and WaysBack lists how a saved or
 * continued round finds its place. The features are reached through the hub, and their Begin
 * methods are handed on as actions to run once the entrance is over.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G005;

/// <summary>The base game: the way into features and back.</summary>
public sealed partial class G005_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int HighCoin = 21;
    public const int FirstJackpotCoin = 22;
    /// <summary>
    /// Symbols 0 and 1 of a reel lie outside the window; the visible ones start at index 2.
    /// </summary>
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;

    /// <summary>Symbols that are neither scatter nor coin.</summary>
    internal static readonly Range Fillers = 3..12;

    public G005_GameManager g005gm;

    protected override G005_GameManager Hub => g005gm;

    protected override FreeGame FreeGames => Hub.freeGame;

    /// <summary>Super free games are a feature of their own.</summary>
    protected override bool IsFree(Gs.EnumGameType game) => game == GameFree;

    /// <summary>
    /// Pairs a next game or an uncollected win with the action that resumes it. Respin and classic
    /// entries go through WithinFree because they can interrupt free games. The GameBase entry has
    /// a condition of its own: it leads to the super free total only if the counter stands above
    /// round 0 and still names the super free game, and otherwise the round is left to FreeTotal.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, WithinFree(Hub.voltaris.VoltarisRecover)),
        new(null, CollectG005Voltaris, null, WithinFree(() => Run(CollectRespin()))),
        new(GameClassic, null, null, WithinFree(Hub.classicSlotsManager.ClassicRecover)),
        new(GameSuperfree, null, null, () => Hub.superFreeGame.Begin(Phase.Play)),
        new(null, CollectG005Classic, null, WithinFree(Hub.classicSlotsManager.ClassicCollectRecover)),
        SuperFreeTotal(() => Hub.superFreeGame.Begin(Phase.Collect)),
        FreeGamesUnderWay,
        new(GameBase, null, null, () => Hub.superFreeGame.Begin(Phase.Collect), () => FreeCount is { CurrRound: > 0, CurrGame: GameSuperfree }),
        FreeTotal,
    ];

    /// <summary>
    /// Hides the base member to give the machine's own data type, which spares casts.
    /// </summary>
    private new G005_GameData Data => Hub.gameData;

    public bool CheckIdIsCoin(int id) => Hub.Labels.IsCoin(id);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (GameClassic or GameVoltaris);

    /// <summary>
    /// The respin's wheel is put away before the saved round is shown, so that a round which needs
    /// it can bring it back.
    /// </summary>
    protected override void ShowSavedRound()
    {
        Hub.VoltarisWheelHide();
        Hub.ShowTigerGroup(true);
        base.ShowSavedRound();
    }

    /// <summary>The scatters win while the music goes.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        // Set before the animation starts, since that shows what is stored here. More free games
        // are looked up under GameFree, the first ones under GameBase; without a trigger an empty
        // table is used.
        Hub.winSymbolAniSystem.showWinFace = Data.TriggerOf(isMore ? GameFree : GameBase)?.HitWinTable ?? new Gs.WinScreenTable();
        Hub.winSymbolAniSystem.ShowScatterWinAni();
        yield return MusicFades();
        yield return 1.2f;
        SoundAlarm();
        yield return 1;
    }

    /// <summary>
    /// Super free games and the classic machine are entered over the map, the respin after an
    /// alarm; other features take the shared way.
    /// </summary>
    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameSuperfree => LeadToMap(Hub.superFreeGame.Begin),
        GameClassic => LeadToMap(Hub.classicSlotsManager.Begin),
        GameVoltaris => LeadTo(Hub.voltaris.Begin, AnnounceRespin()),
        _ => base.LeadTo(feature),
    };

    /// <summary>
    /// Not an iterator: wins and music are gone at the call, before the returned steps run, and no
    /// announcement follows.
    /// </summary>
    private IEnumerator<Wait> LeadToMap(Action begin)
    {
        ClearWins();
        FadeMusicTo(0, 0);
        return LeadTo(begin, GameWait.Nothing());
    }

    /// <summary>
    /// An iterator, so nothing here happens until its first step is run. The jackpots are frozen
    /// before the pauses, so they stand still before the respin begins.
    /// </summary>
    private IEnumerator<Wait> AnnounceRespin()
    {
        ClearWins();
        FadeMusicTo(0, 0);
        Hub.FreezeJackpots();
        yield return .5f;
        SoundAlarm();
        yield return .5f;
    }

    /// <summary>The win of a respin that is over is collected without a board; then the round goes on where the reply says.</summary>
    private IEnumerator<Wait> CollectRespin()
    {
        Link.SendCollectRequest();
        yield return Link.CollectReply();
        ShowTotal();
        // WayOn is read after the reply, which decides whether a feature or free games go on. If
        // there is none, the base game takes control back and checks its state.
        if (WayOn is { } resume)
        {
            resume();
        }
        else
        {
            TakeBack(Exit.CheckState);
        }
    }
}
