using System.Numerics;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The forest trail: chests with the wheel, and buildings with super free games.</summary>
public sealed class G010_MapManager(Node on, SlotStage stage, G010_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.meterBar, StyleOf(hub.soundSystem))
{
    protected override IMapPointBase AddPoint(int point, Vector2 place) => Plan.IsBuilding(point)
        ? new G010_MapPointInfo_Building(Content, Land, point)
        : new G010_MapPointInfo_Treasury(Content, Land, point);

    private static MapStyle StyleOf(G010_SoundSystem sounds) =>
        new(sounds.Entry(SE.G010_SE_MeterON), sounds.Entry(SE.G005_SE_MapMove), sounds.Entry(SE.G005_SE_MapFeaturePoint)) { Clicks = false };
}
