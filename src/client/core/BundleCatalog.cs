/*
 * Each screen has a fixed number and a text key, and EnumExtension turns one into the other. Keys
 * are compared exactly, letter case included, so a key changed on one side only is no longer
 * found.
 */
using System.ComponentModel;

namespace Kavora.Client;

/// <summary>Screens; the description is the key of a screen's template.</summary>
public enum BundleCatalog
{
    /// <summary>
    /// Zero is the enumeration's default, so GetBundleCatalog gives this member for an unknown key
    /// as well as for "None".
    /// </summary>
    [Description("None")]
    NONE = 0,
    [Description("CoinCollectPanel")]
    COIN_COLLECT_PANEL = 1,
    /// <summary>
    /// The key cannot be built from the member's name here; the attribute alone links the two.
    /// </summary>
    [Description("VivedadAzuvLoading")]
    JACKPOT_BALL_LOADING = 2,
    [Description("VivedadAzuvGroup")]
    JACKPOT_BALL_GROUP = 3,
    [Description("VipPanel")]
    VIP_PANEL = 4,
    [Description("VipPanel_Straight")]
    VIP_PANEL_STRAIGHT = 5,
    [Description("DailyMissionManager")]
    DAILY_MISSION_MANAGER = 6,
    [Description("DailyMissionManager_Straight")]
    DAILY_MISSION_MANAGER_STRAIGHT = 7,
    [Description("Msg_Oops_Network")]
    MSG_OOPS_NETWORK = 8,
    [Description("Msg_Oops_Purchase")]
    MSG_OOPS_PURCHASE = 9,
    [Description("BuyCoinPanel_Landscape")]
    BUY_PANEL_LANDSCAPE = 10,
    [Description("BuyCoinPanel_Portrait")]
    BUY_PANEL_PORTRAIT = 11,
    [Description("CashBankMain_Landscape")]
    CASH_BANK_MAIN_LANDSCAPE = 12,
    [Description("CashBankMain_Portrait")]
    CASH_BANK_MAIN_PORTRAIT = 13,
    [Description("FB_Bind_GiftPanel")]
    FB_BIND_GIFTPANEL = 14,
    [Description("SuggestionAndRate")]
    SUGGESTION_AND_RATE = 15,
    [Description("Lucky_Bingo")]
    LUCKY_BINGO = 16,
    [Description("Popup_LuckyBingo_Shop")]
    LUCKY_BINGO_SHOP_LANDSCAPE = 17,
    [Description("Lucky_Bingo_Shop_Protrait")]
    LUCKY_BINGO_SHOP_PROTRAIT = 18,
}
