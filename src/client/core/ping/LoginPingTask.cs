namespace Kavora.Client;

/// <summary>The sign-in's wait.</summary>
public sealed class LoginPingTask() : PingTask(15, PingActType.LoginStart, PingActType.LoginDelay);
