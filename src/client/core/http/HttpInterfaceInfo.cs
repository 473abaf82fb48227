namespace Kavora.Client;

/// <summary>The requests to the lobby server; the scripts know them by number.</summary>
public enum HttpInterfaceInfo
{
    LUCKY_SPIN_COLLECT = 0,
    CHECK_PLAYER_ITEM_STATUS = 1,
    ENTER = 2,
    GET_FRIEND_LIST = 3,
    SYNC_FRIEND_LIST = 4,
    SETTLE_PLAYER_CASH_BACK = 5,
    GET_FREE_COIN = 6,
    COLLECT_ONE_TIME_OFFER_DAYS = 7,
    GET_ONE_TIME_OFFER_INFO = 8,
    ADVERTISEMENT_LIST = 9,
    CONFIRM_PLAYER_MAP_INFO = 10,
    BIND_THIRD_PARTY = 11,
    MACHINE_CODE_SIGNIN = 12,
    LOGIN_OUT_THIRD_PARTY = 13,
    PLAYER_FREE_COIN_MAP = 14,
    RETURN_LOBBY = 15,
    TIMESTAMP = 16,
    MISSION_COLLECT = 17,
    WEEKLY_MISSION_COLLECT = 18,
    GET_VIP_INFO = 19,
    STAMP_SEASON_COLLECT = 20,
    STAMP_SET_COLLECT = 21,
    STAMP_CLEAR_NEW = 22,
    GET_STAMP_HISTORY = 23,
    LUCKY_SPIN = 24,
    GET_STAMP_LIST = 25,
    LUCKY_SPIN_ENTRY = 26,
    TAWK_TO = 27,
    CUSTOM_CONTROL = 28,

    // The shop.
    ENTER_SHOP_LIST = 101,
    ORDER_SHOP_ITEM = 102,
    BUY_IAP = 103,

    /// <summary>What midnight has changed, as pushed records.</summary>
    NEW_DAY = 104,

    // The medal track.
    GET_MINI_GAME_INFO = 111,
    COLLECT_MINI_GAME = 112,
}
