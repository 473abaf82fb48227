/*
 * Gives the shared RoadMap the points, sounds and pace of this machine's trail. AddPoint asks the
 * plan whether a point is a building and otherwise makes a chest, while WalkToPoint leaves the
 * walk to Visit with its own timing.
 */
using System.Numerics;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The forest trail: chests with the wheel, and buildings with super free games.</summary>
public sealed class G010_MapManager(Node on, SlotStage stage, G010_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.meterBar, StyleOf(hub.soundSystem))
{
    public override IEnumerator<Wait> WalkToPoint() => Visit(comesAfter: 0, walksAfter: .5f, walks: 1, stays: 2);

    protected override IMapPointBase AddPoint(int point, Vector2 place) => Plan.IsBuilding(point)
        ? new G010_MapPointInfo_Building(Content, Land, point)
        : new G010_MapPointInfo_Treasury(Content, Land, point);

    protected override void SoundPress()
    {
        // The sound is played only while the map is not showing, so a press with the map open
        // stays silent here.
        if (!bMapShowing)
        {
            hub.soundSystem.Play(SE.G010_SE_MeterON);
        }
    }

    private static MapStyle StyleOf(G010_SoundSystem sounds) =>
        new(null, sounds.Entry(SE.G005_SE_MapMove), sounds.Entry(SE.G005_SE_MapFeaturePoint))
        {
            ComeTime = 1,
            GoTime = 1,
            HasFirstWay = false,
            Dark = .75f,
        };
}
