using System.Numerics;

namespace Kavora.Games.G030;

/// <summary>The sets of the free games; upright they are drawn out in width where there is room beside them.</summary>
internal sealed class PondSets(Node screen, SlotTheme theme) : ReelSets(screen, theme, new Place(6, 112, 1268, 492), new Place(2, 186, 716, 784))
{
    private const float Widest = 1.4f;

    protected override SetGrid Share(Place room, Vector2 size, int sets) =>
        new(room, size, sets) { Widest = Node.World.Screen.Upright ? Widest : 1 };
}
