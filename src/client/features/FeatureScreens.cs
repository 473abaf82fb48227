namespace Kavora.Client;

/// <summary>The screens around the machines, by their keys.</summary>
public sealed class FeatureScreens : IClientModule
{
    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("FreeCoinCollection", node => new FreeCoinCollectionUI(node));
    }
}
