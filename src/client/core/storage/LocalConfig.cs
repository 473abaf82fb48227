/*
 * Gathers the text keys under which LocalStorage keeps settings between runs, so that writers and
 * readers of one setting agree on its name. The text is what identifies a stored value: change it
 * and the value already on disk is no longer found under the new key. Nothing here fixes the type
 * of a setting, so the code that reads a key must use the same kind of LocalStorage call, and the
 * same Base64 choice, as the code that wrote it.
 */
namespace Kavora.Client;

/// <summary>Keys of <see cref="LocalStorage"/>.</summary>
public static class LocalConfig
{
    public const string APP_IN_FIRST_TIME = "APP_IN_FIRST_TIME";
    public const string LOGIN_SWITCH_FB = "LOGIN_SWITCH_FB";
    public const string SUGGESTION_CURRENT_TRIGGER_TIMES = "SUGGESTION_CURRENT_TRIGGER_TIMES";
    public const string SUGGESTION_CURRENT_DAY_CAN_TRIGGER = "SUGGESTION_CURRENT_DAY_CAN_TRIGGER";
    public const string SUGGESTION_CURRENT_OVER_ODDS_TIMES = "SUGGESTION_CURRENT_OVER_ODDS_TIMES";
    public const string SUGGESTION_CURRENT_END = "SUGGESTION_CURRENT_END";
    public const string SUGGESTION_CURRENT_SHOW_COUNT = "SUGGESTION_CURRENT_SHOW_COUNT";
    /// <summary>
    /// Read through GetBool without a default, an unset mute key gives false, so not muted, while
    /// an unset key such as IS_VIBRATE_ON gives off unless the caller passes true.
    /// </summary>
    public const string SOUND_IS_MUTE = "SOUND_IS_MUTE";
    public const string MUSIC_IS_MUTE = "MUSIC_IS_MUTE";
    public const string JACKPOT_NOTIFICATIONS_ON = "JACKPOT_NOTIFICATIONS_ON";
    public const string STAMPS_NOTIFICATIONS = "STAMPS_NOTIFICATIONS";
    public const string LANGUAGE_TYPE = "LANGUAGE_TYPE";
    public const string USER_ACCOUNT = "USER_ACCOUNT";
    public const string USER_PASSWORD = "USER_PASSWORD";
    public const string USER_PHONE = "USER_PHONE";
    public const string LOGIN_TYPE = "LOGIN_TYPE";
    public const string BIND_ACCOUNT_SUCCESS_STATE = "BIND_ACCOUNT_SUCCESS_STATE";
    public const string IS_VIBRATE_ON = "IS_VIBRATE_ON";
    public const string IS_CHAT_TRANSPARENCY = "IS_CHAT_TRANSPARENCY";
    public const string IS_SCREENSHOT = "IS_SCREENSHOT";
    public const string IS_NOTIFICATION_ON = "IS_NOTIFICATION_ON";
    public const string SALE_AGAIN_URL = "SALE_AGAIN_URL";
    public const string DEVICE_AUTO_ID = "DEVICE_AUTO_ID";
    public const string DEVICE_INVITE_CODE = "DEVICE_INVITE_CODE";
    public const string USING_LANGUAGE = "USING_LANGUAGE";
    public const string LOGIN_FAIL_TIMES = "LOGIN_FAIL_TIMES";
    public const string BACKPACK_POINT = "BACKPACK_POINT";
    public const string BACKPACK_GAME_POINT = "BACKPACK_GAME_POINT";
    public const string BACKPACK_LOBBY_POINT = "BACKPACK_LOBBY_POINT";
    public const string BACKPACK_BUNDLE_POINT = "BACKPACK_BUNDLE_POINT";
    /// <summary>
    /// Lookups use the text and not the constant's name, so renaming the constant keeps saved
    /// values within reach.
    /// </summary>
    public const string BACKPACK_ACTIVTIY_POINT = "BACKPACK_ACTIVITY_POINT";
    public const string TRANSFER_RECEIVE_POINT = "TRANSFER_RECEIVE_POINT";
    public const string TRANSFER_RECORD_POINT = "TRANSFER_RECORD_POINT";
    public const string TRANSFER_OUT_POINT = "TRANSFER_OUT_POINT";
    public const string TRANSFER_IN_POINT = "TRANSFER_IN_POINT";
    public const string CHAT_MESSAGE_POINT = "CHAT_MESSAGE_POINT";
    public const string GROUP_MESSAGE_POINT = "GROUP_MESSAGE_POINT";
    public const string ACTIVITY_POINT = "ACTIVITY_POINT";
    public const string USERCONTRACT = "USERCONTRACT";
    public const string READCONTRACTVER = "READCONTRACTVER";
    public const string ACT_BOARD_POINTS = "ACT_BOARD_POINTS";
    public const string EVALUATION_VALUE = "EVALUATION_VALUE";
    public const string PLAY_BINGO_ROUND = "PLAY_BINGO_ROUND";

    /// <summary>
    /// One list instance is shared by the callers, and a change to it lasts until the process ends.
    /// The entry at index 0 follows another naming pattern than the rest.
    /// </summary>
    public static List<string> FIRST_PAY_URL = ["FIRST_PAY_URL_01", "PHOTO_02", "PHOTO_03", "PHOTO_04", "PHOTO_05", "PHOTO_06"];
}
