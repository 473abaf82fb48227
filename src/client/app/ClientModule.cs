using Kavora.Host;

namespace Kavora.Client;

/// <summary>Makes the client's screens known by key.</summary>
public sealed class ClientModule : IClientModule
{
    public void Register(World world)
    {
        App.Begin(world);
        world.Scenes.Register("gallery", node => new Gallery(node));
    }
}
