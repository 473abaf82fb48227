using System.Net.NetworkInformation;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Tells the game whether the machine has a network. Only a server elsewhere needs one.</summary>
internal sealed class NetworkWatch : IDisposable
{
    private readonly Func<World> _world;

    public NetworkWatch(Func<World> world)
    {
        _world = world;
        NetworkChange.NetworkAvailabilityChanged += OnChanged;
        Tell(NetworkInterface.GetIsNetworkAvailable());
    }

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= OnChanged;

    private void OnChanged(object? sender, NetworkAvailabilityEventArgs change) => Tell(change.IsAvailable);

    private void Tell(bool available)
    {
        var world = _world();
        world.Post(() => world.Online = available);
    }
}
