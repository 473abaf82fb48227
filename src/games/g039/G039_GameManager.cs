/*
 * Serves as the hub through which the parts of this game reach each other: the card, the flying
 * coins, the meter, the sounds and the round's data. It also holds what they must agree on, such
 * as the size of the board and the numbers of symbols and jackpots. Static helpers turn a
 * jackpot's name into its number and shorten amounts of coins. OnCreated enters the hub in
 * SceneSingleton, from which Instance reads it.
 */
using System.Globalization;
using Music = Kavora.Games.G039.G039_SoundSystem.Music;

namespace Kavora.Games.G039;

public sealed partial class G039_GameManager(Node node) : FeatureHub(node)
{
    /// <summary>
    /// Columns and rows run from 0 to 4, so (2, 2) is the middle, which spreading coins leave out.
    /// A bingo line counts only with exactly this many cells.
    /// </summary>
    public const int Side = 5;
    public const int MID_GROUP_INDEX = 2;
    public const int MID_REEL_INDEX = 2;

    /// <summary>The face of a cell that is seen.</summary>
    public const int MID_FACE_INDEX = 2;
    public const int SYMBOL_ID_C1 = 1;
    /// <summary>
    /// C2 and C3 both count as marks when lines are checked, but only a C2 cell puts a new ball on
    /// the card.
    /// </summary>
    public const int SYMBOL_ID_C2 = 2;
    public const int SYMBOL_ID_C3 = 3;
    public const int SYMBOL_ID_W1 = 4;
    public const int SYMBOL_ID_W2 = 5;
    public const int SYMBOL_ID_W3 = 6;
    public const int SYMBOL_ID_H1 = 7;
    public const int SYMBOL_ID_MAX = 16;
    public const string JPTYPE_MAXI = "MAXI";
    public const string JPTYPE_MEGA = "MEGA";
    public const int JP_MAXI_ID = 4;
    /// <summary>
    /// Hides the inherited constant of the same name. As the highest number here it is also the
    /// last index into the colours of G039_BingoReelFace.
    /// </summary>
    public new const int JP_GRAND_ID = 5;

    [Scene] public G039_GameData gameData = null!;
    [Scene] public CellReels cells = null!;
    [Scene] public G039_BingoManager bingoManager = null!;
    [Scene] public G039_GoldManager goldManager = null!;
    [Scene] public G039_JackpotLockManager jackpotLockManager = null!;
    [Scene] public G039_MapManager mapManager = null!;
    [Scene] public FeatureBoards panelManager = null!;
    [Scene] public G039_SoundSystem soundSystem = null!;
    [Scene] public G039_WinSymbolSystem winSymbolSystem = null!;
    [Scene] public G039_SlotWheelGame wheelGame = null!;

    public static G039_GameManager Instance => SceneSingleton<G039_GameManager>.Instance;

    public override IReelRow MainReels => cells.Columns;

    public override MachineSounds Sounds => soundSystem;

    /// <summary>
    /// Worked out anew at each read. The kind of game matters only in free games; outside them the
    /// main music is chosen whatever CurrGame says.
    /// </summary>
    public AudioSourceCtrl PlayingMusic => soundSystem.Entry(!bInFreeGame ? Music.G039_BGM_Main : FreeCount.CurrGame switch
    {
        Gs.EnumGameType.GameMega => Music.G039_BGM_MegaBonus,
        Gs.EnumGameType.GameSuperfree => Music.G039_BGM_SuperBonus,
        _ => Music.G039_BGM_FreeGames,
    });

    /// <summary>Each bet has its card; an interrupted round has that of its own bet.</summary>
    public int CardOfBet => barBottomGame.IndexOfBet(RoundBet);

    /// <summary>The number of a jackpot: from 1 for the smallest; 0 for none, -1 for an unknown name.</summary>
    public static int GetJackpotId(string strJackpotType)
    {
        int id = strJackpotType switch
        {
            JPTYPE_NULLJP => JP_NULL_ID,
            JPTYPE_MINI => JP_MINI_ID,
            JPTYPE_MINOR => JP_MINOR_ID,
            JPTYPE_MAJOR => JP_MAJOR_ID,
            JPTYPE_MAXI or JPTYPE_MEGA => JP_MAXI_ID,
            JPTYPE_GRAND => JP_GRAND_ID,
            _ => -1,
        };
        // An unknown name is logged and not thrown, so callers must cope with -1. Case counts:
        // "MEGA" gives 4, "mega" gives -1.
        if (id < 0)
        {
            App.World.Log.Error("Invalid type : " + strJackpotType);
        }

        return id;
    }

    /// <summary>A short amount; nothing for no coins.</summary>
    public static string GetCoinsAbbreviation(decimal coins) => GetCoinsAbbreviation(coins.ToString(CultureInfo.InvariantCulture), 1);

    /// <summary>
    /// The overload for decimals comes here with culture-free text, so its decimal mark is a point
    /// on any machine, and with 1 for iPoint.
    /// </summary>
    public static string GetCoinsAbbreviation(string strCoins, int iPoint) => GameTool.AbbreviateCoins(strCoins, iPoint);

    protected override void OnCreated() => SceneSingleton<G039_GameManager>.Enter(this);
}
