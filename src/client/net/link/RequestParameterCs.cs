namespace Kavora.Client;

/// <summary>A request on its way through the scripts to <see cref="LobbyTransport"/>. An absent payload is something else than an empty one.</summary>
public readonly record struct RequestParameterCs(
    HttpInterfaceInfo ApiEnum, ArrayBuffer? Payload, bool IsSelfHandleErrorResponse, NetworkManager.cbOnMessage? Callback, int OldResponseCmdInt);
