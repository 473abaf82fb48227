namespace Kavora.Cluster;

/// <summary>The time that all servers read: cool-downs, days and time stamps follow it.</summary>
public interface IServerClock
{
    /// <summary>A client may be so many seconds early: it counts whole ones from the reply that has told it of a time.</summary>
    const long Tolerance = 5;

    DateTimeOffset Now { get; }
}
