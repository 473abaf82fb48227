using System.Globalization;

namespace Kavora.Client;

/// <summary>What the server's slot list says of one game. What no code here writes is for the scripts.</summary>
public class GameLevelData : IBaseData
{
    /// <summary>Place in the sorted list.</summary>
    public int machineIndex;

    /// <summary>The player's level from which the game can be played.</summary>
    public int LimitedLevel;
    public int GameID;
    public int SortID;
    public int RoomID;
    public int BonusID;
    public int MaxLines;
    public decimal MiniBet;

    /// <summary>True keeps the game out of the list of open games.</summary>
    public bool IsAvailable;
    public bool IsReload;
    public GAME_LEVEL_STATE GameLevelState = GAME_LEVEL_STATE.NONE;
    public Node? parentObj;
    public string GameName = "";
    public string DisplayGameChtName = "";
    public GAME_TYPE GameType = GAME_TYPE.slot_game;
    public string GameURL = "";
    public int MaxPlayers;
    public int MaxWatchers;
    public List<string> listMagnifyName = [];
    public List<string> listMagnifyID = [];
    public List<int> listMagnifyLimitLevel = [];
    public List<int> listMagnifyLimitVIPLevel = [];
    public int Players;

    /// <summary>1 for an upright game.</summary>
    public int orientation;
    public List<decimal> listFeatureCoins = [];
    public List<decimal> listJpValues = [];
    public List<decimal> listRapidJpValues = [];
    public List<decimal> listBetRange = [];
    public Ss.EnumSlotMarkType GameMark = Ss.EnumSlotMarkType.SlotMarkNone;

    /// <summary>Win to bet from which a win is big, huge, massive, apocalyptic; and the seconds that each counts up.</summary>
    public List<int> listShowBigWinOdds = [];
    public List<int> listBigWinScrollTime = [];
    public bool CommingSoon;
    public bool UpdateHint;

    /// <summary>Places in the bet list, from 1, that unlock the jackpots. Empty leaves it to the game.</summary>
    public List<int> listJpUnlockBet = [];

    public enum GAME_LEVEL_STATE
    {
        NONE = -1,
        CAN_DOWNLOAD = 0,
        DOWNLOADING = 1,
        CAN_PLAY = 2,
        DOWNLOAD_FAIL = 3,
        COMMING_SOON = 4,
        UPCOMING = 5,
    }

    public enum GAME_TYPE
    {
        none = 0,
        slot_game = 1,
        activity = 2,
    }

    public enum GAME_TAG_TYPE
    {
        NONE = 0,
        NEW = 1,
        HOT = 2,
    }

    public override void Reset()
    {
        MaxLines = LimitedLevel = GameID = MaxPlayers = MaxWatchers = 0;
        IsAvailable = false;
        GameLevelState = GAME_LEVEL_STATE.CAN_PLAY;
        GameType = GAME_TYPE.slot_game;
        GameName = "";
        listMagnifyName.Clear();
        listMagnifyID.Clear();
        listMagnifyLimitLevel.Clear();
        listMagnifyLimitVIPLevel.Clear();
        parentObj = null;
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"GameID: {GameID}, LimitedLevel: {LimitedLevel}, IsAvailable: {IsAvailable}");
}
