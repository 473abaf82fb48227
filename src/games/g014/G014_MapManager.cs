using System.Numerics;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The railway line: signals with the classic machine, and buildings with the super game.</summary>
public sealed class G014_MapManager(Node on, SlotStage stage, G014_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    /// <summary>A building takes longer to open than a signal.</summary>
    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        new RoadPoint(Content, Land, point) { OpenTime = Plan.IsBuilding(point) ? .6f : .2f };

    private static MapStyle StyleOf(G014_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G014_SE_MapOpen), sounds.Entry(Sound.G014_SE_MapMove), sounds.Entry(Sound.G014_SE_MapFeaturePoint)) { StaysFull = true };
}
