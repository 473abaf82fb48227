/*
 * Lets all who wait for one bundle share its task and its byte count.
 */
namespace Kavora.Client;

public sealed class BundleDownload(CatalogBundle bundle)
{
    public CatalogBundle Bundle { get; } = bundle;

    public Task Finished { get; internal set; } = Task.CompletedTask;

    public long ReceivedBytes => Call?.ReceivedBytes ?? 0;

    internal HttpCall? Call { get; set; }
}
