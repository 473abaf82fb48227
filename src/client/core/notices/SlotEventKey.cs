/*
 * Names the happenings of a slot game. As keys of NotificationCenter they match by their exact
 * text, case included, so whoever announces and whoever listens should both use the constant; a
 * misspelt literal would simply reach nobody.
 */
namespace Kavora.Client;

public static class SlotEventKey
{
    public const string SlotInitialized = "SLOT_INITIALIZED";
    public const string SlotLevelUp = "SLOT_LEVEL_UP";
    public const string SlotLevelUpBig = "SLOT_LEVEL_UP_BIG";

    /// <summary>The player sees the new level, of whichever kind the level-up is.</summary>
    public const string SlotLevelShown = "SLOT_LEVEL_SHOWN";
    public const string SlotBankrupt = "SLOT_BANKRUPT";
    public const string SlotReceiveSpinResponseInBaseGame = "SLOT_RECEIVE_SPIN_RESPONSE_IN_BASE_GAME";
    public const string SlotBetChanged = "SLOT_BET_CHANGED";
    public const string SlotOnReelStop = "SLOT_ON_REEL_STOP";
    public const string SlotOnMoneyCollected = "SLOT_ON_MONEY_COLLECTED";
}
