/*
 * Contributes the classes of the lobby to ScriptClasses.All: bars, shops, logins, friends, events
 * and rating.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    /// <summary>
    /// SlotGameNetworkBase needs its entry although ScriptMachines finds the links of the machines
    /// by it: IsSubclassOf is false for the base class itself, so that search yields the derived
    /// types only.
    /// </summary>
    private static readonly Type[] Lobby =
    [
        typeof(AppleLoginManager),
        typeof(Avatars),
        typeof(BarBottomLobby),
        typeof(BarTopGame),
        typeof(BarTopLobby),
        typeof(BenefitWindow),
        typeof(BroadcastManager),
        typeof(CoinShop),
        typeof(EventBar_EventGame),
        typeof(EventManager),
        typeof(FacebookManager),
        typeof(FreeCoinIcon),
        typeof(Friend),
        typeof(FriendBar),
        typeof(GameDeletionUI),
        typeof(IAPManager),
        typeof(IapInfo),
        typeof(LevelUp),
        typeof(LobbyEventManager),
        typeof(LobbyGameConfig),
        typeof(LobbyMachineSpine),
        typeof(NewMachineHint),
        typeof(OutOfCoins),
        typeof(PhoneNotification),
        typeof(Purchases),
        typeof(RatingRule),
        typeof(SlotGameNetworkBase),
        typeof(SlotTransport),
        typeof(StorePurchase),
        typeof(SuggestionAndRateSystem),
    ];
}
