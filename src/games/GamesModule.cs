using Kavora.Games.G001;
using Kavora.Games.G007;

namespace Kavora.Games;

/// <summary>Makes the machines known by the keys of their scenes.</summary>
public sealed class GamesModule : IClientModule
{
    public void Register(World world)
    {
        world.Scenes.Register(G001_SlotMainGame.Key, node => new G001_SlotMainGame(node));
        world.Scenes.Register(G007_SlotMainGame.Key, node => new G007_SlotMainGame(node));
    }
}
