using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Lets the servers read the clock that the player sees.</summary>
internal sealed class WorldClock(Func<World> world) : IServerClock
{
    public DateTimeOffset Now => world().Now;
}
