using Microsoft.Extensions.Hosting;

namespace Kavora.Cluster;

/// <summary>The servers are guests in the program: they end with it and answer no signals of the system themselves.</summary>
internal sealed class GuestLifetime : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
