namespace Kavora.Client;

/// <summary>The way back to the lobby.</summary>
public sealed class ReturnLobbyPingTask() : PingTask(10, PingActType.ReturnLobbyStart, PingActType.ReturnLobbyDelay);
