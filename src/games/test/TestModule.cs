/*
 * Registers the test machine twice, under its own key and as game G999, each with a factory that
 * builds a new one.
 */
namespace Kavora.Games.Test;

public sealed class TestModule : IClientModule
{
    private const string Game = "G999";

    public void Register(World world)
    {
        world.Scenes.Register(TestMachine.Key, node => new TestMachine(node));
        MachineScenes.Register(world, Game, node => new TestMachine(node));
    }
}
