/*
 * Reads the system's current UTC time anew whenever Now is asked.
 */
namespace Kavora.Cluster;

public sealed class SystemServerClock : IServerClock
{
    public DateTimeOffset Now => DateTimeOffset.UtcNow;
}
