namespace Kavora.Client;

/// <summary>A request as the scripts' transport gets it. An absent payload is something else than an empty one.</summary>
public readonly record struct RequestParameterCs(
    HttpInterfaceInfo ApiEnum, ArrayBuffer? Payload, bool IsSelfHandleErrorResponse, NetworkManager.cbOnMessage? Callback, int OldResponseCmdInt);
