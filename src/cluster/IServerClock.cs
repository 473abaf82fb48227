namespace Kavora.Cluster;

/// <summary>The time that all servers read: cool-downs, days and time stamps follow it.</summary>
public interface IServerClock
{
    DateTimeOffset Now { get; }
}
