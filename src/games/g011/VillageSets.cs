using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>The sets of the free games stand in pairs, and their reels land one by one through all of them.</summary>
internal sealed class VillageSets(Node screen, SlotTheme theme) : ReelSets(screen, theme, new Place(245, 58, 790, 546), new Place(2, 300, 716, 530))
{
    /// <summary>Two sets stand one above the other, and more of them two abreast, also where they could be larger otherwise.</summary>
    public static SetGrid Pairs(Place room, Vector2 size, int sets) => new(room, size, sets) { Abreast = Math.Min(2, (sets + 1) / 2) };

    protected override SetGrid Share(Place room, Vector2 size, int sets) => Pairs(room, size, sets);

    protected override ReelSet? LandsAfter(int set) => set > 0 ? All[set - 1] : null;
}
