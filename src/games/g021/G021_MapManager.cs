using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The road to the ball: stones with the wheel, and houses with super free games.</summary>
public sealed class G021_MapManager(Node on, SlotStage stage, G021_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    private static MapStyle StyleOf(G021_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G021_SE_MapOpen), sounds.Entry(Sound.G021_SE_MapMove), sounds.Entry(Sound.G021_SE_MapFeaturePoint)) { StaysFull = true };
}
