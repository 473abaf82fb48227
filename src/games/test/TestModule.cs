namespace Kavora.Games.Test;

public sealed class TestModule : IClientModule
{
    public void Register(World world) => world.Scenes.Register(TestMachine.Key, node => new TestMachine(node));
}
