using Kavora.Host;

namespace Kavora.Client;

/// <summary>The screens that show what the kits can do, and the one for keys that nobody knows.</summary>
public sealed class KitScreens : IClientModule
{
    public void Register(World world)
    {
        FallbackScreen.Serve(world);
        world.Scenes.Register("sample/missions", node => new MissionSample(node));
        world.Scenes.Register("sample/slot-g001", node => new SlotSample(node));
    }
}
