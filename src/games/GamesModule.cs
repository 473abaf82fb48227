using Kavora.Games.G001;

namespace Kavora.Games;

/// <summary>Makes the machines known by the keys of their scenes.</summary>
public sealed class GamesModule : IClientModule
{
    public void Register(World world) => world.Scenes.Register(G001_SlotMainGame.Key, node => new G001_SlotMainGame(node));
}
