using Kavora.Cluster;

namespace Kavora.Tests.Cluster;

internal sealed class TestClock : IServerClock
{
    /// <summary>A Monday, far from weekend events.</summary>
    public DateTimeOffset Now { get; set; } = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);
}
