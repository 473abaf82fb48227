namespace Kavora.Cluster;

/// <summary>The time that all servers read: cool-downs, days and time stamps follow it.</summary>
public interface IServerClock
{
    /// <summary>Seconds by which a client may take a time to have come too early: it counts whole ones from the reply that told of it.</summary>
    const long Tolerance = 5;

    DateTimeOffset Now { get; }
}
