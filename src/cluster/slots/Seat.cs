namespace Kavora.Cluster;

/// <summary>The player at a machine, and the session under whose key he is told what his rounds bring about.</summary>
internal sealed record Seat(Account Account, Session Session);
