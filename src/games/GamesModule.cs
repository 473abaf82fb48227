using Kavora.Games.G001;

namespace Kavora.Games;

/// <summary>Makes the machines known by their codes.</summary>
public sealed class GamesModule : IClientModule
{
    public void Register(World world) => MachineScenes.Register(world, "G001", node => new G001_SlotMainGame(node));
}
