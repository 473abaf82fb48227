using Kavora.Cluster;

namespace Kavora.Play;

/// <summary>Lets the servers read the clock that the player sees.</summary>
internal sealed class WorldClock(Runner runner) : IServerClock
{
    public DateTimeOffset Now => runner.Now;
}
