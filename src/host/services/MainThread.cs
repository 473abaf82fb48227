namespace Kavora.Host;

/// <summary>Awaited work goes on on the main thread.</summary>
internal sealed class MainThread(Outside outside) : SynchronizationContext
{
    public override void Post(SendOrPostCallback action, object? state) => outside.Post(() => action(state));

    public override void Send(SendOrPostCallback action, object? state) => action(state);
}
