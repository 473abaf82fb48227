namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Lobby =
    [
        typeof(BarBottomLobby),
        typeof(BarTopGame),
        typeof(BarTopLobby),
        typeof(CoinShop),
        typeof(FreeCoinIcon),
        typeof(LevelUp),
        typeof(LobbyEventManager),
        typeof(LobbyGameConfig),
        typeof(LobbyMachineSpine),
        typeof(NewMachineHint),
        typeof(SlotGameNetworkBase),
        typeof(SlotTransport),
    ];
}
